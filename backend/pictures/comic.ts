/*
 * Draws a comic cover as SVG layers: ground, sometimes a skyline, the hero, then title, issue box
 * and a cry. One clip holds in whatever reaches past the edges, and the frame and spine follow
 * outside it.
 */
import type { Lot } from '../core/lot';
import type { Random } from '../core/random';
import { backdrop } from './backdrops';
import { hero } from './figures';
import { type Palette, text } from './palette';

const cries = ['WHO CAN STOP HIM?', 'THE CITY FALLS TONIGHT!', 'NO WAY BACK!', 'A HERO UNMASKED!'];

/** The cover of an issue, 240 by 360, its upper left corner at 0,0. */
export function comicCover(lot: Lot, random: Random, palette: Palette): string {
  // The first number after a # counts: '#129' gives 129, set smaller for its three digits. A title
  // without one gives 1.
  const issue = /#(\d+)/.exec(lot.meta_title)?.[1] ?? '1';
  const name = (lot.player_subject ?? '').toUpperCase();
  // Taken before the backdrop draws, so moving this line would change the random values of the
  // parts that follow.
  const scale = 0.78 + random.next() * 0.16;
  return `<clipPath id="cover"><path d="M0 0H240V360H0Z"/></clipPath><g clip-path="url(#cover)">${backdrop(random, palette, 240, 360)}
${random.chance(0.6) ? skyline(random, palette) : ''}
<g transform="translate(${random.whole(100, 140)} 150) scale(${scale.toFixed(2)})">${hero(random, palette)}</g>
<path d="M0 0H240V64L0 78Z" fill="${palette.accent}"/><g transform="rotate(-3 120 40)">${text(name, { x: 132, y: 52, size: 30, fill: palette.main, most: 176, more: `stroke="${palette.deep}" stroke-width="1.5" font-style="italic"` })}</g>
<path d="M6 6H38V66H6Z" fill="#fff" stroke="#111"/>${text(`${lot.year}`, { x: 22, y: 20, size: 9, fill: '#111' })}${text(issue, { x: 22, y: 44, size: issue.length > 2 ? 14 : 20, fill: '#111' })}${text('¢ 25', { x: 22, y: 60, size: 9, fill: '#111' })}
<path d="M14 318L110 306L116 344L20 350Z" fill="#fff" stroke="#111" stroke-width="2"/>${text(random.pick(cries), { x: 65, y: 332, size: 9, fill: '#111', most: 84 })}</g>
<path d="M0 0H240V360H0Z" fill="none" stroke="#000" stroke-opacity=".35"/><path d="M3 0V360" stroke="#000" stroke-opacity=".2" stroke-width="3"/>`;
}

function skyline(random: Random, palette: Palette): string {
  let path = 'M0 360';
  // Each turn adds a wall and a roof, as V250H30 does from the left edge. The last roof may pass
  // 240, where the cover's clip cuts it.
  for (let x = 0; x < 240; ) {
    x += random.whole(18, 40);
    path += `V${random.whole(220, 310)}H${x}`;
  }
  return `<path d="${path}V360Z" fill="${palette.deep}"/><path d="M20 320h6M60 300h6M110 330h6M150 310h6M200 325h6M84 340h6M176 342h6" stroke="${palette.accent}" stroke-width="7"/>`;
}
