/*
 * Draws whatever is not a single card, on a ground of 400 by 500. drawObject chooses one drawing
 * by the lot's item type, then by words in its title, and falls back to a framed photograph. The
 * drawings reuse the backdrops, figures, card fronts and comic covers of the neighbouring modules
 * and place them by nested svg windows or transforms. They share one generator per picture, so the
 * order of their parts also decides the random details.
 */
import type { Lot } from '../core/lot';
import type { Random } from '../core/random';
import { backdrop } from './backdrops';
import { CARD, cardFront, figure } from './card';
import { comicCover } from './comic';
import { signature } from './figures';
import { withOwnIds } from './ownIds';
import { type Palette, text } from './palette';

/** Draws a thing onto a ground of 400 by 500. */
type Drawing = (lot: Lot, random: Random, palette: Palette) => string;

const nameOf = (lot: Lot) => lot.player ?? lot.player_subject ?? '';
/**
 * A single word comes back whole, and a lot without a name gives an empty string.
 */
const surnameOf = (lot: Lot) => nameOf(lot).split(' ').at(-1) ?? '';

/**
 * The signature is the last part to use the generator, so an autographed jersey keeps the number
 * it would have without the tag.
 */
const jersey: Drawing = (lot, random, palette) => {
  const isSigned = lot.tags.includes('Autograph');
  return `<path d="M140 90L80 118L34 214L88 240L108 206V430H292V206L312 240L366 214L320 118L260 90Q200 132 140 90Z" fill="${palette.main}"/>
<path d="M108 206V430H292V206" fill="none" stroke="${palette.deep}" stroke-width="3" opacity=".5"/><path d="M44 194L98 220M356 194L302 220" stroke="${palette.accent}" stroke-width="12"/>
<path d="M140 90Q200 132 260 90L248 84Q200 118 152 84Z" fill="${palette.accent}"/><path d="M108 400H292" stroke="${palette.accent}" stroke-width="12"/>
${text(surnameOf(lot).toUpperCase(), { x: 200, y: 178, size: 26, fill: palette.light, most: 160 })}${text(String(random.whole(1, 99)), { x: 200, y: 306, size: 124, fill: palette.light, more: `stroke="${palette.deep}" stroke-width="4"` })}
${isSigned ? `<g transform="translate(126 360)">${signature(random, 150, '#f7f7f7')}</g>` : ''}`;
};

/**
 * Whole balls, not only their seams, centred on 200,250 so that the highlight and signature of
 * signedBall fit each of them. The keys are compared with the lot's sport.
 */
const seams: Record<string, string> = {
  Baseball:
    '<circle cx="200" cy="250" r="130" fill="#f8f4ea"/><path d="M112 156Q180 250 112 344M288 156Q220 250 288 344" stroke="#c33" stroke-width="5" stroke-dasharray="4 9" fill="none"/>',
  Basketball:
    '<circle cx="200" cy="250" r="130" fill="#d9742b"/><path d="M70 250H330M200 120V380M108 158Q200 250 108 342M292 158Q200 250 292 342" stroke="#3a1c0a" stroke-width="5" fill="none"/>',
  Football:
    '<path d="M52 250Q200 96 348 250Q200 404 52 250Z" fill="#7a3f1d"/><path d="M140 250H260M156 236V264M178 236V264M200 236V264M222 236V264M244 236V264" stroke="#f4efe6" stroke-width="6"/><path d="M92 212Q108 250 92 288M308 212Q292 250 308 288" stroke="#f4efe6" stroke-width="7" fill="none"/>',
  Soccer:
    '<circle cx="200" cy="250" r="130" fill="#fafafa"/><path d="M200 206L242 236L226 286H174L158 236ZM200 120L236 138L200 160L164 138ZM322 214L328 256L300 240L296 206ZM78 214L72 256L100 240L104 206ZM270 356L236 374L238 340L268 322ZM130 356L164 374L162 340L132 322Z" fill="#1c1c22"/>',
};

/**
 * A sport without an entry, or no sport, gets a plain ball in the accent colour. The signature is
 * painted last, over seams and highlight.
 */
const signedBall: Drawing = (lot, random, palette) =>
  `<ellipse cx="200" cy="402" rx="110" ry="16" opacity=".2"/>${seams[lot.sport ?? ''] ?? `<circle cx="200" cy="250" r="130" fill="${palette.accent}"/><path d="M90 180Q200 250 310 180" stroke="#fff" stroke-width="7" fill="none"/>`}<circle cx="158" cy="196" r="58" fill="#fff" opacity=".14"/><g transform="translate(130 262) rotate(-8)">${signature(random, 140)}</g>`;

/**
 * The nested svg crops ground and figure to 220 by 250, with the face at 110, its middle. The
 * signature follows outside it, in coordinates of the whole sheet, and is white to stand out from
 * the picture.
 */
const photograph: Drawing = (lot, random, palette) =>
  `<path d="M50 60H350V440H50Z" fill="#2b2118"/><path d="M66 76H334V424H66Z" fill="#f6f3ec"/><svg x="90" y="100" width="220" height="250" viewBox="0 0 220 250">${backdrop(random, palette, 220, 250)}${figure(lot, random, palette, 110, 96, 1.05)}</svg><g transform="translate(130 326)">${signature(random, 140, '#fff')}</g>
<path d="M140 374H260V402H140Z" fill="#b99a4b"/>${text(nameOf(lot), { x: 200, y: 392, size: 12, fill: '#2b2118', most: 108 })}`;

/**
 * Uses neither the lot nor the generator, so two pairs differ only in the colour of the band at
 * the cuff.
 */
const gloves: Drawing = (_lot, _random, palette) =>
  `<ellipse cx="200" cy="420" rx="140" ry="16" opacity=".2"/><path d="M70 300C60 200 80 130 120 124C136 80 172 92 176 124C210 90 244 110 238 150C280 140 300 176 286 214C330 250 320 380 240 408C150 430 84 390 70 300Z" fill="#a5652f"/><path d="M120 130L138 250M178 128L180 246M238 152L222 252M104 300Q190 350 290 280" stroke="#5f3415" stroke-width="7" fill="none"/><path d="M108 356Q180 400 262 374" stroke="${palette.main}" stroke-width="18" fill="none"/>`;

/**
 * Three faces make the box. The matrix slants the writing to match the right one, whose upper edge
 * climbs 50 over a width of 180, or about .277 per unit. A caption at 90,90 therefore lands at
 * 250,291, halfway across that face.
 */
const box: Drawing = (lot, random, palette) =>
  `<path d="M70 170L250 130L340 176L160 226Z" fill="${palette.light}"/><path d="M70 170L160 226V420L70 350Z" fill="${palette.deep}"/><path d="M160 226L340 176V364L160 420Z" fill="${palette.main}"/><path d="M160 250L340 200V226L160 276Z" fill="${palette.accent}"/>
<g transform="matrix(1 -.277 0 1 160 226)">${text(lot.sub_category.toUpperCase(), { x: 90, y: 90, size: 26, fill: '#fff', most: 160 })}${text(`${lot.season}`, { x: 90, y: 124, size: 24, fill: palette.accent })}${text(`${random.pick([12, 24, 36])} PACKS`, { x: 90, y: 164, size: 14, fill: palette.light })}</g><path d="M70 170L250 130L340 176V364L160 420L70 350Z" fill="#fff" opacity=".08"/>`;

/**
 * The window of 180 by 320 fits exactly between the crimped strips, from 92 to 412. The title band
 * is painted after it and hides its top 54 units, so the face is set lower, at 150.
 */
const pack: Drawing = (lot, random, palette) =>
  `<path d="M110 70H290V430H110Z" fill="${palette.main}"/><path d="M110 70l9-10 9 10 9-10 9 10 9-10 9 10 9-10 9 10 9-10 9 10 9-10 9 10 9-10 9 10 9-10 9 10 9-10 9 10 9-10 9 10V92H110Z" fill="#d9dde4"/><path d="M110 412H290V432H110Z" fill="#d9dde4"/>
<svg x="110" y="92" width="180" height="320" viewBox="0 0 180 320">${backdrop(random, palette, 180, 320)}${figure(lot, random, palette, 90, 150, 0.8)}</svg><path d="M110 92H290V146H110Z" fill="${palette.accent}"/>${text(lot.sub_category.toUpperCase(), { x: 200, y: 128, size: 26, fill: palette.deep, most: 164 })}<path d="M126 60V430" stroke="#fff" stroke-width="10" opacity=".25"/>`;

/**
 * The arcs of radius 18 cut a half circle out of each side, from 200 to 236. The whole ticket is
 * turned about its middle at 200,250. Without a team, the name stands in the heading as well as
 * below it.
 */
const ticket: Drawing = (lot, random, palette) =>
  `<g transform="rotate(-7 200 250)"><path d="M40 150H360V200A18 18 0 0 0 360 236V350H40V236A18 18 0 0 0 40 200Z" fill="${palette.light}"/><path d="M40 150H360V196H40Z" fill="${palette.main}"/><path d="M282 150V350" stroke="${palette.deep}" stroke-width="2" stroke-dasharray="6 6"/>
${text(lot.team ?? nameOf(lot), { x: 160, y: 181, size: 20, fill: '#fff', most: 220 })}${text(nameOf(lot), { x: 160, y: 234, size: 18, fill: palette.deep, most: 220, family: 'serif' })}${text(`SECTION ${random.whole(100, 320)}  ROW ${random.whole(1, 30)}  SEAT ${random.whole(1, 24)}`, { x: 160, y: 268, size: 12, fill: palette.deep })}${text(`${lot.year}`, { x: 160, y: 326, size: 44, fill: palette.accent, more: `stroke="${palette.deep}"` })}
<path d="M300 220V330M308 220V330M318 220V330M322 220V330M332 220V330M344 220V330" stroke="#111" stroke-width="4"/></g>`;

/**
 * The figure gets a copy of the palette with its colours replaced by greys, so it looks struck in
 * metal and the caller's palette stays unchanged. The clip of radius 100 holds it inside the rim.
 */
const coin: Drawing = (lot, random, palette) =>
  `<ellipse cx="200" cy="414" rx="110" ry="14" opacity=".2"/><circle cx="200" cy="250" r="140" fill="#b9bec9"/><circle cx="200" cy="250" r="126" fill="#dfe3ea"/><circle cx="200" cy="250" r="126" fill="none" stroke="#8c93a1" stroke-width="5" stroke-dasharray="3 6"/>
<clipPath id="coin"><circle cx="200" cy="250" r="100"/></clipPath><g clip-path="url(#coin)" opacity=".8">${figure(lot, random, { ...palette, main: '#9aa1af', deep: '#7a8190', accent: '#c3c8d2', light: '#eef0f4' }, 200, 218, 1.2)}</g>${text(`${lot.year}`, { x: 200, y: 362, size: 22, fill: '#5d6472' })}`;

/**
 * The artwork fills the area right of the dark spine. The title strip comes later and covers its
 * first 46 units, so it has to stay after the nested svg.
 */
const cartridge: Drawing = (lot, random, palette) =>
  `<path d="M80 70H320V430H80Z" fill="${palette.deep}"/><path d="M80 70H104V430H80Z" opacity=".3"/><svg x="104" y="70" width="216" height="300" viewBox="0 0 216 300">${backdrop(random, palette, 216, 300)}${figure(lot, random, palette, 108, 140, 1)}</svg>
<path d="M104 70H320V116H104Z" fill="${palette.main}"/>${text(nameOf(lot).toUpperCase(), { x: 212, y: 102, size: 22, fill: '#fff', most: 196 })}<path d="M104 370H320V430H104Z" fill="${palette.light}"/>${text('PLAY', { x: 130, y: 408, size: 18, fill: palette.deep, anchor: 'start' })}<circle cx="290" cy="400" r="15" fill="${palette.accent}"/>`;

/**
 * The print number is drawn after ground and figure have used the generator, so a change in either
 * can alter it.
 */
const poster: Drawing = (lot, random, palette) =>
  `<path d="M56 40H344V460H56Z" fill="#fff" stroke="#ccc"/><svg x="72" y="56" width="256" height="340" viewBox="0 0 256 340">${backdrop(random, palette, 256, 340)}${figure(lot, random, palette, 128, 130, 1.25)}</svg>${text(nameOf(lot), { x: 200, y: 426, size: 18, fill: palette.deep, most: 240, family: 'serif' })}${text(`${random.whole(1, 150)} / 150`, { x: 90, y: 448, size: 11, fill: '#777', anchor: 'start' })}`;

/**
 * The same lot is drawn three times while one generator runs on, so the cards can differ in
 * layout, ground and figure. The last card, turned to the right, lies on top.
 */
const fan: Drawing = (lot, random, palette) =>
  [-16, 0, 16]
    .map((angle) => {
      // Each front defines a clip path called card, and ids must be unique within one picture. The
      // angle makes the prefix different for each copy, as in turned-16-.
      const card = withOwnIds(cardFront(lot, random, palette), `turned${angle}-`);
      // Transforms work from right to left: the card's point 115,560 moves to the origin, then the
      // card is shrunk, turned and moved to 200,510. That pivot lies 238 units below the card's
      // lower edge, which spreads the cards like a hand. The upright one reaches from about 84 to
      // 329.
      return `<g transform="translate(200 510) rotate(${angle}) scale(.76) translate(${-CARD.width / 2} -560)">${card}</g>`;
    })
    .join('');

/**
 * Needs no random values. The seal comes after the flap and covers its tip at 200,280.
 */
const invitation: Drawing = (lot, _random, palette) =>
  `<path d="M40 150H360V380H40Z" fill="${palette.light}"/><path d="M40 150L200 280L360 150Z" fill="${palette.main}"/><path d="M40 380L164 252M360 380L236 252" stroke="${palette.deep}" stroke-width="2" opacity=".4"/><circle cx="200" cy="272" r="30" fill="${palette.accent}"/>${text('V', { x: 200, y: 283, size: 30, fill: palette.deep, family: 'serif' })}${text(nameOf(lot), { x: 200, y: 352, size: 17, fill: palette.deep, most: 260, family: 'serif' })}`;

/**
 * The cover of 240 by 360 starts at 80,94 and ends at 320,454, which leaves an even margin of 18
 * at both sides of the holder. A missing company or grade is left blank.
 */
const comic: Drawing = (lot, random, palette) =>
  `<path d="M62 26H338V474H62Z" fill="#f5f6f8"/><path d="M62 26H338V78H62Z" fill="${palette.deep}"/>${text(`${lot.grading_company ?? ''} ${lot.grade ?? ''}`, { x: 76, y: 60, size: 21, fill: '#fff', anchor: 'start', most: 136 })}${text(lot.player_subject ?? '', { x: 328, y: 58, size: 12, fill: '#fff', anchor: 'end', most: 102 })}<g transform="translate(80 94)">${comicCover(lot, random, palette)}</g><path d="M62 26H338V474H62Z" fill="none" stroke="#9aa3b2" stroke-width="3"/>`;

/**
 * Keys must match the item type in full. For boxes and packs the arguments are passed on as they
 * came, with all[0] being the lot: 'Pack' in its title gives a pack, anything else a box.
 */
const byType: Record<string, Drawing> = {
  Comics: comic,
  'Cases/Boxes/Packs': (...all) =>
    all[0].meta_title.includes('Pack') ? pack(...all) : box(...all),
  'Tickets and Passes': ticket,
  'Coins and Currency': coin,
  'Video Games': cartridge,
  'Sets and Collections': fan,
  Experiences: invitation,
  Art: poster,
};

/**
 * Takes the first rule that fits, so a type in the table wins over the title's words.
 */
export const drawObject: Drawing = (lot, random, palette) => {
  const drawing = byType[lot.item_type];
  if (drawing) return drawing(lot, random, palette);
  // The title tests respect case, and their order matters: a title with both words gives a jersey.
  if (lot.meta_title.includes('Jersey')) return jersey(lot, random, palette);
  if (lot.meta_title.includes('Ball')) return signedBall(lot, random, palette);
  // Comes after the title tests, so a type starting with 'Game' still becomes a jersey or ball
  // when its title says so.
  if (lot.item_type.startsWith('Game')) return gloves(lot, random, palette);
  return photograph(lot, random, palette);
};
