import type { BlurEvent, Role, Text, TextInput, View, ViewProps } from 'react-native';
import type { FocusWatcher } from './focus';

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
      if (isOutside && !(currentTarget as Node).contains(relatedTarget)) onLeave?.();
    },
  };
  return props as unknown as ViewProps;
}

/** Whether a field has lost the focus to something else in a view. */
export function staysWithin(view: View | null, blur: BlurEvent): boolean {
  const { relatedTarget } = blur as unknown as FocusEvent;
  return (view as unknown as HTMLElement | null)?.contains(relatedTarget as Node | null) ?? false;
}

/** Moves the focus by some places among the controls of one role within a view. */
export function focusNeighbour(container: View | null, step: number, role: Role = 'link'): void {
  const place = container as unknown as HTMLElement | null;
  const controls = [...(place?.querySelectorAll<HTMLElement>(`[role="${role}"]`) ?? [])];
  controls[controls.indexOf(document.activeElement as HTMLElement) + step]?.focus();
}

/** Props of a pressable that isn't a button or a link, which the space bar wouldn't press. */
export const pressedBySpace: object = {
  onKeyDownCapture: (event: KeyboardEvent) => {
    if (event.key !== ' ' || event.target !== event.currentTarget) return;
    // Otherwise the page would scroll as well.
    event.preventDefault();
    if (!event.repeat) (event.currentTarget as HTMLElement).click();
  },
};

/** What last had the focus. A button that is switched off during its own press loses it. */
let lastFocused: HTMLElement | undefined;
document.addEventListener('focusin', ({ target }) => {
  if (!(target instanceof HTMLElement)) return;
  lastFocused = target;
  // A modal that returns the focus to a button without a tabIndex gives it -1: the keyboard would
  // pass it by.
  if (target.matches('button:not([tabindex])')) target.tabIndex = 0;
});

/**
 * Gives how to return the focus to where it is now, unless it has found another place by then. Where
 * the control has gone or is off, the keyboard goes on from what was around it.
 */
export function rememberFocus(): () => void {
  const place = lastFocused;
  const around: HTMLElement[] = [];
  for (let next = place?.parentElement; next; next = next.parentElement) around.push(next);
  return () => {
    if (document.activeElement === document.body) place?.focus();
    if (document.activeElement !== document.body) return;
    continueFrom(around.find(({ isConnected }) => isConnected) as unknown as View);
  };
}

export function focusField(field: TextInput | null): void {
  field?.focus();
}

/** After the control that had the focus is gone, the keyboard would start again at the page's top. */
export function focusOn(view: View | null): void {
  (view as unknown as HTMLElement | null)?.focus();
}

/**
 * Moves the focus to the title of a page that has just replaced another, unless a field of the page
 * took it. A screen reader would otherwise say nothing, and the keyboard start anywhere.
 */
export function focusOnNewPage(title: Text | null): void {
  const place = title as unknown as HTMLElement | null;
  if (!place || place.closest('[role="main"], main')?.contains(document.activeElement)) return;
  continueFrom(title);
}

/**
 * Moves the focus to the title of a window whose step has changed, if the control that had it went
 * with the last step, or is off in this one.
 */
export function focusOnNewStep(title: Text | null): void {
  const { activeElement } = document;
  const isLost = activeElement === document.body || activeElement?.matches(':disabled');
  if (isLost) continueFrom(title);
}

/** Lets the keyboard go on from a place that holds no control itself, such as a heading. */
export function continueFrom(view: View | Text | null): void {
  const place = view as unknown as HTMLElement | null;
  if (!place) return;
  place.tabIndex = -1;
  place.style.outline = 'none';
  place.focus({ preventScroll: true });
}

/** Moves the focus to the first control after a view: of the main part, where a page marks one. */
export function focusBehind(view: View | null): void {
  const place = view as unknown as HTMLElement | null;
  if (!place) return;
  const controls = document.querySelectorAll<HTMLElement>(
    'a[href], button, input, iframe, [tabindex="0"]',
  );
  const behind = [...controls].filter(
    (control) =>
      // A covered page keeps its place in the layout.
      control.checkVisibility({ visibilityProperty: true }) &&
      !place.contains(control) &&
      place.compareDocumentPosition(control) & Node.DOCUMENT_POSITION_FOLLOWING,
  );
  (behind.find((control) => control.closest('[role="main"]')) ?? behind[0])?.focus();
}
