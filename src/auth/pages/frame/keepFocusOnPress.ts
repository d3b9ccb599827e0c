const PRESSABLE = 'button, a, [role="button"], [role="link"], [role="switch"], [role="checkbox"]';

interface MouseDown {
  target: unknown;
  preventDefault: () => void;
}

/**
 * On a phone a press leaves the focus in the field where it was. In a browser it would take it
 * away, the field would complain or stop complaining, and everything below would move from under
 * the pointer before the press is complete.
 */
export const keepFocusOnPress = {
  onMouseDown: (event: MouseDown) => {
    const { target } = event;
    if (target instanceof Element && target.closest(PRESSABLE)) event.preventDefault();
  },
};
