/*
 * Works out the marker of a list item from its position, the kind of its list and the list's
 * depth.
 */
import { type AuxContentType, AuxContentTypeEnum } from './policy';

/**
 * Runs from the largest value down, with pairs such as 'iv' between the single letters, so one
 * pass in this order is enough.
 */
const numerals: [number, string][] = [
  [1000, 'm'],
  [900, 'cm'],
  [500, 'd'],
  [400, 'cd'],
  [100, 'c'],
  [90, 'xc'],
  [50, 'l'],
  [40, 'xl'],
  [10, 'x'],
  [9, 'ix'],
  [5, 'v'],
  [4, 'iv'],
  [1, 'i'],
];

function toRoman(number: number): string {
  let rest = number;
  let text = '';
  for (const [value, symbol] of numerals) {
    // For 14 this adds 'x' and leaves 4, then adds 'iv' and leaves 0.
    text += symbol.repeat(Math.floor(rest / value));
    rest %= value;
  }
  return text;
}

/** What stands before a list item. The position counts from 0, the depth of a page's lists from 1. */
export function getListMarker(
  position: number,
  type: AuxContentType,
  depth: number,
  parentNumber: number,
): string {
  const number = position + 1;
  if (type === AuxContentTypeEnum.UNORDERED_LIST) return depth % 2 === 1 ? '◦' : '•';
  if (type === AuxContentTypeEnum.SUBSECTION_LIST) return `${parentNumber}.${number}`;
  if (depth === 1) return `${String.fromCharCode(97 + position)}.`;
  return depth === 2 ? `${toRoman(number)}.` : `${number}.`;
}
