/*
 * Shows the current balance and, behind a flag, the total that is still pending. Each amount
 * passes through one formatter, which hands out a blank placeholder until the summary arrives. The
 * result goes to the same amount component twice, the second time with its own heading and note. A
 * failure takes the place of the amounts only if there are none to show.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { FeatureFlagsEnum } from '../../../flags/featureFlag';
import useDecision from '../../../flags/useDecision';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import type { BalanceSummary } from '../../../types/account';
import { LoadFailed } from '../../../ui/LoadFailed';
import { CombineResponsiveStyles } from '../../../ui/theme/responsive';
import { CENTS, formatKnownAmount } from '../../../utils/money/currency';
import { CurrentBalance } from './CurrentBalance';

interface BalanceAmountsProps {
  amounts?: BalanceSummary;
  /** They could not be loaded. */
  hasFailed: boolean;
  /** Left out where something else on the page loads them again. */
  onRetry?: () => Promise<void>;
}

const { pendingBalance } = translationKeys.Account.balance;
const NO_BREAK_SPACE = '\u00a0';

/** What the user has, and what buyers still have to pay. Amounts have their room while they load. */
export function BalanceAmounts({ amounts, hasFailed, onRetry }: BalanceAmountsProps) {
  const sheet = pickStyles(useWindowDimensions().width);
  const hasPending = useDecision(FeatureFlagsEnum.balanceV2).decision.enabled;
  const showsPayouts = useDecision(FeatureFlagsEnum.switchBalanceToPayouts).decision.enabled;
  // Amounts from an earlier load stay visible after a failed reload. Without any, the retry prompt
  // appears, or nothing if no `onRetry` was given.
  if (!amounts && hasFailed) return onRetry ? <LoadFailed onRetry={onRetry} /> : null;
  // The no-break space is a truthy string, so the checks for a known balance further down pass and
  // the heading and line height are there before the amount is.
  const format = (key: keyof BalanceSummary) =>
    amounts ? formatKnownAmount(amounts[key], CENTS) : NO_BREAK_SPACE;
  // While loading this is the placeholder, so the pending block is laid out at once. If the loaded
  // summary yields no text for it, the block goes away.
  const pendingTotal = format('pendingTotal');
  return (
    <View style={sheet.amounts}>
      <CurrentBalance
        balance={format('currentBalance')}
        subtextBalanceAmount={format('available')}
      />
      {hasPending && pendingTotal ? (
        <CurrentBalance
          headingText={appI18n.string(
            showsPayouts ? pendingBalance.titleVPayouts : pendingBalance.title,
          )}
          subtext={appI18n.string(pendingBalance.helperText)}
          balance={pendingTotal}
        />
      ) : null}
    </View>
  );
}

/**
 * Defined below the component that uses it, which works because the component reads it when it
 * renders, after the module has been evaluated.
 */
const pickStyles = CombineResponsiveStyles({
  defaultStyle: StyleSheet.create({
    amounts: { flexDirection: 'row', gap: 48, paddingVertical: 16 },
  }),
  mobileStyle: StyleSheet.create({ amounts: { flexDirection: 'column', gap: 16 } }),
});
