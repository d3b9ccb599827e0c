import type { Lot } from '../core/lot';
import { drawThing } from './lotPicture';
import { withOwnIds } from './ownIds';

const WIDTH = 1600;
const HEIGHT = 400;
/** A thing is drawn on a ground of 400 by 500. */
const SCALE = 0.64;
/** All things are turned about one point far below, as cards are held in a hand. */
const TURN_BELOW = 1500;
const DEGREES_APART = 5.2;

type Kind = (lot: Lot) => boolean;

const isSlab: Kind = (lot) => lot.item_type === 'Single Cards' && lot.grade === 'GEM MT 10';
const isSportSlab: Kind = (lot) => isSlab(lot) && lot.sport !== undefined;
const isCreatureSlab: Kind = (lot) => isSlab(lot) && lot.sub_category === 'Pokemon';
const isFirstIssue: Kind = (lot) => lot.tags.includes('First Issue');
const isCalled =
  (name: string): Kind =>
  (lot) =>
    lot.meta_title.endsWith(name);

/** From left to right. A phone shows the middle three, a wide window all. */
const kinds: Kind[] = [
  isCalled('Signed Ball'),
  isSportSlab,
  isFirstIssue,
  isCalled('Signed Jersey'),
  isFirstIssue,
  isSportSlab,
  isCalled('Signed Jersey'),
  isCreatureSlab,
  isCalled('Sealed Hobby Box'),
  isFirstIssue,
  isSportSlab,
];

/** Some of what the house sells, fanned out on black: the first that a newcomer sees of it. */
export function drawSampleLots(lots: readonly Lot[]): string {
  const left = [...lots];
  const middle = (kinds.length - 1) / 2;
  const things = kinds.flatMap((fits, place) => {
    const index = left.findIndex(fits);
    const [lot] = index < 0 ? [] : left.splice(index, 1);
    return lot ? [{ lot, offset: place - middle }] : [];
  });
  // Those in the middle lie on top.
  things.sort((one, other) => Math.abs(other.offset) - Math.abs(one.offset));
  const fan = things.map(({ lot, offset }) => {
    const turn = `rotate(${offset * DEGREES_APART} ${WIDTH / 2} ${TURN_BELOW})`;
    const put = `translate(${WIDTH / 2 - 200 * SCALE} 22) scale(${SCALE})`;
    return `<g transform="${turn} ${put}">${withOwnIds(drawThing(lot), `lot${lot.lot_id}-`)}</g>`;
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}" viewBox="0 0 ${WIDTH} ${HEIGHT}"><path d="M0 0H${WIDTH}V${HEIGHT}H0Z"/>${fan.join('')}</svg>`;
}
