import type { GestureResponderEvent } from 'react-native';

type Press = (event: GestureResponderEvent) => void;

/** With these keys a browser opens a link in a tab or a window of its own. */
function isForBrowser(event: GestureResponderEvent): boolean {
  const { ctrlKey, metaKey, shiftKey } = event as unknown as MouseEvent;
  return ctrlKey || metaKey || shiftKey;
}

/**
 * Props of a pressable that leads to an address, or to none. The browser knows the address, to show,
 * copy or open it elsewhere; a plain press is the app's, as the browser would load the app anew.
 */
export function anchorProps(
  href: string | undefined,
  onPress?: Press,
): { href?: string; onPress?: Press } {
  if (!href) return { onPress };
  return {
    href,
    onPress(event) {
      if (isForBrowser(event)) return;
      event.preventDefault();
      onPress?.(event);
    },
  };
}
