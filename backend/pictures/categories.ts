/*
 * Turns a file name such as pokemon-cards.png into a picture of one fitting graded lot.
 */
import type { Lot } from '../core/lot';
import { Random } from '../core/random';
import { drawThing } from './lotPicture';

const FILE = /^(?<subject>\w+)-(?<kind>cards|comics)\.png$/;

/** One graded thing of a category, filling the narrow picture; nothing for an unknown category. */
export function drawCategory(file: string, lots: readonly Lot[]): string | undefined {
  // A name that doesn't match leaves both undefined, so no lot fits below.
  const { subject, kind } = FILE.exec(file)?.groups ?? {};
  const itemType = kind === 'comics' ? 'Comics' : 'Single Cards';
  const found = lots.filter(
    (one) => one.item_type === itemType && one.grade && one.sub_category.toLowerCase() === subject,
  );
  if (found.length === 0) return undefined;
  // Seeding with the file name repeats the choice while the lots stay the same.
  const lot = new Random(`picture of ${file}`).pick(found);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="280" height="468" viewBox="60 14 280 468">${drawThing(lot)}</svg>`;
}
