/*
 * Draws the shipping note of a lot behind a feature flag: a title, a bulleted line on shipping and
 * below it the fees that hold for this lot. `getFeeLines` picks the fees as translation keys, and
 * the component turns them into texts.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { FeatureFlagsEnum } from '../../../flags/featureFlag';
import useDecision from '../../../flags/useDecision';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import { OrvDivider } from '../../../ui/orv/OrvDivider';
import { OrvText } from '../../../ui/orv/OrvText';
import { color } from '../../../ui/theme/tokens';
import { noteStyles } from './noteStyles';

interface LotShipInfoProps {
  lotItemType?: string;
  isCustomShipping?: boolean;
}

/**
 * Compared with a lot's `item_type`. `LotBiddingDetails` uses it as well to decide on the sales
 * history note, so a change here moves both.
 */
export const SINGLE_CARDS = 'Single Cards';

const keys = translationKeys.singleLot.bidlotInfo.bidlotInfoKeys;

/**
 * Custom shipping comes first, whatever the type: a single card with it gets one line, without it
 * two. Other types, or a missing one, get the auction fee. The results also serve as React keys,
 * so no key may appear twice in a list.
 */
function getFeeLines({ lotItemType, isCustomShipping }: LotShipInfoProps): string[] {
  if (isCustomShipping) return [keys.shippingCustomFee];
  return lotItemType === SINGLE_CARDS
    ? [keys.shippingCardLessFee, keys.shippingCardMoreFee]
    : [keys.shippingAuctionFee];
}

/** What it costs to have the lot sent home. */
export const LotShipInfo = memo(function LotShipInfo(props: LotShipInfoProps) {
  const { enabled } = useDecision(FeatureFlagsEnum.shippingFeeNotice).decision;
  // Leaves out the divider too, so no stray line remains.
  if (!enabled) return null;
  return (
    <View>
      <OrvDivider />
      <OrvText style={noteStyles.title}>{`${appI18n.string(keys.shippingHandling)}:`}</OrvText>
      <View style={noteStyles.row}>
        <OrvText aria-hidden style={styles.bullet}>
          {appI18n.string(translationKeys.ascii.bullet)}
        </OrvText>
        <View style={styles.lines}>
          <OrvText style={noteStyles.text}>{appI18n.string(keys.shippingToUS)}</OrvText>
          {getFeeLines(props).map((line) => (
            <OrvText key={line} style={[noteStyles.text, styles.fee]}>
              {appI18n.string(line)}
            </OrvText>
          ))}
        </View>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  bullet: { marginTop: 4, marginHorizontal: 8, fontSize: 6 },
  lines: { flex: 1 },
  fee: { color: color.lightForeground3 },
});
