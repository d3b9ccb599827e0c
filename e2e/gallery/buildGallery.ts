/*
 * Bundles the section files into one script with esbuild and writes a page beside it that loads
 * it. The names of the sections are read once, when the module loads, and serve both the generated
 * entry and those who import the list.
 */
import { mkdirSync, readdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { build } from 'esbuild';

/**
 * Each file in the folder counts as a section, so it needs a default export.
 */
export const sections = readdirSync(join(__dirname, 'sections')).map((file) =>
  file.replace('.tsx', ''),
);

/** Writes the gallery's page into a folder, and returns its address. */
export async function buildGallery(output: string): Promise<string> {
  mkdirSync(output, { recursive: true });
  // For buttons and fields this imports s0 and s1 and passes { 'buttons': s0, 'fields': s1 }.
  // Numbered names work even where a file name is no valid identifier.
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
