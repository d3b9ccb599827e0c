/*
 * Assembles the dialog from `ModalFrame`, `ModalHeader` and `ModalFooter`, with the caller's
 * children in a scroll view between the two bars. It keeps no visibility of its own: closing calls
 * `onClose`, and the modal goes when the caller clears `isVisible`. The window's width decides
 * which part draws the toasts.
 */
import { type ReactNode, useId } from 'react';
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { checkForDesktopWidth } from '../../../utils/width';
import { color } from '../../theme/tokens';
import { Toast } from '../toasts/Toast';
import { ModalFooter, type ModalFooterProps } from './ModalFooter';
import { ModalFrame } from './ModalFrame';
import { ModalHeader } from './ModalHeader';

/**
 * The footer's props are accepted here under the same names, since the whole props object is
 * spread into `ModalFooter`. `onClose` is left out of them because it is declared anew below.
 */
export interface OrvAppModalProps extends Omit<ModalFooterProps, 'onClose'> {
  isVisible?: boolean;
  /** The close cross, and the system's back request. */
  onClose?: () => void;
  onBack?: () => void;
  /**
   * Wins over `onBack`: the header then gets no handler and draws no chevron.
   */
  isBackButtonHidden?: boolean;
  isFooterHidden?: boolean;
  /** Holds no more than a sentence. */
  isPrompt?: boolean;
  testID?: string;
  closeButtonTestId?: string;
  headerTextStyles?: StyleProp<TextStyle>;
  modalContainerStyles?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The standard dialog: a header with a cross, a scrolling body, and one or two buttons. */
export function OrvAppModal(props: OrvAppModalProps) {
  const { isVisible = false, onClose, isFooterHidden, testID, children } = props;
  // One id for the header's title and the frame's label, unique to each mounted modal, so that two
  // modals at once don't share a name.
  const titleId = useId();
  // Leaves one toast place at either width. In a narrow window it lies over the body, clear of the
  // footer, and the frame is told to draw none. In a wide one the frame draws it below the card.
  const isWide = checkForDesktopWidth(useWindowDimensions().width);
  return (
    <ModalFrame
      isVisible={isVisible}
      onRequestClose={onClose}
      size={props.isPrompt ? 'prompt' : 'dialog'}
      testID={testID}
      labelledBy={titleId}
      hasOwnToasts={!isWide}
    >
      <View style={[styles.panel, props.modalContainerStyles]}>
        <ModalHeader
          titleId={titleId}
          title={props.title}
          step={`${props.title} ${props.primaryButtonTitle}`}
          textStyles={props.headerTextStyles}
          onBack={props.isBackButtonHidden ? undefined : props.onBack}
          onClose={onClose}
          closeButtonTestId={props.closeButtonTestId}
        />
        <View style={styles.body}>
          <ScrollView
            style={styles.body}
            contentContainerStyle={styles.content}
            keyboardShouldPersistTaps="handled"
          >
            {children}
          </ScrollView>
          {isWide ? null : <Toast bottom={12} />}
        </View>
        {isFooterHidden ? null : <ModalFooter {...props} />}
      </View>
    </ModalFrame>
  );
}

const styles = StyleSheet.create({
  // Fills a phone's screen, and is as tall as its content in a wide window.
  panel: {
    flexGrow: 1,
    flexShrink: 1,
    width: '100%',
    backgroundColor: color.lightBackground1,
    elevation: 5,
  },
  body: { flexGrow: 1, flexShrink: 1 },
  content: { flexGrow: 1 },
});
