import { useEffect, useRef, useState } from 'react';
import {
  type GestureResponderEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { OrvImage } from '../../../ui/orv/OrvImage';
import { useOwnPress } from '../../../ui/orv/useOwnPress';

interface PictureStripProps {
  pictures: (string | undefined)[];
  index: number;
  onIndexChange: (index: number) => void;
  onPress: () => void;
}

/** A finger that moves further doesn't tap. */
const TAP_RANGE = 10;

/** Pictures side by side, of which one is in sight. They are swiped, or moved by `index`. */
export function PictureStrip({ pictures, index, onIndexChange, onPress }: PictureStripProps) {
  // On a phone the strip is as wide as the window, which spares it a second drawing.
  const window = useWindowDimensions();
  const [width, setWidth] = useState(window.width);
  const press = useOwnPress(onPress);
  const pressedAt = useRef({ x: 0, y: 0 });
  const strip = useRef<ScrollView>(null);
  const reached = useRef(0);

  useEffect(() => {
    if (reached.current !== index) strip.current?.scrollTo({ x: index * width, animated: false });
    reached.current = index;
  }, [index, width]);

  const followSwipe = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const newIndex = Math.round(nativeEvent.contentOffset.x / width);
    if (newIndex === reached.current || !(newIndex in pictures)) return;
    reached.current = newIndex;
    onIndexChange(newIndex);
  };

  /** Where nothing is left to scroll, a browser ends a swipe like a tap. */
  const pressByTap = (event: GestureResponderEvent) => {
    const { pageX, pageY } = event.nativeEvent;
    const { x, y } = pressedAt.current;
    if (Math.hypot(pageX - x, pageY - y) < TAP_RANGE) press?.(event);
  };

  return (
    <ScrollView
      ref={strip}
      horizontal
      testID="picture-strip"
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onScroll={followSwipe}
      scrollEventThrottle={32}
      style={styles.strip}
    >
      {pictures.map((picture, place) => (
        // Not a button: one that gets the focus back would be scrolled to.
        <View
          key={place}
          onStartShouldSetResponder={() => true}
          onResponderGrant={({ nativeEvent }) => {
            pressedAt.current = { x: nativeEvent.pageX, y: nativeEvent.pageY };
          }}
          onResponderRelease={pressByTap}
          aria-hidden={place !== index}
          style={[styles.page, { width }]}
        >
          {/* The next ones are there before they are wanted, the others cost nothing yet. */}
          {Math.abs(place - index) <= 1 ? <OrvImage src={picture} style={styles.picture} /> : null}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { position: 'absolute', top: 0, bottom: 0, left: 0, right: 0 },
  page: { height: 400, justifyContent: 'center', paddingHorizontal: 10 },
  picture: { width: '100%', height: 350 },
});
