import { type ReactNode, useContext } from 'react';
import { KeyboardAvoidingView, Modal, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { ResponsiveBreakpoint } from '../../../config/breakpoints';
import { color } from '../../theme/tokens';
import { Toast } from '../toasts/Toast';

interface ModalFrameProps {
  isVisible: boolean;
  /** Runs on Escape in the browser and on the phone's back button. */
  onRequestClose?: () => void;
  /**
   * How it shows in a wide window: a dialog as tall as its content, a large sheet, or the whole
   * screen. On a phone it always fills the screen.
   */
  size?: 'dialog' | 'sheet' | 'screen';
  testID?: string;
  /** Native id of the element that names the dialog. */
  labelledBy?: string;
  children: ReactNode;
}

/**
 * What every modal of the app stands on: it takes the focus and gives it back, closes on the
 * system's back request, leaves room for the system bars, and shows toasts above its content.
 */
export function ModalFrame(props: ModalFrameProps) {
  const { isVisible, onRequestClose, size = 'sheet', testID, labelledBy, children } = props;
  const isWide = useWindowDimensions().width >= ResponsiveBreakpoint;
  const insets = useContext(SafeAreaInsetsContext);
  const isCard = isWide && size !== 'screen';

  return (
    <Modal
      visible={isVisible}
      animationType={isCard ? 'fade' : 'slide'}
      presentationStyle={isCard ? 'overFullScreen' : 'pageSheet'}
      transparent={isCard}
      // A modal on its way out still hears the back request.
      onRequestClose={() => isVisible && onRequestClose?.()}
      testID={testID}
      aria-labelledby={labelledBy}
    >
      <KeyboardAvoidingView behavior="padding" style={isCard ? styles.backdrop : styles.fill}>
        <View
          style={
            isCard
              ? [styles.card, size === 'dialog' ? styles.dialog : styles.sheet]
              : [
                  styles.fill,
                  size !== 'screen' && { paddingTop: insets?.top, paddingBottom: insets?.bottom },
                ]
          }
        >
          {children}
        </View>
      </KeyboardAvoidingView>
      <Toast />
    </Modal>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 32,
    backgroundColor: 'rgba(0, 0, 0, 0.55)',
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
