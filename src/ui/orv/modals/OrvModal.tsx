/*
 * Puts the children into a `ModalFrame` of the default size, scrolling or not, and keeps its own
 * visibility beside the `state` prop. A back request hides it at once, even if the caller leaves
 * `state` as it is.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ModalFrame } from './ModalFrame';

interface OrvModalProps {
  /** Whether the modal is shown. */
  state?: boolean;
  onClose?: (state: false) => void;
  styles?: StyleProp<ViewStyle>;
  isScrollEnabled?: boolean;
  /** Without effect on the phone, as is `closeButtonStyle`. */
  pallet?: string;
  closeButtonStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A bare modal for content that brings its own controls. */
export function OrvModal(props: OrvModalProps) {
  const { state, onClose, styles: contentStyles, isScrollEnabled, children } = props;
  const [isVisible, setIsVisible] = useState(Boolean(state));
  const [followedState, setFollowedState] = useState(state);
  // Compared during rendering, so the old visibility never reaches the screen. Only a change
  // counts: after a close with `state` still true, another true keeps it hidden, and it takes
  // false and then true to show it again.
  if (state !== followedState) {
    setFollowedState(state);
    setIsVisible(Boolean(state));
  }

  const close = () => {
    onClose?.(false);
    setIsVisible(false);
  };

  return (
    <ModalFrame isVisible={isVisible} onRequestClose={close}>
      {isScrollEnabled ? (
        <ScrollView contentContainerStyle={[styles.content, contentStyles]}>{children}</ScrollView>
      ) : (
        <View style={[styles.content, contentStyles]}>{children}</View>
      )}
    </ModalFrame>
  );
}

const styles = StyleSheet.create({ content: { width: '100%', height: '100%' } });
