import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { join } from 'node:path';
import { buildWeb, webFolder } from './buildWeb.mjs';
import { installPackages, root } from './setup.mjs';

const firstPort = Number(process.env.PORT ?? 4100);

function isFree(port) {
  return new Promise((resolve) => {
    const server = createServer();
    server.once('error', () => resolve(false));
    server.listen(port, () => server.close(() => resolve(true)));
  });
}

async function findPort(from) {
  for (let port = from; port < from + 100; port++) if (await isFree(port)) return port;
  throw new Error(`No free port from ${from} on`);
}

/** With --dev the app comes from a development server and changes while its code does. */
const isDevelopment = process.argv.includes('--dev');
const children = [];

function start(args, env = {}) {
  const child = spawn(process.execPath, args, {
    cwd: root,
    env: { ...process.env, ...env },
    stdio: 'inherit',
  });
  children.push(child);
  child.on('exit', (code) => stop(code ?? 0));
}

let isStopping = false;
function stop(code) {
  if (isStopping) return;
  isStopping = true;
  for (const child of children) if (child.exitCode === null) child.kill('SIGTERM');
  process.exitCode = code;
}
process.on('SIGINT', () => stop(0));
process.on('SIGTERM', () => stop(0));

installPackages();
const port = await findPort(firstPort);
if (port !== firstPort) console.log(`Port ${firstPort} is taken, using ${port}`);

const env = { PORT: String(port) };
if (isDevelopment) {
  const appPort = await findPort(8081);
  env.APP_PROXY = `http://localhost:${appPort}`;
  start(['node_modules/expo/bin/cli', 'start', '--port', String(appPort)], {
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
    EXPO_PUBLIC_AUCTION_HOUSE: 'same-origin',
  });
} else {
  await buildWeb();
  env.APP_DIR = webFolder;
}
if (!isStopping) start(['--import', 'tsx', join(root, 'backend/server.ts')], env);
