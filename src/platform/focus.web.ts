import type { View, ViewProps } from 'react-native';

const LINKS = '[role="link"]';

interface FocusWatcher {
  /** A key was pressed on something inside, by its name, such as "Escape". */
  onKey: (key: string) => void;
  /** The focus went from inside to something outside. */
  onLeave: () => void;
}

/** Props of a view that follow the keyboard through what is in it. */
export function watchFocus({ onKey, onLeave }: FocusWatcher): ViewProps {
  const props = {
    // Buttons and fields keep the keys that they handle from going further up.
    onKeyDownCapture: (event: KeyboardEvent) => {
      // Otherwise the page would scroll as well.
      if (event.key === 'ArrowDown' || event.key === 'ArrowUp') event.preventDefault();
      onKey(event.key);
    },
    onBlur: ({ currentTarget, relatedTarget }: FocusEvent) => {
      // The focus can also go nowhere, as when the user looks into another window.
      const isOutside = relatedTarget instanceof Node;
      if (isOutside && !(currentTarget as Node).contains(relatedTarget)) onLeave();
    },
  };
  return props as unknown as ViewProps;
}

/** Moves the focus to the next or previous link within a view. */
export function focusNeighbour(container: View | null, step: 1 | -1): void {
  const links = [...(container as unknown as HTMLElement).querySelectorAll<HTMLElement>(LINKS)];
  links[links.indexOf(document.activeElement as HTMLElement) + step]?.focus();
}

/** After the control that had the focus is gone, the keyboard would start again at the page's top. */
export function focusOn(view: View | null): void {
  (view as unknown as HTMLElement | null)?.focus();
}

/** Moves the focus to the first control that comes after a view. */
export function focusBehind(view: View | null): void {
  const place = view as unknown as HTMLElement | null;
  if (!place) return;
  const controls = document.querySelectorAll<HTMLElement>('a[href], button, input, [tabindex="0"]');
  [...controls]
    .find(
      (control) =>
        control.offsetParent &&
        !place.contains(control) &&
        place.compareDocumentPosition(control) & Node.DOCUMENT_POSITION_FOLLOWING,
    )
    ?.focus();
}
