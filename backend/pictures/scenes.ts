import { Random } from '../core/random';
import { backdrop } from './backdrops';
import { hero, player } from './figures';
import { paletteOf, text } from './palette';

/** A wide picture for auctions, banners and categories. */
export function drawScene(name: string, width: number, height: number, size = 1): string {
  const random = new Random(`scene ${name}`);
  const palette = paletteOf(name);
  const isComic = /\bage\b|comic|creature/i.test(name);
  const sports = ['Baseball', 'Basketball', 'Football', 'Hockey', 'Soccer'];
  const sport = sports.find((one) => name.toLowerCase().includes(one.toLowerCase()));
  const scale = height / 230;
  const count = Math.max(1, Math.min(5, Math.round(width / (height * 0.75))));
  const figures = Array.from({ length: count }, (_, index) => {
    const x = Math.round((width * (index + 0.5)) / count);
    const colours = paletteOf(`${name} ${index}`);
    const drawn = isComic
      ? `<g transform="scale(.75)">${hero(random, colours)}</g>`
      : player(random, colours, sport ?? random.pick(sports));
    return `<g transform="translate(${x} ${Math.round(height * 0.36)}) scale(${scale.toFixed(2)})">${drawn}</g>`;
  });
  return wrap(width, height, size, backdrop(random, palette, width, height) + figures.join(''));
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
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width * size}" height="${height * size}" viewBox="0 0 ${width} ${height}" preserveAspectRatio="xMidYMid slice">${content}</svg>`;
}
