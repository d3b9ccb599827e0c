/*
 * Installs the packages, builds the app and then runs the measures in a process of their own,
 * passing on the arguments.
 */
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { buildWeb } from './buildWeb.mjs';
import { findChromium } from './chromium.mjs';
import { installPackages, root, run } from './setup.mjs';

await installPackages();
await buildWeb();
// An Android build that exists is used as it is, even if the sources have changed since.
if (!existsSync(join(root, 'dist/android')))
  await run(process.execPath, ['scripts/buildAndroid.mjs']);
await run(
  process.execPath,
  ['--import', 'tsx', 'scripts/bench/main.ts', ...process.argv.slice(2)],
  {
    env: { ...process.env, CHROMIUM: await findChromium() },
  },
);
