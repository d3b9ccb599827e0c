/*
 * Turns a lot into a finished SVG picture. drawLot chooses the window for a view and fills it from
 * drawThing, which sends cards to the card drawings and a case, and other things to their own
 * drawing or a certificate. Front, detail and label show the same drawing through different
 * windows.
 */
import type { Lot } from '../core/lot';
import { Random } from '../core/random';
import { CARD, cardBack, cardFront } from './card';
import { certificate } from './certificate';
import { drawObject } from './objects';
import { type Palette, paletteOf, text } from './palette';

/** The parts of the drawing that each picture of a lot shows, as x, y, width and height. */
const views: Record<string, string> = {
  front: '0 0 400 500',
  back: '0 0 400 500',
  detail: '110 130 180 225',
  label: '70 20 260 325',
};

export const hasView = (name: string) => name in views;

/** A lot's picture, always the same for the same lot, 400 points wide at size 1, on no ground. */
export function drawLot(lot: Lot, name: string, size: number): string {
  // Size changes only the outer measures. The windows all keep the ratio 4 to 5, so nothing is
  // distorted: detail, 180 wide, is magnified about 2.2 times.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${400 * size}" height="${500 * size}" viewBox="${views[name]}">${drawThing(lot, name)}</svg>`;
}

export function drawThing(lot: Lot, name = 'front'): string {
  // A new generator for each call, seeded by the lot's id, makes the picture repeatable.
  const random = new Random(`picture of ${lot.lot_id}`);
  // Lots of one team share their colours; the id serves only when no name is known.
  const palette = paletteOf(lot.team ?? lot.player ?? lot.player_subject ?? lot.lot_id);
  const isBack = name === 'back';
  if (lot.item_type !== 'Single Cards') {
    return isBack ? certificate(lot, random, palette) : drawObject(lot, random, palette);
  }
  const card = isBack ? cardBack(lot, random, palette) : cardFront(lot, random, palette);
  return inSlab(lot, palette, card);
}

/** Graded cards are sold in their case, others as they are. */
function inSlab(lot: Lot, palette: Palette, card: string): string {
  if (!lot.grade) {
    return `<rect x="58" y="62" width="290" height="396" rx="12" opacity=".14"/><g transform="translate(56 56) scale(1.25)">${card}</g>`;
  }
  // The last word is the mark: 'GEM MT 10' gives 10.
  const grade = lot.grade.split(' ').at(-1) ?? '';
  // The card starts at 200 - 230 / 2 = 85, centred in the case.
  return `<rect x="66" y="22" width="276" height="464" rx="14" opacity=".16"/><rect x="62" y="16" width="276" height="464" rx="14" fill="#fafcff" stroke="#b4bcc9" stroke-width="3"/>
<path d="M78 32H322V104H78Z" fill="#fff" stroke="${palette.main}" stroke-width="4"/>${text(lot.set ?? lot.season ?? '', { x: 88, y: 54, size: 13, fill: '#1d222c', anchor: 'start', most: 160 })}${text(lot.player ?? lot.player_subject ?? '', { x: 88, y: 73, size: 13, fill: '#1d222c', anchor: 'start', most: 160 })}${text(lot.serial_number ?? '', { x: 88, y: 92, size: 11, fill: '#5a6270', anchor: 'start', family: 'monospace' })}
${text(lot.grading_company ?? '', { x: 288, y: 52, size: 11, fill: palette.main })}${text(grade, { x: 288, y: 90, size: 36, fill: '#1d222c' })}
<rect x="78" y="118" width="244" height="344" rx="10" fill="#e6eaf1"/><g transform="translate(${200 - CARD.width / 2} 128)">${card}</g><path d="M78 118H150L78 300Z" fill="#fff" opacity=".14"/>`;
}
