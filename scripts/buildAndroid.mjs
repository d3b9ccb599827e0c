import { expo, installPackages, run } from './setup.mjs';

await installPackages();
const env = { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
const quiet = { env, stdio: ['ignore', 'ignore', 'inherit'] };
console.log('Building the bundle for Android…');
await run(
  process.execPath,
  [expo, 'export', '--platform', 'android', '--output-dir', 'dist/android'],
  quiet,
);
console.log('Generating the native project…');
await run(
  process.execPath,
  [expo, 'prebuild', '--platform', 'android', '--no-install', '--clean'],
  quiet,
);
console.log('The bundle is in dist/android, the native project in android');
