/*
 * Builds the SVG markup of a patterned ground: a full box in the deep colour with one randomly
 * picked pattern over it. Patterns may reach past the box, so the caller has to clip them.
 */
import type { Random } from '../core/random';
import type { Palette } from './palette';

/** A patterned ground that fills the given box. */
export function backdrop(random: Random, palette: Palette, width: number, height: number): string {
  const ground = `<path d="M0 0H${width}V${height}H0Z" fill="${palette.deep}"/>`;
  return ground + random.pick(patterns)(random, palette, width, height);
}

type Pattern = (random: Random, palette: Palette, width: number, height: number) => string;

/**
 * Each wedge fills half of its sector: with a count of 10, a sector is 36 degrees and the wedge
 * 18. The reach exceeds the distance to the corners, so the outer edges stay out of sight.
 */
const rays: Pattern = (random, palette, width, height) => {
  const count = random.whole(9, 14);
  const reach = width + height;
  const x = width / 2;
  const y = height * 0.45;
  let path = '';
  for (let index = 0; index < count; index++) {
    const from = (index / count) * 2 * Math.PI;
    const to = from + Math.PI / count;
    path += `M${x} ${y}L${corner(x, from, reach, Math.cos)} ${corner(y, from, reach, Math.sin)}L${corner(x, to, reach, Math.cos)} ${corner(y, to, reach, Math.sin)}Z`;
  }
  return `<path d="${path}" fill="${palette.main}"/>`;
};

const slants: Pattern = (random, palette, width, height) => {
  const gap = random.whole(26, 50);
  let path = '';
  // Lines climb to the right by the full height, so starting at 0 would leave the upper left
  // corner bare.
  for (let x = -height; x < width; x += gap) path += `M${x} ${height}L${x + height} 0`;
  return `<path d="${path}" stroke="${palette.main}" stroke-width="${gap * 0.45}"/>`;
};

const dots: Pattern = (_random, palette, width, height) => {
  let path = '';
  for (let row = 0; row * 18 < height; row++) {
    // Odd rows shift by 9, half the spacing. A line of no length still shows as a dot because its
    // caps are round.
    for (let x = (row % 2) * 9; x < width; x += 18) path += `M${x} ${row * 18}h0`;
  }
  return `<path d="M0 ${height * 0.3}L${width} 0V${height * 0.7}L0 ${height}Z" fill="${palette.main}"/><path d="${path}" stroke="${palette.accent}" stroke-width="5" stroke-linecap="round" opacity=".35"/>`;
};

const stadium: Pattern = (_random, palette, width, height) => {
  const lamp = (x: number) =>
    `<circle cx="${x}" cy="${height * 0.12}" r="9" fill="#fff"/><path d="M${x} ${height * 0.12}L${x - 50} ${height}H${x + 50}Z" fill="#fff" opacity=".12"/>`;
  return `<path d="M0 ${height * 0.42}Q${width / 2} ${height * 0.25} ${width} ${height * 0.42}V${height}H0Z" fill="${palette.main}"/><path d="M0 ${height * 0.5}Q${width / 2} ${height * 0.34} ${width} ${height * 0.5}M0 ${height * 0.58}Q${width / 2} ${height * 0.43} ${width} ${height * 0.58}" stroke="${palette.accent}" stroke-width="3" fill="none" opacity=".6"/>${[0.15, 0.38, 0.62, 0.85].map((share) => lamp(width * share)).join('')}`;
};

const rings: Pattern = (random, palette, width, height) => {
  const radius = random.whole(30, 46);
  // Largest first, since later circles cover earlier ones.
  return [5, 4, 3, 2, 1]
    .map(
      (ring) =>
        `<circle cx="${width / 2}" cy="${height * 0.42}" r="${ring * radius}" fill="${ring % 2 ? palette.main : palette.deep}"/>`,
    )
    .join('');
};

/**
 * Listed after the patterns because constants must exist before they are used; backdrop reads it
 * only when called.
 */
const patterns: Pattern[] = [rays, slants, dots, stadium, rings];

/**
 * Gives one coordinate: centre 115 and reach 552 at angle 0 with Math.cos make 667.
 */
function corner(centre: number, angle: number, reach: number, part: (a: number) => number): number {
  return Math.round(centre + part(angle) * reach);
}
