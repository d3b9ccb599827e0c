/*
 * Draws players, heroes, creatures and signatures as SVG fragments, varied by a random generator
 * and coloured by a palette. The figures have the middle of the face at 0,0, while a signature
 * starts at the left, so callers place them with a translate and scale. Optional parts are mostly
 * chosen first and then joined into one string, where later shapes cover earlier ones.
 */
import type { Random } from '../core/random';
import type { Palette } from './palette';
import { text } from './palette';

export const skins = ['#f2c9a5', '#e0a878', '#c68651', '#8d5a34', '#5f3a20'];
export const hairs = ['#1d1410', '#3b2416', '#6a4222', '#a8743a', '#d8b26a'];

/**
 * Keys must equal the lot's sport exactly. Coordinates count from the middle of the face, and the
 * colours come from the palette passed by player.
 */
const headgear: Record<string, (palette: Palette) => string> = {
  Baseball: ({ main, deep, accent }) =>
    `<path d="M-31-12C-32-44 32-44 31-12Z" fill="${main}"/><path d="M-33-13C-10-22 25-20 50-8C30-4-10-6-33-8Z" fill="${deep}"/><circle cy="-27" r="7" fill="${accent}"/>`,
  Football: ({ main, accent }) =>
    `<path d="M-38 14C-48-66 48-66 38 14L28 16L26-6L-22-8L-26 22Z" fill="${main}"/><path d="M-5-38h10v30h-10z" fill="${accent}"/><path d="M-24 14H32M-22 26H28M8 4V32" stroke="#d9dde4" stroke-width="4" fill="none"/>`,
  Hockey: ({ main, light }) =>
    `<path d="M-34 2C-40-60 40-60 34 2Z" fill="${main}"/><path d="M-30 0H30V14H-30Z" fill="${light}" opacity=".45"/>`,
  Racing: ({ main, deep, accent }) =>
    `<path d="M-37 30C-48-66 48-66 37 30C20 40-20 40-37 30Z" fill="${main}"/><path d="M-33-8H33L30 14H-30Z" fill="${deep}"/><path d="M-37 20H37" stroke="${accent}" stroke-width="6"/>`,
  Basketball: ({ accent }) => `<path d="M-29-18H29V-8H-29Z" fill="${accent}"/>`,
  Tennis: ({ light }) => `<path d="M-29-20H29V-10H-29Z" fill="${light}"/>`,
  Golf: ({ light, deep }) =>
    `<path d="M-31-12C-32-40 32-40 31-12Z" fill="${light}"/><path d="M-8-14C14-20 34-16 48-8L-8-6Z" fill="${deep}"/>`,
};

/** Head and shoulders of a player, about 190 wide, the middle of the face at 0,0. */
export function player(random: Random, palette: Palette, sport: string): string {
  // The choices come from the generator in a fixed order. A new draw placed among them would
  // change the ones after it, and with them the pictures lots already have.
  const skin = random.pick(skins);
  const hair = random.pick(hairs);
  const number = String(random.whole(1, 99));
  const tilt = random.whole(-6, 6);
  // Either a stripe on each sleeve or two lines down the chest.
  const stripes = random.chance(0.5)
    ? `<path d="M-92 96L-70 150M92 96L70 150" stroke="${palette.accent}" stroke-width="9"/>`
    : `<path d="M-40 52L-24 170M40 52L24 170" stroke="${palette.accent}" stroke-width="5"/>`;
  // Shares the hair's colour and is painted after the face but before the mouth, which would
  // otherwise disappear under it.
  const beard = random.chance(0.35)
    ? `<path d="M-27 6C-26 48 26 48 27 6C16 22-16 22-27 6Z" fill="${hair}"/>`
    : '';
  // Needs no random draw and stays outside the tilted group, so the fists keep still when the head
  // turns.
  const gloves =
    sport === 'Boxing/MMA'
      ? `<circle cx="-62" cy="76" r="31" fill="${palette.accent}"/><circle cx="60" cy="92" r="31" fill="${palette.accent}"/>`
      : '';
  // The body comes first, then collar, number, neck and head. Hair is painted in two pieces, one
  // behind the face and one over the forehead, and headgear goes last in the tilted group. A sport
  // without an entry gets none.
  return `<path d="M-100 180C-104 84-64 62-26 52L26 52C64 62 104 84 100 180Z" fill="${palette.main}"/>${stripes}
<path d="M-26 50Q0 84 26 50L16 46H-16Z" fill="${palette.light}"/>
${text(number, { x: 0, y: 138, size: 50, fill: palette.light, more: `stroke="${palette.deep}" stroke-width="2"` })}
<path d="M-15 20H15V52Q0 68-15 52Z" fill="${skin}"/><path d="M-15 34Q0 48 15 34V44Q0 56-15 44Z" opacity=".18"/>
<g transform="rotate(${tilt})"><path d="M-31-8C-36-50 36-50 31-8V6H-31Z" fill="${hair}"/>
<ellipse cy="2" rx="28" ry="35" fill="${skin}"/><path d="M0-33C38-30 34 36 0 37C14 10 12-14 0-33Z" opacity=".1"/>${beard}
<path d="M-29-8C-20-34 20-34 29-8C16-20-16-20-29-8Z" fill="${hair}"/>
<path d="M-15-2h9M7-2h9" stroke="#2b1a12" stroke-width="4" stroke-linecap="round"/><path d="M-8 18Q1 23 10 17" stroke="#7a2f25" stroke-width="3" fill="none" stroke-linecap="round"/>
${headgear[sport]?.(palette) ?? ''}</g>${gloves}`;
}

/** A caped hero from head to boots, about 200 by 330, the middle of the mask at 0,0. */
export function hero(random: Random, palette: Palette): string {
  const skin = random.pick(skins);
  // The turn is about 0,90 in the chest, so the head swings aside: at 14 degrees the face moves by
  // about 22 units.
  const lean = random.whole(-14, 14);
  // The emblems all sit on the chest around the same height, so any of them fits without being
  // moved.
  const emblem = random.pick([
    `<path d="M0 62l6 14 15 1-12 10 4 15-13-8-13 8 4-15-12-10 15-1z" fill="${palette.accent}"/>`,
    `<circle cy="82" r="17" fill="${palette.accent}"/><path d="M-4 70l10 0-6 10h9l-14 18 4-13h-8z" fill="${palette.deep}"/>`,
    `<path d="M-20 68H20L0 104Z" fill="${palette.accent}"/>`,
  ]);
  // Arms are picked in pairs, so the two sides belong to one pose. The last pair lifts one arm to
  // -56, above the head, and lowers the other to 106.
  const [left, right] = random.pick([
    ['M-44 60L-96 10L-86-4L-30 44Z', 'M44 60L86 118L72 128L30 84Z'],
    [
      'M-44 60L-84 110L-58 138L-50 130L-66 108L-30 84Z',
      'M44 60L84 110L58 138L50 130L66 108L30 84Z',
    ],
    ['M-44 58L-70-50L-54-56L-24 46Z', 'M44 58L98 92L90 106L32 84Z'],
  ]);
  // The hem of the cape takes two more draws, after the picks above. The minus sign before the
  // first is plain text, so that draw has to stay positive: a negative one would give a double
  // minus and break the path.
  return `<g transform="rotate(${lean} 0 90)"><path d="M-34 44C-120 130-110 230-${random.whole(60, 140)} 250C-40 220 60 240 ${random.whole(70, 150)} 244C116 180 90 110 34 44Z" fill="${palette.accent}"/>
<path d="M-34 44C-70 120-60 190-30 236L34 236C70 180 60 110 34 44Z" opacity=".2"/>
<path d="${left}" fill="${palette.main}"/><path d="${right}" fill="${palette.main}"/>
<path d="M-50 50Q0 34 50 50L32 150H-32Z" fill="${palette.main}"/>
<path d="M-32 150H32L46 262H14L0 178L-14 262H-46Z" fill="${palette.deep}"/>
<path d="M-48 236H-12L-14 276H-56ZM12 236H48L56 276H14Z" fill="${palette.accent}"/>
<path d="M-33 142H33V154H-33Z" fill="${palette.light}"/>${emblem}
<path d="M-11 18H11V46H-11Z" fill="${skin}"/><ellipse cy="0" rx="25" ry="31" fill="${skin}"/>
<path d="M-26-2C-30-42 30-42 26-2C14-10-14-10-26-2Z" fill="${palette.deep}"/>
<path d="M-26-8H26L24 8Q12 12 0 4Q-12 12-24 8Z" fill="${palette.main}"/><path d="M-17-2l11 2-3 4zM17-2L6 0l3 4z" fill="#fff"/></g>`;
}

/** A made-up animal, about 200 by 200, the middle of its face at 0,0. */
export function creature(random: Random, palette: Palette): string {
  // Ears are painted before the head, which hides their inner ends.
  const ears = random.pick([
    `<path d="M-46-30L-70-100L-14-52ZM46-30L70-100L14-52Z" fill="${palette.main}"/><path d="M-46-42L-60-80L-28-54ZM46-42L60-80L28-54Z" fill="${palette.accent}"/>`,
    `<ellipse cx="-44" cy="-66" rx="15" ry="42" transform="rotate(-18 -44 -66)" fill="${palette.main}"/><ellipse cx="44" cy="-66" rx="15" ry="42" transform="rotate(18 44 -66)" fill="${palette.main}"/>`,
    `<path d="M-30-48C-60-110-20-100-16-56ZM30-48C60-110 20-100 16-56Z" fill="${palette.accent}"/>`,
    `<path d="M-52-20C-110-60-104 10-56 6ZM52-20C110-60 104 10 56 6Z" fill="${palette.accent}"/>`,
  ]);
  // Comes first in the result and starts within the body's circle, so the joint is covered.
  const tail = random.pick([
    `<path d="M50 110C120 120 110 40 140 40C130 90 140 150 56 140Z" fill="${palette.accent}"/>`,
    `<path d="M46 120L92 84L84 66L136 30L120 78L132 84L60 146Z" fill="${palette.accent}"/>`,
  ]);
  // The stripes stay within the body's radius of 58 and therefore need no clip.
  const belly = random.chance(0.6)
    ? `<ellipse cy="112" rx="34" ry="38" fill="${palette.light}"/>`
    : `<path d="M-40 90H40M-44 112H44M-38 134H38" stroke="${palette.deep}" stroke-width="8" opacity=".4"/>`;
  // The pupils stand at -22 and 22 in eyes centred on -25 and 25, so the gaze turns slightly
  // inwards.
  return `${tail}<ellipse cy="106" rx="58" ry="58" fill="${palette.main}"/>${belly}
<ellipse cx="-34" cy="160" rx="24" ry="13" fill="${palette.deep}"/><ellipse cx="34" cy="160" rx="24" ry="13" fill="${palette.deep}"/>
${ears}<ellipse cy="0" rx="64" ry="56" fill="${palette.main}"/><path d="M0-56C70-50 70 50 0 56C40 30 40-30 0-56Z" opacity=".1"/>
<ellipse cx="-25" cy="-4" rx="13" ry="17" fill="#fff"/><ellipse cx="25" cy="-4" rx="13" ry="17" fill="#fff"/>
<circle cx="-22" cy="-1" r="8" fill="#16161d"/><circle cx="22" cy="-1" r="8" fill="#16161d"/><circle cx="-19" cy="-5" r="3" fill="#fff"/><circle cx="25" cy="-5" r="3" fill="#fff"/>
<circle cx="-46" cy="18" r="9" fill="${palette.accent}" opacity=".8"/><circle cx="46" cy="18" r="9" fill="${palette.accent}" opacity=".8"/>
<path d="M-12 22Q0 34 12 22" stroke="#16161d" stroke-width="4" fill="none" stroke-linecap="round"/>`;
}

/** What an autograph looks like from afar: one tall loop, then quick low ones, then a line under. */
export function signature(random: Random, width: number, ink = '#1b2a6b'): string {
  const letters = random.whole(5, 8);
  // The opening loop takes two steps and each letter one, which brings the end to the full width.
  // At width 150 with 6 letters a step is 18.75: the loop ends at 37.5, and the letters add 112.5.
  const step = width / (letters + 2);
  // Heights are negated because y grows downwards in SVG.
  let path = `M0 6C${step * 0.4} ${-random.whole(34, 48)} ${step * 1.6} -30 ${step * 0.7} 8S${step * 1.4} -4 ${step * 2} 0`;
  for (let letter = 0; letter < letters; letter++) {
    // About one letter in four is tall, which keeps the row from looking like an even wave.
    const height = random.chance(0.25) ? random.whole(18, 28) : random.whole(5, 10);
    // Lower case commands are relative, so each letter starts where the last one ended. Its two
    // curves advance 0.4 and 0.6 of a step and rise by 1, so the writing climbs a little.
    path += `c${step * 0.3} ${-height} ${step * 0.7} ${-height} ${step * 0.4} 0s${step * 0.3} 2 ${step * 0.6} -1`;
  }
  // Upper case returns to absolute coordinates: the underline starts one step in and ends at the
  // full width.
  path += `M${step} 14Q${width * 0.6} 4 ${width} 10`;
  return `<path d="${path}" fill="none" stroke="${ink}" stroke-width="2.6" stroke-linecap="round" stroke-linejoin="round"/>`;
}
