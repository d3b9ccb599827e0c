/*
 * Draws a head and shoulders as SVG, with every feature derived from the name in the requested
 * path. One seeded Random serves the features and then the backdrop, so the order of its calls is
 * part of the result: a draw added in between changes what follows it.
 */
import { Random } from '../core/random';
import { backdrop } from './backdrops';
import { hairs, skins } from './figures';
import { paletteOf } from './palette';

/**
 * The figure is placed at x 230, half of this width, by a literal in the drawing; the two have to
 * change together.
 */
const WIDTH = 460;
const HEIGHT = 560;

/** Somebody of the house's team in a jacket, always the same for the same name. */
export function drawPortrait(path: string): string | undefined {
  // `team/jane-doe.jpg` gives `jane-doe`. Capitals, digits or a further folder give undefined,
  // which lets the caller try another drawing.
  const name = /^team\/([a-z-]+)\.jpe?g$/.exec(path)?.[1];
  if (!name) return undefined;
  const random = new Random(`portrait of ${name}`);
  const palette = paletteOf(name);
  const skin = random.pick(skins);
  const hair = random.pick([...hairs, '#b9b4ac']);
  const isLong = random.chance(0.5);
  const glasses = random.chance(0.4)
    ? '<path d="M-20-6h16v11h-16zM4-6h16v11H4zM-4-2h8" fill="none" stroke="#222" stroke-width="2"/>'
    : '';
  // Later shapes cover earlier ones, so long hair comes before the jacket and the face, and the
  // glasses come last.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}" viewBox="0 0 ${WIDTH} ${HEIGHT}">${backdrop(random, palette, WIDTH, HEIGHT)}<path d="M0 0H${WIDTH}V${HEIGHT}H0Z" fill="${palette.light}" opacity=".82"/>
<g transform="translate(230 220) scale(2.35)">${isLong ? `<path d="M-36-6C-44-62 44-62 36-6L42 62H-42Z" fill="${hair}"/>` : ''}
<path d="M-104 180C-106 88-64 70-24 58H24C64 70 106 88 104 180Z" fill="${palette.deep}"/><path d="M-22 56L0 128L22 56Z" fill="#fff"/><path d="M-24 57L-40 84L0 140L40 84L24 57L0 120Z" fill="${palette.main}"/>
<path d="M-13 20H13V58Q0 70-13 58Z" fill="${skin}"/><path d="M-13 36Q0 48 13 36V44Q0 56-13 44Z" opacity=".16"/>
<path d="M-31-4C-38-54 38-54 31-4V8H-31Z" fill="${hair}"/><ellipse cy="3" rx="27" ry="34" fill="${skin}"/><path d="M-28-6C-22-34 12-36 28-8C12-14-8-16-28-6Z" fill="${hair}"/>
<path d="M-14-1h6M8-1h6" stroke="#2b1a12" stroke-width="4" stroke-linecap="round"/><path d="M-10 17Q0 26 10 17" stroke="#7a2f25" stroke-width="3" fill="none" stroke-linecap="round"/>${glasses}</g></svg>`;
}
