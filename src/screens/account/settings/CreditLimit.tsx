/*
 * Lists the bid limit, the part of it in use and the part still free, followed by a button to ask
 * for a higher limit. The amounts arrive as props, and the rows are built from them on each
 * render. While loading, the rows stand with blank amounts. Afterwards only those with a known
 * amount remain.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { OrvPageLinks } from '../../../config/pageLinks';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import { InfoRow } from '../../../ui/orv/info/InfoRow';
import { OrvButton } from '../../../ui/orv/OrvButton';
import { OrvDivider } from '../../../ui/orv/OrvDivider';
import { OrvText } from '../../../ui/orv/OrvText';
import { color, fontSize, fontWeight } from '../../../ui/theme/tokens';
import { GoToURL } from '../../../ui/urlOpener';
import { convertNumberToCurrency } from '../../../utils/money/currency';
import { checkForDesktopWidth } from '../../../utils/width';

interface CreditLimitProps {
  /** The amounts then appear without moving anything. One that stays unknown is left out. */
  isLoading: boolean;
  creditLimit?: number;
  /** What is still free of it. */
  biddingPower?: number;
}

/**
 * Gives a blank amount the height of a line of text, so the row doesn't grow when the number
 * arrives.
 */
const NO_BREAK_SPACE = '\u00a0';

const keys = translationKeys.Account.userProfilePage.userProfilePageKeys;

/** How much the user may bid, and how to ask for more. */
export function CreditLimit({ isLoading, creditLimit, biddingPower }: CreditLimitProps) {
  // Also decides where the nonUSDescription note goes: under the limit in a wide window, under the
  // remaining amount in a narrow one.
  const isWide = checkForDesktopWidth(useWindowDimensions().width);
  // Compared with undefined because 0 is a real amount: a limit of 5000 with 0 left must give 5000
  // used.
  const isAllKnown = creditLimit !== undefined && biddingPower !== undefined;
  // A limit of 5000 with 1200 left gives rows of 5000, 3800 and 1200. If only the limit is known
  // after loading, the other two amounts are undefined and the filter drops their rows.
  const rows = [
    { title: keys.maxBidLimit, amount: creditLimit, note: isWide && keys.nonUSDescription },
    {
      title: keys.biddingPowerUsed,
      amount: isAllKnown ? creditLimit - biddingPower : undefined,
      note: keys.biddingPowerDescription,
    },
    {
      title: keys.biddingPowerRemaining,
      amount: biddingPower,
      note: !isWide && keys.nonUSDescription,
    },
  ].filter(({ amount }) => isLoading || amount !== undefined);
  const column = isWide ? styles.wide : styles.narrow;
  // The button stands outside the filtered rows, so it is there even when no amount is known.
  return (
    <View style={styles.columns}>
      {rows.map(({ title, amount, note }) => (
        <View key={title} style={column}>
          <InfoRow title={`${appI18n.string(title)}:`} titleStyles={styles.title}>
            <OrvText style={styles.amount}>
              {isLoading ? NO_BREAK_SPACE : convertNumberToCurrency(amount)}
            </OrvText>
          </InfoRow>
          <OrvDivider dividerStyles={styles.divider} />
          {note ? <OrvText style={styles.note}>{appI18n.string(note)}</OrvText> : null}
        </View>
      ))}
      <View style={column}>
        <OrvButton
          title={appI18n.string(translationKeys.buttons.buttonKeys.increaseBiddingLimit)}
          onPress={GoToURL(OrvPageLinks.bidLimitRequest)}
          styles={styles.button}
        />
      </View>
    </View>
  );
}

/**
 * Three rows and the button make four wide blocks: 4 × 270 plus three gaps of 16 needs 1128 for a
 * single line. With less room they wrap.
 */
const styles = StyleSheet.create({
  columns: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 16 },
  wide: { width: 270 },
  narrow: { width: '100%' },
  title: { fontSize: fontSize.normal, color: color.lightForeground1 },
  amount: {
    fontSize: fontSize.xNormal,
    fontWeight: fontWeight.bold,
    color: color.lightForeground1,
  },
  divider: { marginTop: 0, marginBottom: 6 },
  note: { fontSize: fontSize.small, color: color.lightForeground3 },
  button: { maxWidth: '100%' },
});
