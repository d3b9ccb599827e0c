/*
 * Installs the packages, then runs Expo's export for Android, either as a readable bundle for the
 * phone tests or as the normal bundle followed by the native project.
 */
import { expo, installPackages, run } from './setup.mjs';

await installPackages();
const env = { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

/**
 * Settings are spread last, so they win over the shared environment. Expo's normal output is
 * dropped and only its errors show.
 */
const runExpo = (args, settings = {}) =>
  run(process.execPath, [expo, ...args, '--platform', 'android'], {
    env: { ...env, ...settings },
    stdio: ['ignore', 'ignore', 'inherit'],
  });

if (process.argv.includes('--readable')) {
  // What the tests in e2e/phone run: not yet compiled, and with every address leading to their house.
  const settings = { EXPO_PUBLIC_AUCTION_HOUSE: 'http://house' };
  await runExpo(['export', '--no-bytecode', '--output-dir', 'dist/phone'], settings);
  console.log('The readable bundle is in dist/phone');
} else {
  console.log('Building the bundle for Android…');
  await runExpo(['export', '--output-dir', 'dist/android']);
  console.log('Generating the native project…');
  // With --clean the android folder is deleted and generated anew, so edits made there by hand are
  // lost.
  await runExpo(['prebuild', '--no-install', '--clean']);
  console.log('The bundle is in dist/android, the native project in android');
}
