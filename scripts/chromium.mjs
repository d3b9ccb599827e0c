/*
 * Finds a Chromium to run, going from cheap lookups to installing one. After each install it
 * repeats the matching lookup instead of relying on the command's success, and it throws when
 * nothing turns up.
 */
import { accessSync, constants, existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { succeeds } from './setup.mjs';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];

/**
 * Folders go before names: chrome in the first folder of the path wins over chromium in the
 * second.
 */
function findOnPath() {
  for (const folder of (process.env.PATH ?? '').split(delimiter)) {
    for (const name of names) {
      const path = join(folder, name);
      try {
        accessSync(path, constants.X_OK);
        return path;
      } catch {
        // Not there: look on.
      }
    }
  }
  return undefined;
}

async function findOwnDownload() {
  // Loaded here, so Playwright is needed only when the setting and the path yield nothing.
  const { chromium } = await import('@playwright/test');
  // This is where Playwright would put its browser, whether or not it has been downloaded, hence
  // the check on disk.
  const path = chromium.executablePath();
  return existsSync(path) ? path : undefined;
}

function install(command, args) {
  console.log(`No Chromium yet: ${command} ${args.join(' ')}`);
  return succeeds(command, args, { stdio: ['ignore', 'ignore', 'inherit'] });
}

/**
 * The browser for tests: the one that CHROMIUM names, else one on the path, else Playwright's own
 * download, else the system's package.
 */
export async function findChromium() {
  // An empty CHROMIUM counts as unset. A filled one is returned as it stands, without a look at
  // the disk.
  const found = process.env.CHROMIUM || findOnPath() || (await findOwnDownload());
  if (found) return found;
  if (await install('npx', ['playwright', 'install', 'chromium'])) {
    const downloaded = await findOwnDownload();
    if (downloaded) return downloaded;
  }
  if (
    (await install('apt-get', ['update'])) &&
    (await install('apt-get', ['install', '-y', 'chromium']))
  ) {
    const installed = findOnPath();
    if (installed) return installed;
  }
  throw new Error('No Chromium found. Install one, or name its path in the setting CHROMIUM.');
}
