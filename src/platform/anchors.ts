import type { GestureResponderEvent } from 'react-native';

type Press = (event: GestureResponderEvent) => void;

/** Props of a pressable that leads to an address, or to none. The phone only presses it. */
export function anchorProps(_href: string | undefined, onPress?: Press): { onPress?: Press } {
  return { onPress };
}
