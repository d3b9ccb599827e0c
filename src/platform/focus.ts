import {
  type BlurEvent,
  Keyboard,
  type Role,
  type Text,
  type TextInput,
  type View,
  type ViewProps,
} from 'react-native';

export interface FocusWatcher {
  /** A key was pressed on something inside, by its name, such as "Escape". */
  onKey: (key: string) => void;
  /** The focus went from inside to something outside. */
  onLeave?: () => void;
}

/** Props of a view that follow the keyboard through what is in it. The phone tells neither. */
export function watchFocus(_watcher: FocusWatcher): ViewProps {
  return {};
}

/** Whether a field has lost the focus to something else in a view. Here a press takes none. */
export function staysWithin(_view: View | null, _blur: BlurEvent): boolean {
  return false;
}

/** Android moves the focus with the arrow keys by itself. */
export function focusNeighbour(_container: View | null, _step: number, _role?: Role): void {}

/** Android presses whatever has the focus. */
export const pressedBySpace: object = {};

/** The phone returns it by itself. */
export function rememberFocus(): () => void {
  return () => undefined;
}

/**
 * Lets the user type into a field. One that still has the focus, after the back gesture has put the
 * keyboard away, wouldn't bring it back.
 */
export function focusField(field: TextInput | null): void {
  if (!Keyboard.isVisible()) field?.blur();
  field?.focus();
}

/** After the content around the focus has changed. A screen reader of the phone finds its way. */
export function focusOn(_view: View | null): void {}

/** The reader of the phone announces a new page by itself. */
export function focusOnNewPage(_title: Text | null): void {}

/** A new step of a window says so, too. */
export function focusOnNewStep(_title: Text | null): void {}

/** After the page has scrolled to a place. */
export function continueFrom(_view: View | null): void {}

export function focusBehind(_view: View | null): void {}
