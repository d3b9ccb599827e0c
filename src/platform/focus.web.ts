import type { View, ViewProps } from 'react-native';

interface FocusWatcher {
  /** A key was pressed on something inside, by its name, such as "Escape". */
  onKey: (key: string) => void;
  /** The focus went from inside to something outside. */
  onLeave: () => void;
}

/** Props of a view that follow the keyboard through what is in it. */
export function watchFocus({ onKey, onLeave }: FocusWatcher): ViewProps {
  const props = {
    onKeyDown: (event: KeyboardEvent) => onKey(event.key),
    onBlur: ({ currentTarget, relatedTarget }: FocusEvent) => {
      // The focus can also go nowhere, as when the user looks into another window.
      const isOutside = relatedTarget instanceof Node;
      if (isOutside && !(currentTarget as Node).contains(relatedTarget)) onLeave();
    },
  };
  return props as unknown as ViewProps;
}

const FOCUSABLE = 'input, [role="link"], [role="tab"]';

/** Moves the focus to the next or previous field, tab or link within a view. */
export function focusNeighbour(container: View | null, step: 1 | -1): void {
  const stops = [...(container as unknown as HTMLElement).querySelectorAll<HTMLElement>(FOCUSABLE)];
  stops[stops.indexOf(document.activeElement as HTMLElement) + step]?.focus();
}
