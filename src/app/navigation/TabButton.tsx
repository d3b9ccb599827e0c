import type { BottomTabBarButtonProps } from '@react-navigation/bottom-tabs';
import { PlatformPressable } from '@react-navigation/elements';
import { useOwnPress } from '../../ui/orv/useOwnPress';

/** A button of the tab bar. A modal may have closed above it between two quick taps. */
export function TabButton({ onPress, ...rest }: BottomTabBarButtonProps) {
  return <PlatformPressable {...rest} onPress={useOwnPress(onPress) as typeof onPress} />;
}
