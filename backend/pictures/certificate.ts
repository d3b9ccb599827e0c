/*
 * Draws a lot's certificate as layers of SVG, from the shadow and paper up to seal, signature and
 * number. Only the signature uses the random generator; the rest follows from the lot and its
 * palette.
 */
import type { Lot } from '../core/lot';
import type { Random } from '../core/random';
import { signature } from './figures';
import { type Palette, text } from './palette';

/** The paper that comes with a thing: its second picture, on a ground of 400 by 500. */
export function certificate(lot: Lot, random: Random, palette: Palette): string {
  const name = lot.player ?? lot.player_subject ?? '';
  // Shared by the captions and spread first, so later keys win: the seal's letter replaces both x
  // and fill.
  const ink = { x: 200, fill: '#2b2f38', family: 'serif' } as const;
  // The first rectangle is the paper's shadow, offset by 4 and 6 units, and must come before the
  // paper.
  return `<rect x="64" y="54" width="280" height="400" opacity=".14"/><path d="M60 48H340V448H60Z" fill="#fffdf6"/><path d="M72 60H328V436H72Z" fill="none" stroke="${palette.main}" stroke-width="3"/><path d="M78 66H322V430H78Z" fill="none" stroke="${palette.accent}"/>
${text('CERTIFICATE', { ...ink, y: 112, size: 26 })}${text('OF AUTHENTICITY', { ...ink, y: 134, size: 13 })}
<path d="M150 150H250" stroke="${palette.accent}" stroke-width="2"/>${text(name, { ...ink, y: 186, size: 20, most: 220 })}${text(lot.item_type, { ...ink, y: 208, size: 13, most: 220 })}
<path d="M104 236H296M104 252H296M104 268H296M104 284H220" stroke="#2b2f38" stroke-width="3" opacity=".18"/>
<circle cx="132" cy="364" r="32" fill="${palette.accent}"/><circle cx="132" cy="364" r="25" fill="none" stroke="${palette.deep}" stroke-dasharray="3 3"/>${text('V', { ...ink, x: 132, y: 375, size: 30, fill: palette.deep })}
<g transform="translate(190 370)">${signature(random, 110)}</g><path d="M186 392H306" stroke="#2b2f38"/>${text(`No. ${lot.lot_id}`, { ...ink, x: 246, y: 410, size: 11 })}`;
}
