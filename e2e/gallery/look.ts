/**
 * Draws every widget of the app, at the width of a phone and of a desk: `npx tsx e2e/gallery/look.ts`.
 * See README.md.
 */
import { mkdirSync, readdirSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { chromium } from '@playwright/test';
import { build } from 'esbuild';
import { findChromium } from '../../scripts/chromium.mjs';

const widths = [412, 1280];
const output = join(tmpdir(), 'velmor-gallery');
const sections = readdirSync(join(__dirname, 'sections')).map((file) => file.replace('.tsx', ''));
const wanted = process.argv.slice(2);

async function buildPage() {
  mkdirSync(output, { recursive: true });
  const entry = [
    `import { showGallery } from './Gallery';`,
    ...sections.map((name, index) => `import s${index} from './sections/${name}';`),
    `showGallery({ ${sections.map((name, index) => `'${name}': s${index}`).join(', ')} });`,
  ];
  await build({
    stdin: { contents: entry.join('\n'), resolveDir: __dirname, loader: 'ts' },
    outfile: join(output, 'gallery.js'),
    bundle: true,
    logLevel: 'error',
    jsx: 'automatic',
    alias: { 'react-native': 'react-native-web' },
    resolveExtensions: ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.js', '.json'],
    mainFields: ['browser', 'module', 'main'],
    loader: { '.js': 'jsx', '.ttf': 'dataurl', '.png': 'dataurl' },
    define: {
      __DEV__: 'false',
      global: 'window',
      'process.env.NODE_ENV': '"production"',
      'process.env.EXPO_OS': '"web"',
      'process.env': '{}',
    },
  });
  const page = join(output, 'index.html');
  writeFileSync(
    page,
    `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width">
    <style>body { margin: 0; font-family: Arial }</style>
    <div id="root"></div><script src="gallery.js"></script>`,
  );
  return pathToFileURL(page).href;
}

async function look() {
  const address = await buildPage();
  const browser = await chromium.launch({ executablePath: await findChromium() });
  for (const width of widths) {
    const page = await browser.newPage({ viewport: { width, height: 900 } });
    page.on('pageerror', (error) => console.error(`${width}: ${error}`));
    page.on('console', (message) => {
      if (message.type() === 'error') console.error(`${width}: ${message.text()}`);
    });
    for (const name of wanted.length ? wanted : sections) {
      await page.goto(`${address}?section=${name}`);
      await page.locator('#gallery-ready').waitFor({ state: 'attached' });
      const file = join(output, `${name}-${width}.png`);
      await page.screenshot({ path: file, fullPage: true });
      console.log(file);
    }
    await page.close();
  }
  await browser.close();
}

look();
