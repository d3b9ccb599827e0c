/** The sign: a cut stone whose lower half is the letter V. Drawn in a square of 96 units. */
export const brandSign = 'M28 10H68L86 29H10Z' + 'M8 35H33L48 68V91Z' + 'M88 35H63L48 68V91Z';

/** The name in capitals 44 units high, as lines to be stroked 7 units wide without points. */
export const brandWord =
  'M3 1 20 41 37 1' +
  'M74 3H51V41H74M51 22H71' +
  'M90 -.5V41H112' +
  'M127 44.5V3L145 30 163 3V44.5' +
  'M199 3A19 19 0 1 0 199 41A19 19 0 1 0 199 3Z' +
  'M235 44.5V3H249A11 11 0 0 1 249 25H235M247 25 260 44.5';
