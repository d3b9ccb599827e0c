/*
 * Adds up file sizes of finished builds: the scripts that the web page's HTML names, plain and
 * compressed, and everything in the Android bundle folder. It reads dist/web and dist/android and
 * builds neither, so both must exist or the file calls throw.
 */
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';
import type { Measure } from '../tools';

const root = join(__dirname, '../../..');

function kilobytes(bytes: number): string {
  return `${Math.round(bytes / 1000).toLocaleString('en-US')} kB`;
}

function sizeOf(file: string): { plain: number; compressed: number } {
  // A file without a Brotli copy counts at its plain size in the compressed sum.
  const compressed = existsSync(`${file}.br`) ? `${file}.br` : file;
  return { plain: statSync(file).size, compressed: statSync(compressed).size };
}

/** What the browser loads before it shows anything, and what the phone's bundle weighs. */
const sizes: Measure = () => {
  const web = join(root, 'dist/web');
  const page = readFileSync(join(web, 'index.html'), 'utf8');
  // Scripts named in any other way, such as by a meta tag, stay out of the sum.
  const first = [...page.matchAll(/<script src="([^"]+)"/g)].map(([, path = '']) =>
    sizeOf(join(web, path)),
  );
  const sum = (key: 'plain' | 'compressed') => first.reduce((total, file) => total + file[key], 0);
  const bundles = join(root, 'dist/android/_expo/static/js/android');
  const phone = readdirSync(bundles).reduce(
    (total, name) => total + statSync(join(bundles, name)).size,
    0,
  );
  return [
    ['first download of the browser build', kilobytes(sum('plain'))],
    ['the same, compressed', kilobytes(sum('compressed'))],
    ['bundle for Android', kilobytes(phone)],
  ];
};

export default sizes;
