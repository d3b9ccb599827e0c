/*
 * Registers itself as a toast host, follows the shared store in `showToast`, and draws the toast
 * the store assigns to this host. `current` is what the store wants shown, while `drawn` is what
 * is on screen and outlives it during the fade. One animated value drives both opacity and
 * position.
 */
import { type ComponentType, useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { AccessibilityInfo, Animated, StyleSheet } from 'react-native';
import { useNativeDriver } from '../../../platform/animation';
import { fixedHeights, fixedZIndexes } from '../../theme/tokens';
import { ErrorToast } from './ErrorToast';
import { InfoToast } from './InfoToast';
import { SuccessToast } from './SuccessToast';
import {
  addToastHost,
  getSpokenText,
  getToastFor,
  hideToast,
  subscribeToToasts,
  type ToastKind,
  type ToastRequest,
} from './showToast';
import type { ToastCardProps } from './ToastCard';

/**
 * The mapped type makes the compiler demand a renderer for each new kind.
 */
const renderers: { [kind in ToastKind]: ComponentType<ToastCardProps> } = {
  success: SuccessToast,
  error: ErrorToast,
  info: InfoToast,
};

/**
 * How far below its place a toast starts: a presence of 0 shifts it by 24, 0.5 by 12, and 1 not at
 * all.
 */
const SLIDE = 24;

const ABOVE_TAB_BAR = fixedHeights.appBottomTabBarAndroid + 24;

/** The place where toasts appear. Modals bring one of their own, so that toasts show above them. */
export function Toast({ bottom = ABOVE_TAB_BAR }: { bottom?: number }) {
  // Made once per mounted place, so the store can tell hosts apart and the effect registers only
  // once for it.
  const [host] = useState(() => Symbol('toast host'));
  useEffect(() => addToastHost(host), [host]);
  // `getToastFor` has to return the same object until the toast changes, or React would render
  // again without end.
  const current = useSyncExternalStore(subscribeToToasts, () => getToastFor(host));

  // Stays until it has faded out.
  const [drawn, setDrawn] = useState<ToastRequest | null>(null);
  const presence = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    if (current) {
      setDrawn(current);
      AccessibilityInfo.announceForAccessibility(getSpokenText(current));
    }
    const animation = Animated.timing(presence, {
      toValue: current ? 1 : 0,
      duration: current ? 220 : 150,
      useNativeDriver,
    });
    animation.start(({ finished }) => {
      // A toast that arrives during the fade stops the animation, so `finished` is false and the
      // new toast isn't cleared.
      if (finished && !current) setDrawn(null);
    });
    // Runs before the next animation starts, so that two never drive `presence` at once.
    return () => animation.stop();
  }, [current, presence]);

  if (!drawn) return null;
  const Renderer = renderers[drawn.type];
  return (
    <Animated.View
      aria-live={drawn.type === 'error' ? 'assertive' : 'polite'}
      style={[
        styles.host,
        {
          bottom,
          opacity: presence,
          transform: [
            { translateY: presence.interpolate({ inputRange: [0, 1], outputRange: [SLIDE, 0] }) },
          ],
        },
      ]}
    >
      <Renderer text1={drawn.text1} text2={drawn.text2} hide={hideToast} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  host: {
    position: 'absolute',
    left: 0,
    right: 0,
    alignItems: 'center',
    zIndex: fixedZIndexes.popout,
    pointerEvents: 'box-none',
  },
});
