import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { withBulkBid } from '../../../store/connectors/withBulkBid';
import { OutsidePress } from '../../../ui/orv/info/OutsidePress';
import { OrvAppModal } from '../../../ui/orv/modals/OrvAppModal';
import { color } from '../../../ui/theme/tokens';
import { checkForDesktopWidth } from '../../../utils/width';
import { BulkBidForm, type BulkBidFormProps } from './BulkBidForm';
import { useOwnMaximum } from './useOwnMaximum';

interface BulkBidModalProps extends Omit<BulkBidFormProps, 'ownMaximum' | 'isWide'> {
  lotSlug?: string;
  /** The card's place in its list, beside which a wide window shows the panel. */
  index?: number;
  /** Between the cards. */
  gap?: number;
  /** For the last card, below which there is no room. */
  isShownAbove?: boolean;
}

const CARD_HEIGHT = 180;

/**
 * Puts a maximum bid for one lot into the queue of bids that are placed together, changes it or takes
 * it out. It is open for as long as it is drawn.
 */
export const BulkBidModal = withBulkBid(function BulkBidModal(props: BulkBidModalProps) {
  const { lotSlug, index = 0, gap = 0, isShownAbove, ...formProps } = props;
  const { width, height } = useWindowDimensions();
  const isWide = checkForDesktopWidth(width);
  const ownMaximum = useOwnMaximum(props.lotId, lotSlug);
  const isBusy = ownMaximum === undefined;
  const form = isBusy ? (
    <ActivityIndicator size={26} color={color.lightForeground1} style={styles.busy} />
  ) : (
    <BulkBidForm {...formProps} ownMaximum={ownMaximum} isWide={isWide} />
  );

  if (!isWide) {
    return (
      <OrvAppModal
        isVisible
        isPrompt
        isFooterHidden
        title={appI18n.string(translationKeys.singleLot.bid.bidKeys.bidNow)}
        onClose={props.onClose}
      >
        {form}
      </OrvAppModal>
    );
  }
  const top = index * (CARD_HEIGHT + gap) + (isShownAbove ? -290 : 90);
  return (
    <>
      <OutsidePress onPress={props.onClose} />
      <View
        role="alert"
        aria-busy={isBusy}
        aria-expanded
        style={[styles.panel, { top, maxHeight: height - 100 }]}
      >
        {form}
      </View>
    </>
  );
});

const styles = StyleSheet.create({
  busy: { paddingVertical: 32 },
  panel: {
    position: 'absolute',
    right: 0,
    zIndex: 999,
    width: 224,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: color.lightStroke2,
    backgroundColor: color.lightBackground1,
    boxShadow: '0 8px 24px rgba(0, 0, 0, 0.16)',
  },
});
