/*
 * Lays out an amount under its heading, followed by a note and, with the newer balance, a second
 * amount. Callers may override the heading and the note, otherwise the flags choose the app's own
 * texts. The parts vanish separately: an unknown balance takes its heading along, and the note
 * stays only if the amount it explains is known.
 */
import { StyleSheet, View } from 'react-native';
import { FeatureFlagsEnum } from '../../../flags/featureFlag';
import useDecision from '../../../flags/useDecision';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { OrvText } from '../../../ui/orv/OrvText';
import { color, fontSize, fontWeight } from '../../../ui/theme/tokens';

interface CurrentBalanceProps {
  /** Where it isn't known, its name is left out, too. */
  balance?: string;
  /** In place of the name of what the user has. */
  headingText?: string;
  subtext?: string;
  /** Stands below the app's own note, which tells what it is. */
  subtextBalanceAmount?: string;
}

const { title, titleVPayouts, helperText, helperTextVPayouts, v2HelperText } =
  translationKeys.Account.balance.currentBalance;

/** An amount with its name and a note. */
export function CurrentBalance(props: CurrentBalanceProps) {
  const { balance, headingText, subtext, subtextBalanceAmount } = props;
  const hasPending = useDecision(FeatureFlagsEnum.balanceV2).decision.enabled;
  const showsPayouts = useDecision(FeatureFlagsEnum.switchBalanceToPayouts).decision.enabled;
  // The payout wording wins if both flags are on.
  const note = showsPayouts ? helperTextVPayouts : hasPending ? v2HelperText : helperText;
  // Without the newer balance the second amount is dropped, even if the caller passes it.
  const amountBelow = hasPending ? subtextBalanceAmount : undefined;
  // Decides which amount the note belongs to. With the newer balance and no `subtext`, the note
  // explains the second amount: for a balance of $120.00 and $80.00 below, it stands between the
  // two, and it disappears if the $80.00 is unknown. In the other cases it explains the balance
  // itself and depends on that.
  const noted = hasPending && !subtext ? amountBelow : balance;
  if (!balance && !noted) return null;
  return (
    <View>
      {balance ? (
        <>
          <OrvText style={styles.heading}>
            {headingText || appI18n.string(showsPayouts ? titleVPayouts : title)}
          </OrvText>
          <OrvText style={styles.balance}>{balance}</OrvText>
        </>
      ) : null}
      {noted ? <OrvText style={styles.note}>{subtext || appI18n.string(note)}</OrvText> : null}
      {amountBelow ? <OrvText style={styles.note}>{amountBelow}</OrvText> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { fontSize: fontSize.normal, color: color.lightForeground2 },
  balance: {
    fontSize: fontSize.xxxxLarge,
    fontWeight: fontWeight.bold,
    fontVariant: ['tabular-nums'],
    color: color.lightForeground1,
  },
  note: { fontSize: fontSize.medium, color: color.lightForeground3 },
});
