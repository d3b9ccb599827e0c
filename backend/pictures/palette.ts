/*
 * Chooses colours by name and writes lettering as SVG. A name seeds a Random that picks one of the
 * fixed colour sets, so no choice has to be stored. Lettering runs its content through the
 * escaping function, while the style values go into the markup as given and must already fit an
 * attribute.
 */
import { Random } from '../core/random';

/** The colours of a team, a hero or a maker. */
export interface Palette {
  main: string;
  deep: string;
  accent: string;
  light: string;
}

const palettes: Palette[] = [
  { main: '#c8102e', deep: '#5c0a18', accent: '#ffd166', light: '#fff1e0' },
  { main: '#0b4f9e', deep: '#06254a', accent: '#ff7a3d', light: '#e3f0ff' },
  { main: '#0f7b5f', deep: '#063a2d', accent: '#f4c542', light: '#e4f7ef' },
  { main: '#5b2a86', deep: '#2a1142', accent: '#f7b32b', light: '#f1e6fb' },
  { main: '#e76f2c', deep: '#6b2a0b', accent: '#1d3557', light: '#fff0e3' },
  { main: '#14213d', deep: '#070c18', accent: '#e0a526', light: '#e9edf5' },
  { main: '#0e9aa7', deep: '#05444b', accent: '#f6511d', light: '#e0f7f8' },
  { main: '#b3124a', deep: '#4a061e', accent: '#7fd8ff', light: '#fde6ee' },
  { main: '#4a4e69', deep: '#22223b', accent: '#f2e9e4', light: '#eceef7' },
  { main: '#2f6b2a', deep: '#153312', accent: '#ffe066', light: '#ecf7e6' },
];

/** One owner always has the same colours. */
export function paletteOf(owner: string): Palette {
  // The pick depends on the seed and on the list, so adding, removing or reordering palettes can
  // recolour existing owners.
  return new Random(`colours of ${owner}`).pick(palettes);
}

export function escapeText(text: string): string {
  // One pass turns & into &#38; and < into &#60;. The & of a new reference is not escaped a second
  // time.
  return text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);
}

interface TextStyle {
  x: number;
  y: number;
  size: number;
  fill: string;
  /** The text is squeezed to this width if it would be wider. */
  most?: number;
  anchor?: 'start' | 'middle' | 'end';
  family?: 'sans-serif' | 'serif' | 'monospace';
  more?: string;
}

export function text(content: string, style: TextStyle): string {
  const { x, y, size, fill, most, anchor = 'middle', family = 'sans-serif', more = '' } = style;
  // Width is estimated at 0.62 of the font size per character: 20 characters at size 10 count as
  // 124, so a limit of 100 squeezes them and 130 does not.
  const isWide = most && content.length * size * 0.62 > most;
  const squeeze = isWide ? ` textLength="${most}" lengthAdjust="spacingAndGlyphs"` : '';
  return `<text x="${x}" y="${y}" font-size="${size}" fill="${fill}" text-anchor="${anchor}" font-family="${family}" font-weight="700"${squeeze} ${more}>${escapeText(content)}</text>`;
}
