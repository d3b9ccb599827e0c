import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, gzip } from 'node:zlib';
import { expo, installPackages, root, run } from './setup.mjs';

export const webFolder = join(root, 'dist/web');
const marker = join(webFolder, '.built-from');
const sources = [
  'src',
  'assets',
  'public',
  'settings',
  'index.ts',
  'app.config.js',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
];

function listFiles(path) {
  if (!existsSync(path)) return [];
  if (!statSync(path).isDirectory()) return [path];
  return readdirSync(path)
    .sort()
    .flatMap((name) => listFiles(join(path, name)));
}

function hashSources() {
  const hash = createHash('sha256');
  for (const file of sources.flatMap((name) => listFiles(join(root, name)))) {
    hash.update(file.slice(root.length)).update(readFileSync(file));
  }
  return hash.digest('hex');
}

/**
 * The bundler lets the page load what parts of the app that come later have in common. Here it is
 * only named: `src/platform/asyncRequire.js` loads it with the first of those parts.
 */
function postponeSharedFile() {
  const page = join(webFolder, 'index.html');
  const html = readFileSync(page, 'utf8').replace(
    /<script src="([^"]*\/__common-[^"]*)" defer><\/script>/,
    '<meta name="shared-file" content="$1">',
  );
  writeFileSync(page, html);
}

/** Puts a smaller copy beside each file that gains by it, for the server to hand out. */
async function compressFiles() {
  const files = listFiles(webFolder).filter((file) =>
    /\.(js|css|html|json|svg|ttf|ico)$/.test(file),
  );
  await Promise.all(
    files.map(async (file) => {
      const content = readFileSync(file);
      writeFileSync(`${file}.br`, await promisify(brotliCompress)(content));
      writeFileSync(`${file}.gz`, await promisify(gzip)(content));
    }),
  );
}

/** Builds the browser version of the app, unless the last build was made from the same sources. */
export async function buildWeb() {
  const wanted = hashSources();
  if (existsSync(marker) && readFileSync(marker, 'utf8') === wanted) return;
  console.log('Building the app for the browser…');
  await run(process.execPath, [expo, 'export', '--platform', 'web', '--output-dir', 'dist/web'], {
    env: {
      ...process.env,
      CI: '1',
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      EXPO_PUBLIC_AUCTION_HOUSE: 'same-origin',
    },
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  postponeSharedFile();
  await compressFiles();
  writeFileSync(marker, wanted);
}

if (process.argv[1] === import.meta.filename) {
  await installPackages();
  await buildWeb();
  console.log('The browser version of the app is in dist/web');
}
