/*
 * Maps icon names to drawings, each a list of layers made with the shared shape helpers on a grid
 * 24 units wide. The social networks are mostly stroked outlines, while the card issuers begin
 * with one solid card and then cut their letters or marks into it, so the card has to come first
 * in the list.
 */
import { box, circle, cut, type Drawing, dot, solid, stroke } from './shapes';

/**
 * Runs from 2 to 22 across and from 5 to 19 down, which centres it on 12, 12; the marks below are
 * placed by hand to fit inside.
 */
const card = box(2, 5, 20, 14, 2);
/**
 * Line width for cuts that spell a name, thin enough for four letters side by side on the card.
 */
const letters = 1.15;

/** Social networks and card issuers, redrawn in the manner of the other icons. */
export const brandIcons: Record<string, Drawing> = {
  'x-twitter': [stroke('M4 4h4.400L20 20h-4.400zM19.5 4l-6.3 6.900M10.5 13.7 4.7 20')],
  instagram: [stroke(box(3.5, 3.5, 17, 17, 5)), stroke(`${circle(12, 12, 3.8)}${dot(16.8, 7.2)}`)],
  'youtube-play': [stroke(box(2.5, 5, 19, 14, 4)), solid('M10.5 9.800v4.400l3.8-2.200z', 1)],
  facebook: [
    stroke(circle(12, 12, 9)),
    stroke('M15.3 8h-.9a2.1 2.1 0 0 0-2.1 2.100V20.500M9.5 13.200h5'),
  ],
  tiktok: [stroke('M13 3.500v12.200a4.1 4.1 0 1 1-4.1-4.100M13 3.500c.3 3.1 2.6 5.4 5.8 5.6')],
  'cc-visa': [
    solid(card),
    cut(
      'M4.5 9.500l1.7 5 1.7-5M10 9.500v5M15 10c-.4-.4-.9-.5-1.4-.5-.8 0-1.4.5-1.4 1.2 0 1.7 2.9.9 2.9 2.6 0 .7-.6 1.2-1.5 1.2-.6 0-1.1-.2-1.5-.6M16.8 14.500l1.6-5 1.6 5M17.3 13.100h2.2',
      letters,
    ),
  ],
  'cc-amex': [
    solid(card),
    cut(
      'M3.6 14.500l1.6-5 1.6 5M4.2 13h2M8.4 14.500v-5l1.7 2.8 1.7-2.800v5M16 9.500h-2.500v5H16M13.5 12h2M17.5 9.500l2.9 5M20.4 9.500l-2.9 5',
      letters,
    ),
  ],
  'cc-discover': [solid(card), cut('M5 12h5', 1.6), cut(circle(15.5, 12, 1.7), 3)],
  'cc-diners-club': [solid(card), cut(circle(12, 12, 4), 1.4), cut('M10.8 10v4M13.2 10v4', 1.2)],
  'cc-jcb': [
    solid(card),
    cut(
      'M7.5 9.500v3.800a1.3 1.3 0 0 1-2.5.4M13.5 10.200a2.2 2.2 0 1 0 0 3.600M16 9.500v5M16 9.500h1.800a1.2 1.2 0 0 1 0 2.400H16M16 11.900h2.100a1.3 1.3 0 0 1 0 2.600H16',
      letters,
    ),
  ],
};
