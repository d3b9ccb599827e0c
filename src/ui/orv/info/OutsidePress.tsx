import { useWindowDimensions, View } from 'react-native';
import { useOwnPress } from '../useOwnPress';

/** Lies over the whole window, beneath something that opened: a press elsewhere closes that. */
export function OutsidePress({ onPress }: { onPress: () => void }) {
  const { width, height } = useWindowDimensions();
  const press = useOwnPress(onPress);
  return (
    // Not a button: it would take the focus from what opened.
    <View
      onStartShouldSetResponder={() => true}
      onResponderRelease={press}
      aria-hidden
      // Wherever in the window its parent is, this reaches all edges.
      style={{
        position: 'absolute',
        left: -width,
        top: -height,
        width: 2 * width,
        height: 2 * height,
      }}
    />
  );
}
