import { spawn } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));

const signals = ['SIGINT', 'SIGTERM'];

/** The command-line tool of Expo, which makes the bundles. */
export const expo = `${root}node_modules/expo/bin/cli`;

/** Runs a command with its output shown and tells whether it succeeded. It ends with this process. */
export function succeeds(command, args, options = {}) {
  return new Promise((resolve) => {
    const child = spawn(command, args, { cwd: root, stdio: 'inherit', ...options });
    const stop = () => {
      child.kill(options.killSignal);
      process.exit(130);
    };
    const settle = (succeeded) => {
      for (const signal of signals) process.off(signal, stop);
      resolve(succeeded);
    };
    for (const signal of signals) process.prependListener(signal, stop);
    child.on('error', () => settle(false));
    child.on('exit', (code) => settle(code === 0));
  });
}

/** Runs a command, and ends this process when it fails. */
export async function run(command, args, options) {
  if (await succeeds(command, args, options)) return;
  console.error(`${[command, ...args].join(' ')} failed`);
  process.exit(1);
}

function readPackages(file) {
  if (!existsSync(file)) return undefined;
  const { '': _project, ...packages } = JSON.parse(readFileSync(file, 'utf8')).packages;
  return packages;
}

/** Whether every package that this system needs is there in the version that the lock file names. */
function isInstalled() {
  const installed = readPackages(`${root}node_modules/.package-lock.json`);
  const wanted = readPackages(`${root}package-lock.json`);
  return (
    installed !== undefined &&
    Object.entries(wanted).every(
      ([path, { version, optional }]) => installed[path]?.version === version || optional,
    )
  );
}

/** For other versions npm leaves out packages with native parts, without a word. */
function refuseOtherNodes() {
  const { engines } = JSON.parse(readFileSync(`${root}package.json`, 'utf8'));
  const [major, minor] = process.versions.node.split('.').map(Number);
  const isFit = engines.node.split(' || ').some((range) => {
    const [firstMajor, firstMinor] = range.match(/\d+/g).map(Number);
    if (major === firstMajor) return minor >= firstMinor;
    return range.startsWith('>=') && major > firstMajor;
  });
  if (isFit) return;
  console.error(`Node.js ${process.versions.node} won't do. These will: ${engines.node}`);
  process.exit(1);
}

/** Installs the packages when some are missing, or when others are needed than are there. */
export async function installPackages() {
  refuseOtherNodes();
  if (isInstalled()) return;
  console.log('Installing packages…');
  await run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    // Anything milder makes npm finish installing first. The next start installs anew.
    killSignal: 'SIGKILL',
  });
}
