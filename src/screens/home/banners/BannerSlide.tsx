/*
 * Lays a picture over the whole of its parent and moves its opacity to 1 while it is shown, or to
 * 0 when it isn't.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useNativeDriver } from '../../../platform/animation';
import { OrvImage } from '../../../ui/orv/OrvImage';

const FADE_TIME = 1000;

/** A banner's picture, which fades in over the one before and out under the next. */
export function BannerSlide({ src, isShown }: { src: string; isShown: boolean }) {
  // Starts at 0, so a slide that is mounted as shown fades in too.
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const fading = Animated.timing(opacity, {
      toValue: isShown ? 1 : 0,
      duration: FADE_TIME,
      useNativeDriver,
    });
    fading.start();
    // Without this the old fade would still run when `isShown` changes in the middle of it.
    return () => fading.stop();
  }, [opacity, isShown]);
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>
      <OrvImage src={src} isBackdrop style={StyleSheet.absoluteFill} />
    </Animated.View>
  );
}
