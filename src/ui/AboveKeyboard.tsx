import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react';
import { Keyboard, type StyleProp, View, type ViewStyle } from 'react-native';

interface AboveKeyboardProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * Ends its content where the keyboard begins: the app draws edge to edge, and nothing moves out of
 * the keyboard's way by itself. React Native's own view for this takes itself to begin at the top of
 * the window, and keeps some of the room once the keyboard has gone.
 */
export function AboveKeyboard({ style, children }: AboveKeyboardProps) {
  const view = useRef<View>(null);
  const keyboardTop = useRef(Infinity);
  const [covered, setCovered] = useState(0);

  const measure = useCallback(() => {
    if (keyboardTop.current === Infinity) return;
    view.current?.measureInWindow((_x, y, _width, height) =>
      setCovered(Math.max(0, y + height - keyboardTop.current)),
    );
  }, []);

  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => {
        keyboardTop.current = endCoordinates.screenY;
        measure();
      }),
      Keyboard.addListener('keyboardDidHide', () => {
        keyboardTop.current = Infinity;
        setCovered(0);
      }),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [measure]);

  return (
    <View ref={view} onLayout={measure} style={[style, covered > 0 && { paddingBottom: covered }]}>
      {children}
    </View>
  );
}
