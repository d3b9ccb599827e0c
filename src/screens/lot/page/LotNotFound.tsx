/*
 * Shows a heading and one sentence with a link that leads on to other lots.
 */
import { StyleSheet, View } from 'react-native';
import { OrvPageLinks } from '../../../config/pageLinks';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { OrvText } from '../../../ui/orv/OrvText';
import { OrvTextWithMultipleLinks } from '../../../ui/orv/sentences/OrvTextWithMultipleLinks';
import { color, fontSize, fontWeight } from '../../../ui/theme/tokens';

/**
 * These are keys; the texts are looked up during render and not when the module loads.
 */
const { noLotTextHeading, noLotTextAuction, noLotTextMarketplace, here } =
  translationKeys.singleLot;

/** Stands for a lot that the house doesn't know, and leads to those that it has. */
export function LotNotFound({ isMarketplace = false }) {
  // Without the prop, as LotPage renders it, isMarketplace is false and the link goes to the buy
  // page. The sentence below is chosen by the same flag, and the two have to stay paired, or the
  // text would speak of one place and lead to the other.
  const link = isMarketplace ? OrvPageLinks.marketplace : OrvPageLinks.buy;
  return (
    <View style={styles.notice}>
      <OrvText role="heading" style={styles.heading}>
        {appI18n.string(noLotTextHeading)}
      </OrvText>
      <OrvTextWithMultipleLinks
        sentence={appI18n.string(isMarketplace ? noLotTextMarketplace : noLotTextAuction)}
        splitSentence={[{ text: appI18n.string(here), linkData: { link } }]}
        textStyles={styles.text}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', paddingHorizontal: 20 },
  heading: {
    marginTop: 50,
    marginBottom: 10,
    textAlign: 'center',
    fontSize: fontSize.xxLarge,
    fontWeight: fontWeight.medium,
    color: color.lightForeground1,
  },
  text: { textAlign: 'center', fontSize: fontSize.normal, color: color.lightForeground1 },
});
