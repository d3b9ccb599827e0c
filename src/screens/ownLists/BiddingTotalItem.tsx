import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { appI18n, translationKeys } from '../../i18n/i18n';
import { OrvText } from '../../ui/orv/OrvText';
import { CommonTextStyles } from '../../ui/theme/textStyles';
import { color, fontSize } from '../../ui/theme/tokens';
import { convertNumberToCurrency } from '../../utils/money/currency';
import { checkForDesktopWidth } from '../../utils/width';

interface BiddingTotalItemProps {
  title: string;
  total: number;
  /** The same amount with the buyer's premium, or a text about it. */
  premium?: number | string;
  description?: string;
}

const premiumText = appI18n.string(translationKeys.Account.summary.biddingTotal.premium);

/** One sum over the lots of a list. */
export function BiddingTotalItem({ title, total, premium, description }: BiddingTotalItemProps) {
  const isWide = checkForDesktopWidth(useWindowDimensions().width);
  return (
    <View style={isWide ? styles.wide : styles.narrow}>
      <OrvText style={styles.small}>{title}</OrvText>
      <OrvText style={styles.total}>{convertNumberToCurrency(total)}</OrvText>
      {premium === undefined ? null : (
        <OrvText style={styles.premium}>
          {typeof premium === 'string' ? premium : convertNumberToCurrency(premium) + premiumText}
        </OrvText>
      )}
      {description ? <OrvText style={styles.small}>{description}</OrvText> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  wide: { width: 190 },
  // Two beside each other, and one below the other where large letters need the room.
  narrow: { flexGrow: 1, flexBasis: '44%', minWidth: 140 },
  small: { fontSize: fontSize.small, color: color.lightForeground3 },
  total: { ...CommonTextStyles.subtitle1Text, color: color.lightForeground1 },
  premium: { fontSize: fontSize.small, color: color.lightForeground2 },
});
