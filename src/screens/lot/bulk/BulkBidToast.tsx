/*
 * Shows up to two stacked notices over a page: one when the queued bids exceed the bidding power,
 * one when bids are waiting. The same inner component draws both and gets its texts, link and
 * colours from outside. Everything is worked out from the props on each render, so nothing is kept
 * in between. With an empty queue and a remaining amount of 0 or more, just an empty container is
 * left.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { OrvPageLinks } from '../../../config/pageLinks';
import { OrvDataTextId } from '../../../config/testIds';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import type { QueuedBid } from '../../../store/slices/bulkBid';
import { OrvButton } from '../../../ui/orv/OrvButton';
import { OrvText } from '../../../ui/orv/OrvText';
import { CombineResponsiveStyles } from '../../../ui/theme/responsive';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color } from '../../../ui/theme/tokens';
import { convertNumberToCurrency } from '../../../utils/money/currency';

interface NoticeProps {
  title: string;
  text: string;
  link: string;
  linkTitle: string;
  background: string;
  buttonBackground: string;
  testID: string;
}

/**
 * The rest pattern gathers the two colour props, so a prop added to NoticeProps ends up in colors
 * unless it is named here.
 */
function Notice({ title, text, link, linkTitle, testID, ...colors }: NoticeProps) {
  return (
    <View style={[styles.notice, { backgroundColor: colors.background }]}>
      <View style={styles.texts}>
        <OrvText style={[CommonTextStyles.body2StrongText, styles.white]}>{title}</OrvText>
        <OrvText style={[CommonTextStyles.body3Text, styles.white]}>{text}</OrvText>
      </View>
      <OrvButton
        isLink
        link={link}
        app={{ to: link }}
        title={linkTitle}
        styles={[styles.button, { backgroundColor: colors.buttonBackground }]}
        testID={testID}
      />
    </View>
  );
}

interface BulkBidToastProps {
  /**
   * The defaults of the component apply to undefined: without props the queue is empty and the
   * power is 0, which shows neither notice.
   */
  bulkBidQueue?: QueuedBid[];
  /** Below 0 when the bids exceed the user's bidding power. */
  bidPowerRemainingAmount?: number;
}

const texts = translationKeys.bulkBid;

/** Floats over a page: how many bids wait to be placed, and whether they are too much. */
export function BulkBidToast({
  bulkBidQueue = [],
  bidPowerRemainingAmount = 0,
}: BulkBidToastProps) {
  const place = pickPlace(useWindowDimensions().width);
  // A bid without an amount counts as 0 and does not turn the sum into NaN: 100, undefined and 250
  // give 350.
  const subtotal = bulkBidQueue.reduce((sum, { bidAmount }) => sum + (bidAmount || 0), 0);
  // The translated text has to be a singular that takes a plain "s", because the notice appends
  // one for any count but 1.
  const pendingBid = `${bulkBidQueue.length} ${appI18n.string(texts.pendingBid)}`;
  return (
    <View role="alert" style={place.toast}>
      {bidPowerRemainingAmount < 0 && (
        <Notice
          title={`${convertNumberToCurrency(-bidPowerRemainingAmount)} ${appI18n.string(texts.overBidPower)}`}
          text={appI18n.string(texts.increaseLimitEditBids)}
          link={OrvPageLinks.bidLimitRequest}
          linkTitle={appI18n.string(texts.increaseLimit)}
          background={color.lightError2}
          buttonBackground={color.error700}
          testID={OrvDataTextId.bulkBid.increaseLimitButton}
        />
      )}
      {bulkBidQueue.length > 0 && (
        <Notice
          title={bulkBidQueue.length === 1 ? pendingBid : `${pendingBid}s`}
          text={`${convertNumberToCurrency(subtotal)} ${appI18n.string(texts.subtotal).toLowerCase()}`}
          link={OrvPageLinks.bulkBid}
          linkTitle={appI18n.string(texts.reviewAndConfirm)}
          background={color.darkBackground1}
          buttonBackground={color.lightForeground1}
          testID={OrvDataTextId.bulkBid.reviewConfirmButton}
        />
      )}
    </View>
  );
}

/**
 * The top margin of a notice keeps the two apart, as the container sets no gap. The text column
 * may shrink, so long texts wrap and don't push the button out.
 */
const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginTop: 12,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderRadius: 16,
  },
  texts: { flexShrink: 1 },
  white: { color: color.lightBackground1 },
  button: {
    width: 'auto',
    marginVertical: 0,
    paddingVertical: 10,
    borderWidth: 0,
    borderRadius: 44,
  },
});

/**
 * With box-none, touches beside the notices reach the page beneath while the buttons still
 * respond. On mobile the toast is held 16 from both sides, so the width becomes auto and the cap
 * of 384 is lifted.
 */
const pickPlace = CombineResponsiveStyles({
  defaultStyle: StyleSheet.create({
    toast: {
      position: 'absolute',
      bottom: 32,
      width: '100%',
      maxWidth: 384,
      alignSelf: 'center',
      pointerEvents: 'box-none',
    },
  }),
  mobileStyle: StyleSheet.create({
    toast: { bottom: 16, left: 16, right: 16, width: 'auto', maxWidth: '100%' },
  }),
});
