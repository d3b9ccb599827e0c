/*
 * Composes wide scenes, auction pictures and a placeholder as SVG text. Scenes and auctions share
 * one routine that sets figures on a backdrop, with a Random and palettes seeded by the name, so a
 * name and a shape lead to the same seeds each time. The last step wraps the content in an svg
 * element, where the size factor enters.
 */
import { Random } from '../core/random';
import { backdrop } from './backdrops';
import { hero, player } from './figures';
import { paletteOf, text } from './palette';

/** A wide picture for banners and categories. */
export function drawScene(name: string, width: number, height: number, size = 1): string {
  // A person gets three quarters of the height as width. At 800 by 300 that is 225, and 800 / 225
  // = 3.6 rounds to 4; at 1670 by 206 the result of 11 is cut to 5.
  const count = Math.max(1, Math.min(5, Math.round(width / (height * 0.75))));
  // Centres of equal shares: four people stand at .125, .375, .625 and .875 of the width.
  const places = Array.from({ length: count }, (_, index) => (index + 0.5) / count);
  return wrap(width, height, size, drawPeople(name, width, height, places));
}

/** An auction's picture. Its title and its countdown stand in the middle, which is left calm. */
export function drawAuction(name: string, size: number): string {
  const { deep } = paletteOf(name);
  const calm = `<radialGradient id="calm"><stop offset=".55" stop-color="${deep}"/><stop offset="1" stop-color="${deep}" stop-opacity="0"/></radialGradient><ellipse cx="200" cy="165" rx="190" ry="165" fill="url(#calm)"/>`;
  // On a width of 400 these shares put the two figures at x 12 and 388, beside the calm ellipse.
  const people = drawPeople(name, 400, 300, [0.03, 0.97], calm);
  return wrap(400, 300, size, people);
}

/** People in front of a pattern, at the given shares of the width. */
function drawPeople(
  name: string,
  width: number,
  height: number,
  places: number[],
  behind = '',
): string {
  const random = new Random(`scene ${name}`);
  const palette = paletteOf(name);
  // `age` counts only as a whole word, so "golden age" is comic and "vintage" is not.
  const isComic = /\bage\b|comic|creature/i.test(name);
  const sports = ['Baseball', 'Basketball', 'Football', 'Hockey', 'Soccer'];
  const sport = sports.find((one) => name.toLowerCase().includes(one.toLowerCase()));
  const scale = height / 230;
  const figures = places.map((place, index) => {
    const x = Math.round(width * place);
    const colours = paletteOf(`${name} ${index}`);
    const drawn = isComic
      ? `<g transform="scale(.75)">${hero(random, colours)}</g>`
      : player(random, colours, sport ?? random.pick(sports));
    return `<g transform="translate(${x} ${Math.round(height * 0.36)}) scale(${scale.toFixed(2)})">${drawn}</g>`;
  });
  // The figures have already taken their values from `random` here, though the backdrop is painted
  // beneath them. Drawing it earlier would change both.
  return backdrop(random, palette, width, height) + behind + figures.join('');
}

/** Stands in where there is no picture. */
export function drawPlaceholder(): string {
  return wrap(
    400,
    500,
    1,
    `<rect x="110" y="130" width="180" height="240" rx="12" fill="none" stroke="#b9bfca" stroke-width="6"/>${text('V', { x: 200, y: 285, size: 100, fill: '#b9bfca', family: 'serif' })}`,
  );
}

function wrap(width: number, height: number, size: number, content: string): string {
  // Only the outer size is multiplied. The viewBox stays, so coordinates in the content need not
  // know the factor.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width * size}" height="${height * size}" viewBox="0 0 ${width} ${height}" preserveAspectRatio="xMidYMid slice">${content}</svg>`;
}
