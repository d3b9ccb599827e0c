/**
 * Makes the icon font of the app from the drawings in `icons/`: `npx tsx scripts/makeIconFont.ts`.
 * A new icon needs a drawing there and a free code point in `src/ui/icons/glyphs.json`.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import svg2ttf from 'svg2ttf';
import { brandIcons } from './icons/brands';
import { commerceIcons } from './icons/commerce';
import { interfaceIcons } from './icons/interface';
import { outline } from './icons/outline';
import type { Drawing } from './icons/shapes';

const GRID = 24;
const EM = 1024;
const ASCENT = 960;
/** The tab bar's icons, but for the house, stand a little wider apart. */
const WIDE = 1067;
const wideIcons = /^(account|buy|search)-(fill|outline)$/;

const drawings: Record<string, Drawing> = { ...interfaceIcons, ...commerceIcons, ...brandIcons };
const codes: Record<string, number> = JSON.parse(readFileSync('src/ui/icons/glyphs.json', 'utf8'));

function glyph([name, code]: [string, number]): string {
  const drawing = drawings[name];
  if (!drawing) throw new Error(`The icon "${name}" has no drawing`);
  const advance = wideIcons.test(name) ? WIDE : EM;
  const x = (value: number) => Math.round((value * EM) / GRID + (advance - EM) / 2);
  const y = (value: number) => Math.round(ASCENT - (value * EM) / GRID);
  const path = outline(drawing)
    .map((polygon) => `M${polygon.map((point) => `${x(point.x)} ${y(point.y)}`).join('L')}Z`)
    .join('');
  return `<glyph glyph-name="${name}" unicode="&#x${code.toString(16)};" horiz-adv-x="${advance}" d="${path}"/>`;
}

const undrawn = Object.keys(drawings).filter((name) => !(name in codes));
if (undrawn.length) throw new Error(`Drawings without a code point: ${undrawn.join(', ')}`);

const svgFont = `<svg xmlns="http://www.w3.org/2000/svg"><defs><font id="icomoon" horiz-adv-x="${EM}">
<font-face font-family="icomoon" units-per-em="${EM}" ascent="${ASCENT}" descent="${ASCENT - EM}"/>
<missing-glyph horiz-adv-x="${EM}"/>
${Object.entries(codes).map(glyph).join('\n')}
</font></defs></svg>`;

const font = svg2ttf(svgFont, { ts: 0, version: 'Version 1.0' });
writeFileSync('assets/fonts/icomoon.ttf', font.buffer);
console.log(`${Object.keys(codes).length} icons, ${font.buffer.length} bytes`);
