/*
 * Starts the backend on a free port, together with what it needs to serve the app: a finished web
 * build, or a development server running beside it. Packages are installed before either. The
 * started processes share one end: when one exits or a signal arrives, the rest are told to stop.
 */
import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { join } from 'node:path';
import { createInterface } from 'node:readline';
import { buildWeb, webFolder } from './buildWeb.mjs';
import { expo, installPackages, root } from './setup.mjs';

const firstPort = Number(process.env.PORT ?? 4100);

function isFree(port) {
  return new Promise((resolve) => {
    const server = createServer();
    server.once('error', () => resolve(false));
    // Answers only once the probe has closed, so the port is free again when the caller uses it.
    server.listen(port, () => server.close(() => resolve(true)));
  });
}

async function findPort(from) {
  // With the default of 4100 this tries 4100 to 4199, one after another.
  for (let port = from; port < from + 100; port++) if (await isFree(port)) return port;
  throw new Error(`No free port from ${from} on`);
}

/** With --dev the app comes from a development server and changes while its code does. */
const isDevelopment = process.argv.includes('--dev');
const children = [];

function start(args, env, stdio = 'inherit') {
  const child = spawn(process.execPath, args, {
    cwd: root,
    env: { ...process.env, ...env },
    stdio,
  });
  children.push(child);
  // A child ended by a signal has a null code, which counts as 0.
  child.on('exit', (code) => stop(code ?? 0));
  return child;
}

/** The development server also names its own address, which shows the app without its services. */
function startDevelopmentServer(port) {
  const { stdout } = start(
    [expo, 'start', '--port', String(port)],
    { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_PUBLIC_AUCTION_HOUSE: 'same-origin' },
    ['ignore', 'pipe', 'inherit'],
  );
  createInterface({ input: stdout }).on('line', (line) => {
    if (!/^(Starting|Using|Waiting|Logs) /.test(line)) console.log(line);
  });
}

let isStopping = false;
function stop(code) {
  if (isStopping) return;
  isStopping = true;
  // Still building: the next start builds again.
  if (children.length === 0) process.exit(code);
  // Setting the exit code rather than exiting lets this process wait for its children. Their own
  // exits call stop again, where the flag keeps the first code.
  for (const child of children) if (child.exitCode === null) child.kill('SIGTERM');
  process.exitCode = code;
}
// While npm installs, the listener that setup.mjs puts in front runs first and exits with 130.
process.on('SIGINT', () => stop(0));
process.on('SIGTERM', () => stop(0));

await installPackages();
const port = await findPort(firstPort);
if (port !== firstPort) console.log(`Port ${firstPort} is taken, using ${port}`);

const env = { PORT: String(port) };
if (isDevelopment) {
  const appPort = await findPort(8081);
  env.APP_PROXY = `http://localhost:${appPort}`;
  startDevelopmentServer(appPort);
} else {
  await buildWeb();
  env.APP_DIR = webFolder;
}
start(['--import', 'tsx', join(root, 'backend/server.ts')], env);
