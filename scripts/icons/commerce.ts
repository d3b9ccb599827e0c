/*
 * Maps icon names to layered drawings for navigation, payment and delivery. Shapes that several
 * layers or icons need are named first as path strings, so that an outline icon can stroke the
 * same path that its filled twin makes solid. In the filled ones, details such as the door or the
 * bag's handle become cuts, which follow the solid shape they mark.
 */
import { box, circle, cut, type Drawing, dot, solid, stroke } from './shapes';

/**
 * Spans 2.2 to 21.8 across. The stripe of credit-card starts at 2.2 and is 19.6 long to meet both
 * edges, so change them together.
 */
const card = box(2.2, 4.8, 19.6, 14.4, 2.2);
const house = 'M4 10.6 12 4l8 6.600V19a1.2 1.2 0 0 1-1.2 1.200H5.200A1.2 1.2 0 0 1 4 19z';
/**
 * Left open at the bottom: it starts and ends at 20.2, where the house's own floor line (19 plus
 * the corner's 1.2) closes it.
 */
const door = 'M9.5 20.200v-5.700h5v5.7';
const bag = 'M5.3 8h13.400l1.1 11a1.2 1.2 0 0 1-1.2 1.300H5.400A1.2 1.2 0 0 1 4.2 19z';
const head = circle(12, 7.6, 3.9);
/**
 * Closed with z, so the same path works both as an outline and as a filled shape.
 */
const shoulders = 'M4.5 19.300c0-3 3.2-5 7.5-5s7.5 2 7.5 5a1 1 0 0 1-1 1h-13a1 1 0 0 1-1-1z';
const lens = circle(10.5, 10.5, 6.5);
/**
 * The lens reaches about 15.1 on the diagonal (10.5 + 6.5 × 0.707), so a handle from 15.5 meets
 * its rim once both have their line width.
 */
const handle = 'M15.5 15.5 21 21';

/** Places of the app, payment and delivery. */
export const commerceIcons: Record<string, Drawing> = {
  'home-outline': [stroke(house), stroke(door)],
  'home-fill': [solid(house), cut('M12 21.500v-5.5', 3.6)],
  'buy-outline': [stroke(bag), stroke('M8.5 11V7a3.5 3.5 0 0 1 7 0v4')],
  'buy-fill': [
    solid(bag),
    stroke('M8.5 8V7a3.5 3.5 0 0 1 7 0v1'),
    cut('M8.5 11.500a3.5 3.5 0 0 0 7 0'),
  ],
  'search-outline': [stroke(lens), stroke(handle)],
  'search-fill': [solid(lens), cut('M7.3 10.500a3.2 3.2 0 0 1 3.2-3.2', 1.6), stroke(handle, 2.6)],
  'account-outline': [stroke(head), stroke(shoulders)],
  'account-fill': [solid(head), solid(shoulders)],
  calendar: [
    stroke(box(3.5, 5, 17, 15.5, 2.2)),
    stroke(
      `M3.5 10h17M8 3v3.500M16 3v3.5${dot(8, 14)}${dot(12, 14)}${dot(16, 14)}${dot(8, 17)}${dot(12, 17)}`,
      2,
    ),
  ],
  'credit-card': [stroke(card), stroke('M2.2 9.800h19.600M6 15h3.5')],
  'drop-off-pick-up': [
    stroke('M3 20.500V9.200L12 4l9 5.200v11.3'),
    stroke('M7.5 20.500v-8h9v8zM7.5 16.500h9'),
  ],
  'shipping-address': [
    stroke('M12 21.500c-4.6-4.2-7-7.9-7-11.300a7 7 0 0 1 14 0c0 3.4-2.4 7.1-7 11.300z'),
    stroke(circle(12, 10, 2.4)),
  ],
  'ach-debit': [stroke('M3.5 9.3 12 4l8.5 5.300zM6 9.500v8M12 9.500v8M18 9.500v8M3.5 20.500h17')],
  'ach-wire-transfer': [stroke('M4 8h16M16 4l4 4-4 4M20 16H4M8 12l-4 4 4 4')],
  crypto: [
    stroke(circle(12, 12, 9)),
    stroke('M9.8 8v8M9.8 8h3a2 2 0 0 1 0 4h-3M9.8 12h3.500a2 2 0 0 1 0 4h-3.5', 1.7),
  ],
  'fluent-icon-money16regular': [
    stroke(box(2.5, 5.8, 19, 12.4, 2)),
    stroke(`${circle(12, 12, 2.4)}${dot(6.4, 12)}${dot(17.6, 12)}`),
  ],
};
