import { StyleSheet, View } from 'react-native';
import { FeatureFlagsEnum } from '../../../flags/featureFlag';
import useDecision from '../../../flags/useDecision';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { OrvText } from '../../../ui/orv/OrvText';
import { color, fontSize, fontWeight } from '../../../ui/theme/tokens';

interface CurrentBalanceProps {
  balance: string;
  /** In place of the name of what the user has. */
  headingText?: string;
  subtext?: string;
  subtextBalanceAmount?: string;
}

const { title, titleVPayouts, helperText, helperTextVPayouts, v2HelperText } =
  translationKeys.Account.balance.currentBalance;

/** An amount with its name and a note. */
export function CurrentBalance(props: CurrentBalanceProps) {
  const { balance, headingText, subtext, subtextBalanceAmount } = props;
  const hasPending = useDecision(FeatureFlagsEnum.balanceV2).decision.enabled;
  const showsPayouts = useDecision(FeatureFlagsEnum.switchBalanceToPayouts).decision.enabled;
  const note = showsPayouts ? helperTextVPayouts : hasPending ? v2HelperText : helperText;
  return (
    <View>
      <OrvText style={styles.heading}>
        {headingText || appI18n.string(showsPayouts ? titleVPayouts : title)}
      </OrvText>
      <OrvText style={styles.balance}>{balance}</OrvText>
      <OrvText style={styles.note}>{subtext || appI18n.string(note)}</OrvText>
      {hasPending && subtextBalanceAmount ? (
        <OrvText style={styles.note}>{subtextBalanceAmount}</OrvText>
      ) : null}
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
