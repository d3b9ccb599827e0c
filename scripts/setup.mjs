import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));

/** Runs a command with its output shown, and ends this process when it fails. */
export function run(command, args, options = {}) {
  const { status, signal } = spawnSync(command, args, { cwd: root, stdio: 'inherit', ...options });
  if (signal) process.exit(130);
  if (status !== 0) {
    console.error(`${command} ${args.join(' ')} failed`);
    process.exit(status ?? 1);
  }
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

/** Installs the packages when some are missing, or when others are needed than are there. */
export function installPackages() {
  if (isInstalled()) return;
  console.log('Installing packages…');
  run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error']);
}
