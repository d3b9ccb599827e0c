import { type ReactNode, useContext, useEffect, useState } from 'react';
import { Modal, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { rememberFocus } from '../../../platform/focus';
import { checkForDesktopWidth } from '../../../utils/width';
import { AboveKeyboard } from '../../AboveKeyboard';
import { color } from '../../theme/tokens';
import { OutsidePress } from '../info/OutsidePress';
import { Toast } from '../toasts/Toast';

interface ModalFrameProps {
  isVisible: boolean;
  /** Runs on Escape in the browser and on the phone's back button. */
  onRequestClose?: () => void;
  /**
   * How it shows in a wide window: as tall as its content (prompts and dialogs), as a large sheet,
   * or on the whole screen. On a phone a prompt stands at the foot of the screen, and the others
   * fill it.
   */
  size?: 'prompt' | 'dialog' | 'sheet' | 'screen';
  testID?: string;
  /** Native id of the element that names the dialog. */
  labelledBy?: string;
  /** The content holds a `Toast`, in a better place than the foot of the screen. */
  hasOwnToasts?: boolean;
  children: ReactNode;
}

/**
 * What every modal of the app stands on: it takes the focus and gives it back, closes on the
 * system's back request, leaves room for the system bars, and shows toasts above its content.
 */
export function ModalFrame(props: ModalFrameProps) {
  const { isVisible, onRequestClose, size = 'sheet', testID, labelledBy, children } = props;
  const isWide = checkForDesktopWidth(useWindowDimensions().width);
  const insets = useContext(SafeAreaInsetsContext);
  const isCard = isWide && size !== 'screen';
  const isAtFoot = !isWide && size === 'prompt';
  const isOverlay = isCard || isAtFoot;
  const room = { paddingTop: isAtFoot ? 0 : insets?.top, paddingBottom: insets?.bottom };

  return (
    <Modal
      visible={isVisible}
      animationType={isOverlay ? 'fade' : 'slide'}
      presentationStyle={isOverlay ? 'overFullScreen' : 'pageSheet'}
      transparent={isOverlay}
      // A modal on its way out still hears the back request.
      onRequestClose={() => isVisible && onRequestClose?.()}
      testID={testID}
      aria-labelledby={labelledBy}
    >
      <AboveKeyboard
        style={[
          styles.fill,
          isOverlay && styles.backdrop,
          isCard && styles.centred,
          isAtFoot && styles.atFoot,
        ]}
      >
        {/* A prompt holds nothing that could be lost. */}
        {size === 'prompt' ? <OutsidePress onPress={() => onRequestClose?.()} /> : null}
        <View
          style={
            isCard
              ? [styles.card, size === 'sheet' ? styles.sheet : styles.dialog]
              : [isAtFoot ? styles.foot : styles.fill, size !== 'screen' && room]
          }
        >
          {children}
        </View>
      </AboveKeyboard>
      {props.hasOwnToasts ? null : <Toast bottom={isCard ? 24 : undefined} />}
      <FocusReturn />
      {/* The second of two quick taps on its button isn't meant for the page behind it. */}
      {isVisible ? null : <View style={styles.leaving} />}
    </Modal>
  );
}

/** The modal itself returns the focus only to a control that was on when it opened. */
function FocusReturn() {
  const [giveBack] = useState(rememberFocus);
  useEffect(() => giveBack, [giveBack]);
  return null;
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  leaving: { ...StyleSheet.absoluteFill, pointerEvents: 'auto' },
  backdrop: { backgroundColor: 'rgba(0, 0, 0, 0.55)' },
  // Toasts show below the card.
  centred: { alignItems: 'center', justifyContent: 'center', padding: 32, paddingBottom: 104 },
  atFoot: { justifyContent: 'flex-end', paddingTop: 64 },
  foot: {
    maxHeight: '100%',
    overflow: 'hidden',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: color.white,
  },
  card: {
    width: '100%',
    maxHeight: '100%',
    overflow: 'hidden',
    borderRadius: 16,
    backgroundColor: color.white,
    boxShadow: '0 24px 64px rgba(0, 0, 0, 0.28)',
  },
  dialog: { maxWidth: 560 },
  sheet: { maxWidth: 1040, height: '100%' },
});
