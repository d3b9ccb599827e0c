/*
 * Draws both sides of a trading card as SVG markup. The front hands the lot to one of four
 * layouts, which stack ground, figure and captions, and then lays autograph and shine on top. The
 * back fills a table with random figures. Everything draws on the one generator passed in, so the
 * order of calls decides the look.
 */
import type { Lot } from '../core/lot';
import type { Random } from '../core/random';
import { backdrop } from './backdrops';
import { creature, hero, player, signature } from './figures';
import { type Palette, text } from './palette';

/**
 * The layouts and the back repeat 230 and 322 as literals in their paths, so changing the size
 * here alone would not resize them.
 */
export const CARD = { width: 230, height: 322 };

/** The front of a trading card, its upper left corner at 0,0. */
export function cardFront(lot: Lot, random: Random, palette: Palette): string {
  const { width, height } = CARD;
  // A lot without a year counts as 2000; 1974 is vintage, 1975 is not.
  const isVintage = (lot.year ?? 2000) < 1975;
  const name = lot.player ?? lot.player_subject ?? '';
  const layout = isVintage ? vintage : random.pick([framed, fullBleed, banner]);
  // Painted over the layout but generated before it, so this tag also shifts the random values
  // that ground and figure receive.
  const autograph = lot.tags.includes('Autograph')
    ? `<path d="M0 222H${width}V262H0Z" fill="#fff" opacity=".8"/><g transform="translate(40 246)">${signature(random, 150)}</g>`
    : '';
  const shine = lot.tags.includes('Refractor')
    ? `<path d="M0 0H60L-0 120ZM110 0H170L0 322V210ZM230 20V110L90 322H20Z" fill="#fff" opacity=".16"/>`
    : '';
  // The border stands outside the clipped group, because the clip would cut away the outer half of
  // its stroke.
  return `<clipPath id="card"><rect width="${width}" height="${height}" rx="9"/></clipPath><g clip-path="url(#card)">${layout(lot, random, palette, name)}${autograph}${shine}</g><rect width="${width}" height="${height}" rx="9" fill="none" stroke="#000" stroke-opacity=".25"/>`;
}

type Layout = (lot: Lot, random: Random, palette: Palette, name: string) => string;

/**
 * The nested svg cuts ground and figure to the window and starts its own coordinates, so 103 is
 * the middle of its 206 width.
 */
const framed: Layout = (lot, random, palette, name) =>
  `<path d="M0 0H230V322H0Z" fill="#fbfbf8"/><svg x="12" y="12" width="206" height="248" viewBox="0 0 206 248">${backdrop(random, palette, 206, 248)}${figure(lot, random, palette, 103, 98, 1)}</svg>
<path d="M12 260H218V290H12Z" fill="${palette.main}"/><path d="M12 260H218V264H12Z" fill="${palette.accent}"/>
${text(name, { x: 115, y: 283, size: 16, fill: '#fff', most: 196 })}${text(lineOf(lot), { x: 115, y: 306, size: 10, fill: palette.deep, most: 196 })}`;

/**
 * Has no window of its own and relies on the clip in cardFront. The slanted band comes after the
 * figure to cover its lower end.
 */
const fullBleed: Layout = (lot, random, palette, name) =>
  `${backdrop(random, palette, 230, 322)}${figure(lot, random, palette, 115, 130, 1.15)}
<path d="M0 262L230 238V322H0Z" fill="${palette.deep}"/><path d="M0 262L230 238V244L0 268Z" fill="${palette.accent}"/>
${text(name, { x: 14, y: 293, size: 18, fill: '#fff', most: 200, anchor: 'start', more: 'font-style="italic"' })}${text(lineOf(lot), { x: 14, y: 310, size: 10, fill: palette.light, most: 190, anchor: 'start' })}`;

/**
 * The name is turned by -90 degrees and so reads upwards from 27,306. The figure stands at 136,
 * midway between the strip's edge at 42 and the card's at 230.
 */
const banner: Layout = (lot, random, palette, name) =>
  `${backdrop(random, palette, 230, 322)}<path d="M0 0H38V322H0Z" fill="${palette.main}"/><path d="M38 0h4V322h-4Z" fill="${palette.accent}"/>
${figure(lot, random, palette, 136, 136, 0.98)}<g transform="translate(27 306) rotate(-90)">${text(name, { x: 0, y: 0, size: 20, fill: '#fff', most: 260, anchor: 'start' })}</g>
<path d="M42 292H230V322H42Z" fill="${palette.light}"/>${text(lineOf(lot), { x: 136, y: 311, size: 11, fill: palette.deep, most: 170 })}`;

/**
 * The oval clip trims the figure, and its outline is drawn afterwards to cover the cut edge.
 */
const vintage: Layout = (lot, random, palette, name) =>
  `<path d="M0 0H230V322H0Z" fill="#f0e3c4"/><path d="M14 14H216V262H14Z" fill="${palette.accent}" opacity=".55"/>
<clipPath id="oval"><ellipse cx="115" cy="138" rx="88" ry="112"/></clipPath><g clip-path="url(#oval)"><path d="M0 0H230V262H0Z" fill="${palette.light}"/><path d="M0 178H230V262H0Z" fill="${palette.main}" opacity=".35"/>${figure(lot, random, palette, 115, 122, 0.9)}</g>
<ellipse cx="115" cy="138" rx="88" ry="112" fill="none" stroke="${palette.deep}" stroke-width="4"/>
${text(name.toUpperCase(), { x: 115, y: 288, size: 15, fill: palette.deep, most: 200, family: 'serif' })}${text(lineOf(lot), { x: 115, y: 306, size: 10, fill: palette.deep, most: 200, family: 'serif' })}`;

/**
 * Trimming removes the gap when one part is missing: a season of 1986 without a manufacturer gives
 * '1986', and neither gives an empty line.
 */
function lineOf(lot: Lot): string {
  return lot.team ?? `${lot.manufacturer ?? ''} ${lot.season ?? ''}`.trim();
}

/** Whoever the lot is about, with the face at the given point. */
export function figure(
  lot: Lot,
  random: Random,
  palette: Palette,
  x: number,
  y: number,
  scale: number,
): string {
  // The sport is asked first, so a lot with one is a player whatever its sub-category.
  const drawn = lot.sport
    ? player(random, palette, lot.sport)
    : lot.sub_category === 'Pokemon'
      ? creature(random, palette)
      : hero(random, palette);
  // Creatures and heroes are drawn taller than a head and shoulders, so at scale 1 they shrink to
  // 0.85 and 0.7.
  const size = lot.sport ? scale : scale * (lot.sub_category === 'Pokemon' ? 0.85 : 0.7);
  // A glow keeps dark colours apart from a dark ground.
  return `<g transform="translate(${x} ${y}) scale(${size.toFixed(2)})"><ellipse cy="50" rx="104" ry="128" fill="${palette.light}" opacity=".28"/>${drawn}</g>`;
}

export function cardBack(lot: Lot, random: Random, palette: Palette): string {
  const rows = Array.from({ length: 9 }, (_, row) => {
    // The nine rows end the year before the card's: 1990 gives 1981 to 1989.
    const year = (lot.year ?? 2000) - 9 + row;
    const figures = [
      year,
      random.whole(20, 160),
      random.whole(5, 60),
      `.${random.whole(180, 399)}`,
    ];
    // Columns fall at 40, 90, 140 and 190, and the last row at 276, above the closing line at 300.
    return figures
      .map((value, column) =>
        text(String(value), {
          x: 40 + column * 50,
          y: 148 + row * 16,
          size: 10,
          fill: palette.deep,
          family: 'monospace',
        }),
      )
      .join('');
  });
  const name = lot.player ?? lot.player_subject ?? '';
  return `<rect width="230" height="322" rx="9" fill="${palette.light}"/><path d="M12 12H218V84H12Z" fill="${palette.main}"/><circle cx="48" cy="48" r="25" fill="${palette.accent}"/>${text(String(random.whole(1, 400)), { x: 48, y: 54, size: 18, fill: palette.deep })}
${text(name, { x: 84, y: 46, size: 15, fill: '#fff', most: 126, anchor: 'start' })}${text(lineOf(lot), { x: 84, y: 64, size: 10, fill: palette.light, most: 126, anchor: 'start' })}
<path d="M12 96H218V128H12Z" fill="#fff"/><path d="M20 106H210M20 117H170" stroke="${palette.deep}" stroke-width="4" opacity=".35"/>${rows.join('')}<path d="M12 300H218" stroke="${palette.accent}" stroke-width="5"/>`;
}
