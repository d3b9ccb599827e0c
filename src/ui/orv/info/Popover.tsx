import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  type ColorValue,
  type LayoutRectangle,
  Modal,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { OrvTouchableOpacity } from '../OrvTouchableOpacity';
import { OutsidePress } from './OutsidePress';
import { type PopoverPosition, placeBubble, placeCaret } from './Popover.places';

export interface PopoverHandle {
  show: () => void;
  hide: () => void;
}

export interface PopoverProps {
  ref?: Ref<PopoverHandle>;
  /** The anchor. */
  children?: ReactNode;
  content?: ReactNode;
  /** The side of the anchor on which the bubble shows, also when there is little room. */
  position?: PopoverPosition;
  /** Whether an arrow points at the anchor. */
  caret?: boolean;
  /** The gesture that opens the bubble. */
  action?: 'press' | 'longpress';
  style?: StyleProp<ViewStyle>;
  backgroundColor?: ColorValue;
}

/** A bubble beside its anchor. A press elsewhere closes it, as do Escape and the back button. */
export function Popover(props: PopoverProps) {
  const { children, content, position = 'top', caret = true, action = 'press' } = props;
  const anchorView = useRef<View>(null);
  const [anchor, setAnchor] = useState<LayoutRectangle>();
  const [size, setSize] = useState<LayoutRectangle>();
  const screen = useWindowDimensions();

  const show = () =>
    anchorView.current?.measureInWindow((x, y, width, height) =>
      setAnchor({ x, y, width, height }),
    );
  const hide = () => {
    setAnchor(undefined);
    setSize(undefined);
  };
  useImperativeHandle(props.ref, () => ({ show, hide }));

  const background = { backgroundColor: props.backgroundColor };
  return (
    <>
      <View ref={anchorView} collapsable={false} style={styles.anchor}>
        <OrvTouchableOpacity
          style={styles.faded}
          onPress={action === 'press' ? show : undefined}
          onLongPress={action === 'longpress' ? show : undefined}
          ariaState={{ 'aria-expanded': Boolean(anchor) }}
        >
          {children}
        </OrvTouchableOpacity>
      </View>
      <Modal visible={Boolean(anchor)} transparent animationType="none" onRequestClose={hide}>
        <OutsidePress onPress={hide} />
        {anchor ? (
          <View
            onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
            style={[
              styles.bubble,
              background,
              props.style,
              // Its size is known only after it has been laid out once.
              size ? placeBubble(position, anchor, size, screen) : styles.unplaced,
            ]}
          >
            {content}
          </View>
        ) : null}
        {anchor && size && caret ? (
          <View style={[styles.caret, background, placeCaret(position, anchor)]} />
        ) : null}
      </Modal>
    </>
  );
}

const styles = StyleSheet.create({
  anchor: { alignSelf: 'flex-start' },
  // Easier to hit than the small glyph that it mostly holds, without taking more room.
  faded: { opacity: 0.4, padding: 12, margin: -12 },
  bubble: {
    position: 'absolute',
    maxWidth: 320,
    borderRadius: 5,
    boxShadow: '0 4px 20px rgba(0, 0, 0, 0.2)',
  },
  unplaced: { opacity: 0 },
  caret: { position: 'absolute', transform: [{ rotate: '45deg' }] },
});
