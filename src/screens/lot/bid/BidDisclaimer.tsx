/*
 * Renders the small print shown under a bid: three cautions run together in one paragraph, a
 * fourth in a paragraph of its own, and the tariff note below them.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { OrvDataTextId } from '../../../config/testIds';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { OrvText } from '../../../ui/orv/OrvText';
import { color, fontSize } from '../../../ui/theme/tokens';
import { TariffDisclaimer } from '../notes/TariffDisclaimer';

const { caution1, caution2, caution3, caution4 } = translationKeys.singleLot.bid.bidKeys;

/** What whoever bids agrees to. */
export const BidDisclaimer = memo(function BidDisclaimer() {
  // The first three texts are joined with nothing between them, so any space that parts the
  // sentences has to come from the translations. The fourth stands apart and is the only one with
  // a test id.
  return (
    <View>
      <OrvText style={styles.text}>
        {[caution1, caution2, caution3].map((key) => appI18n.string(key)).join('')}
      </OrvText>
      <OrvText style={styles.text} testID={OrvDataTextId.singleItemPage.bidModal.disclaimer}>
        {appI18n.string(caution4)}
      </OrvText>
      <TariffDisclaimer />
    </View>
  );
});

const styles = StyleSheet.create({
  text: {
    marginTop: 12,
    textAlign: 'center',
    fontSize: fontSize.xSmall,
    lineHeight: 14,
    color: color.lightForeground3,
  },
});
