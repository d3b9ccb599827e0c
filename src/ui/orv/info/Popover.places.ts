/*
 * Works out where a bubble and its arrow go, in window coordinates, from the measured anchor. Both
 * functions are pure and share GAP, so that the two shapes meet at the same edge. Popover places
 * the bubble only after a first layout, because the sum needs its size.
 */
import type { LayoutRectangle, ViewStyle } from 'react-native';

export type PopoverPosition = 'top' | 'bottom' | 'left' | 'right';

type Size = Pick<LayoutRectangle, 'width' | 'height'>;

const CARET = 10;
const GAP = 10;
const SCREEN_MARGIN = 8;

/**
 * The near margin wins: a bubble longer than the screen starts at 8 and runs over at the far end.
 * With start 150, length 300 and end 400, the result is min(150, 92) = 92.
 */
const keepWithin = (start: number, length: number, end: number) =>
  Math.max(SCREEN_MARGIN, Math.min(start, end - length - SCREEN_MARGIN));

/** Puts the bubble on its side of the anchor, centred, and moves it along until it fits. */
export function placeBubble(
  position: PopoverPosition,
  anchor: LayoutRectangle,
  bubble: Size,
  screen: Size,
): ViewStyle {
  const { x, y, width, height } = anchor;
  if (position === 'top' || position === 'bottom') {
    return {
      left: keepWithin(x + (width - bubble.width) / 2, bubble.width, screen.width),
      top: position === 'top' ? y - bubble.height - GAP : y + height + GAP,
    };
  }
  return {
    left: position === 'left' ? x - bubble.width - GAP : x + width + GAP,
    top: keepWithin(y + (height - bubble.height) / 2, bubble.height, screen.height),
  };
}

/** A square on its corner, half of it under the bubble's edge. */
export function placeCaret(position: PopoverPosition, anchor: LayoutRectangle): ViewStyle {
  const { x, y, width, height } = anchor;
  const [centreX, centreY] = [x + (width - CARET) / 2, y + (height - CARET) / 2];
  // For an anchor at y 100, "top" puts the square at 85, so its middle lies at 90, where the
  // bubble ends. It follows the anchor, not the bubble, and so still points right when the bubble
  // was moved along.
  const places = {
    top: { left: centreX, top: y - GAP - CARET / 2 },
    bottom: { left: centreX, top: y + height + GAP - CARET / 2 },
    left: { left: x - GAP - CARET / 2, top: centreY },
    right: { left: x + width + GAP - CARET / 2, top: centreY },
  };
  return { width: CARET, height: CARET, ...places[position] };
}
