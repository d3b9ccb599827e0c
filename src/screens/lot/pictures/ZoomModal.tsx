/*
 * Lays the pictures over the whole screen, with their position and a button to close. The zooming
 * view is loaded on demand, and the plain picture at `index` stands in for it meanwhile. The index
 * belongs to the caller: a swipe reports through `onIndexChange`, and the new value returns to the
 * view and the label.
 */
import { StyleSheet, View } from 'react-native';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { OrvIcomoonIcon } from '../../../ui/icons/OrvIcomoonIcon';
import { lazyPart } from '../../../ui/lazyPart';
import { OrvModal } from '../../../ui/orv/modals/OrvModal';
import { OrvImage } from '../../../ui/orv/OrvImage';
import { OrvTouchableOpacity } from '../../../ui/orv/OrvTouchableOpacity';
import { color } from '../../../ui/theme/tokens';
import { PositionLabel } from './PositionLabel';
import type { ZoomViewProps } from './ZoomView';

const ZoomView = lazyPart(() => import('./ZoomView').then((room) => room.ZoomView), SmallPicture);

/** What can be zoomed comes a moment later. */
function SmallPicture({ pictures, index }: ZoomViewProps) {
  return <OrvImage src={pictures[index]} style={styles.smallPicture} />;
}

interface ZoomModalProps extends ZoomViewProps {
  isVisible: boolean;
  onClose: () => void;
}

/** The pictures on the whole screen. */
export function ZoomModal({ isVisible, onClose, ...view }: ZoomModalProps) {
  // Closing unmounts the view. Its gallery takes `index` as a starting point, so each opening
  // begins at the slider's current picture.
  if (!isVisible) return null;
  return (
    <OrvModal state={isVisible} onClose={onClose} styles={styles.page}>
      <ZoomView {...view} />
      <PositionLabel index={view.index} count={view.pictures.length} style={styles.label} />
      <View style={styles.close}>
        <OrvTouchableOpacity
          onPress={onClose}
          hitSlop={8}
          accessibilityLabel={appI18n.string(translationKeys.accessibility.closeToaster)}
        >
          <OrvIcomoonIcon
            name="fluent-icon-dismiss16regular"
            size={24}
            color={color.lightForeground1}
          />
        </OrvTouchableOpacity>
      </View>
    </OrvModal>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: 'rgba(255, 255, 255, 0.9)' },
  smallPicture: { flex: 1 },
  label: { top: 30, left: 10 },
  close: { position: 'absolute', top: 24, right: 16, padding: 8 },
});
