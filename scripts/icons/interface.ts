/*
 * Maps icon names to drawings for arrows, marks and states. The first constants are bare paths,
 * which the entries stroke, fill or cut as each variant needs: Clock strokes the disc and hands,
 * while Clock-1 fills the disc and cuts the hands out. The later ones are finished lists of
 * layers, and several names can point to the same list, so an edit to one changes the icon under
 * all its names.
 */
import { box, circle, cut, type Drawing, dot, solid, star, stroke } from './shapes';

/**
 * Runs from 7.8, 12.4 through 10.7, 15.3 to 16.3, 9.3, which keeps it inside the disc and the
 * seal. The larger checkmark below stands alone.
 */
const check = 'M7.8 12.4l2.9 2.9 5.6-6';
const cross = 'M9 9l6 6M15 9l-6 6';
const disc = circle(12, 12, 9);
const hands = 'M12 7v5.2l3.2 2';
/**
 * Mirrored around x = 12: each x on one side has its partner at 24 minus x, such as 10.6 and 13.4
 * at the tip. Keep the pairs when moving a point.
 */
const triangle =
  'M10.6 4.4 3 17.9A1.6 1.6 0 0 0 4.4 20.3H19.6A1.6 1.6 0 0 0 21 17.9L13.4 4.4A1.6 1.6 0 0 0 10.6 4.4z';
const seal = star(8, 9.4, 7.4);
/**
 * Centred at 12.6 instead of 12, because a five-pointed star with a tip up reaches 9.4 above its
 * centre but only about 7.6 below it.
 */
const watchStar = star(5, 9.4, 4.5, 12, 12.6);

/**
 * Goes from 15, 5 to the tip at 8, 12 and back to 15, 19; the right one is its mirror image, with
 * the tip at 16.
 */
const left = [stroke('M15 5l-7 7 7 7')];
/**
 * Four names share this list, the closed accordion among them.
 */
const right = [stroke('M9 5l7 7-7 7')];
const up = [stroke('M5 15.5l7-7 7 7')];
const down = [stroke('M5 8.5l7 7 7-7')];
/**
 * Reaches from 5.5 to 18.5, as nothing surrounds it; the small cross above has to fit in a disc.
 */
const dismiss = [stroke('M5.5 5.5l13 13M18.5 5.5l-13 13')];
const arrowRight = [stroke('M4 12h16M13 5l7 7-7 7')];
const checkmark = [stroke('M4 12.7l5.3 5.3L20 6.5')];
const lens = [stroke(circle(10.5, 10.5, 6.5)), stroke('M15.5 15.5 21 21')];
/**
 * Cells 6 wide at 4 and 14 leave a gap of 4 and fill the square from 4 to 20.
 */
const grid = [
  stroke(box(4, 4, 6, 6, 1)),
  stroke(box(14, 4, 6, 6, 1)),
  stroke(box(4, 14, 6, 6, 1)),
  stroke(box(14, 14, 6, 6, 1)),
];
/**
 * Dots and lines form one path, so they share one stroke; each dot sits at the height of its line:
 * 6, 12 or 18.
 */
const list = [stroke(`M9 6h11M9 12h11M9 18h11${dot(4.5, 6)}${dot(4.5, 12)}${dot(4.5, 18)}`)];
/**
 * Also spread into eye-slash, where a cut of width 5 comes next and the slash last, so that the
 * slash stands in the gap.
 */
const eye = [
  stroke('M2.5 12C4.6 8 8 5.7 12 5.7s7.4 2.3 9.5 6.3c-2.1 4-5.5 6.3-9.5 6.3S4.6 16 2.5 12z'),
  stroke(circle(12, 12, 2.8)),
];

/** Directions, marks and states. */
export const interfaceIcons: Record<string, Drawing> = {
  'angle-left': left,
  'angle-right': right,
  'fluent-icon-chevron16left-regular': left,
  'fluent-icon-chevron24right-regular': right,
  'checkout-chevron-right': right,
  'accordion-closed': right,
  'checkout-chevron-down': down,
  'chevron-down': down,
  'chevron-up': up,
  arrow_back: [stroke('M20 12H4M11 5l-7 7 7 7')],
  arrow_forward: arrowRight,
  'fluent-icon-arrow-forward16filled': arrowRight,
  'fluent-icon-arrow-download16filled': [stroke('M12 3.5v12M6 10l6 6 6-6M4.5 20.5h15')],
  'fluent-icon-open16filled': [
    stroke(
      'M14 4h6v6M20 4l-9 9M18.5 14.5V18a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2V7.500a2 2 0 0 1 2-2h3.5',
    ),
  ],
  'fluent-icon-dismiss16regular': dismiss,
  Dismiss: dismiss,
  close: dismiss,
  search: lens,
  filter: [stroke('M3.5 5h17l-6.5 7.800v5l-4 2v-7z')],
  'view-list': list,
  'view-grid': grid,
  'shop-list': list,
  'shop-grid': grid,
  'shop-filter': [
    stroke('M3.5 7h8M18.5 7h2M3.5 17h2M12.5 17h8'),
    stroke(circle(15, 7, 2.75)),
    stroke(circle(9, 17, 2.75)),
  ],
  Checkmark: checkmark,
  'Checkmark-1': checkmark,
  'Checkmark-Circle': [stroke(disc), stroke(check)],
  'Checkmark-Circle-1': [solid(disc), cut(check)],
  'check-circle': [solid(disc), cut(check)],
  'Checkmark-Starburst': [solid(seal), cut(check)],
  'Checkmark-Starburst-1': [stroke(seal), stroke(check)],
  Circle: [stroke(disc)],
  'Circle-1': [solid(disc)],
  Clock: [stroke(disc), stroke(hands)],
  'Clock-1': [solid(disc), cut(hands)],
  'Dismiss-Circle': [stroke(disc), stroke(cross)],
  'Dismiss-Circle-1': [solid(disc), cut(cross)],
  'close-circle': [solid(disc), cut(cross)],
  Alert: [stroke(triangle), stroke(`M12 9.500v3.5${dot(12, 16.5)}`)],
  'Alert-1': [solid(triangle), cut(`M12 9.500v3.5${dot(12, 16.5)}`)],
  'Error-Circle-1': [solid(disc), cut(`M12 7.500v5${dot(12, 16.3)}`)],
  'question-circle-o': [
    stroke(disc),
    stroke(`M9.3 9.600a2.7 2.7 0 1 1 4.1 2.300c-.9.6-1.4 1-1.4 1.9${dot(12, 16.9)}`),
  ],
  eye,
  'eye-slash': [...eye, cut('M4 3.5 21.5 21', 5), stroke('M4 4l16 16')],
  'fluent-icon-star16filled': [solid(watchStar)],
  'fluent-icon-star16regular': [stroke(watchStar)],
  'Edit-1': [
    stroke('M4 20l.9-4.600L15.8 4.500a2.1 2.1 0 0 1 3 0l.7.7a2.1 2.1 0 0 1 0 3L8.6 19.100z'),
    stroke('M13.3 7l3.7 3.7'),
  ],
  delete_outline: [
    stroke('M4 6.500h16M9 6.500V4.500a1 1 0 0 1 1-1h4a1 1 0 0 1 1 1v2'),
    stroke(
      'M6 6.500l.8 12.600a1.5 1.5 0 0 0 1.5 1.400h7.400a1.5 1.5 0 0 0 1.5-1.400L18 6.500M10 11v5M14 11v5',
    ),
  ],
  'share-outline': [
    stroke(circle(17.8, 5.5, 2.5)),
    stroke(circle(6.2, 12, 2.5)),
    stroke(circle(17.8, 18.5, 2.5)),
    stroke('M8.4 10.800l7.2-4.100M8.4 13.200l7.2 4.1'),
  ],
};
