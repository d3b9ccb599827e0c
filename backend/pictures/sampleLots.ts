import type { Lot } from '../core/lot';
import { drawThing } from './lotPicture';
import { withOwnIds } from './ownIds';

interface Fan {
  width: number;
  height: number;
  /** A thing is drawn on a ground of 400 by 500. */
  scale: number;
  top: number;
  /** All things are turned about one point below, as cards are held in a hand. */
  turnBelow: number;
  degreesApart: number;
}

const wide: Fan = {
  width: 1600,
  height: 400,
  scale: 0.64,
  top: 22,
  turnBelow: 1500,
  degreesApart: 5.2,
};
const small: Fan = {
  width: 696,
  height: 370,
  scale: 0.62,
  top: 16,
  turnBelow: 900,
  degreesApart: 7,
};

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
  return fanOut(lots, kinds, wide, `<path d="M0 0H${wide.width}V${wide.height}H0Z"/>`);
}

/** Graded cards, fanned out on no ground. */
export function drawCards(lots: readonly Lot[]): string {
  return fanOut(lots, [isSportSlab, isCreatureSlab, isSportSlab, isSportSlab, isSportSlab], small);
}

/** Takes the first lot of each kind. Those in the middle lie on top. */
function fanOut(lots: readonly Lot[], wanted: Kind[], fan: Fan, ground = ''): string {
  const { width, height, scale, top, turnBelow, degreesApart } = fan;
  const left = [...lots];
  const middle = (wanted.length - 1) / 2;
  const things = wanted.flatMap((fits, place) => {
    const index = left.findIndex(fits);
    const [lot] = index < 0 ? [] : left.splice(index, 1);
    return lot ? [{ lot, offset: place - middle }] : [];
  });
  things.sort((one, other) => Math.abs(other.offset) - Math.abs(one.offset));
  const drawn = things.map(({ lot, offset }) => {
    const turn = `rotate(${offset * degreesApart} ${width / 2} ${turnBelow})`;
    const put = `translate(${width / 2 - 200 * scale} ${top}) scale(${scale})`;
    return `<g transform="${turn} ${put}">${withOwnIds(drawThing(lot), `lot${lot.lot_id}-`)}</g>`;
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${ground}${drawn.join('')}</svg>`;
}
