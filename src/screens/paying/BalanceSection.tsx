/*
 * Shows a checkbox that offers the balance as payment and names both the usable part and the
 * whole. The tick lives with the caller: a press only passes the opposite of the current value to
 * `setUseBalanceChecked`, and the box changes once new props arrive. While loading, a bar takes
 * the checkbox's place, so there is nothing to press.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { appI18n } from '../../i18n/i18n';
import { translationKeys } from '../../i18n/laterTexts';
import { CheckBox } from '../../ui/forms/CheckBox';
import { OrvContentLoader } from '../../ui/orv/loaders/OrvContentLoader';
import { CombineResponsiveStyles } from '../../ui/theme/responsive';
import { CENTS, convertNumberToCurrency } from '../../utils/money/currency';
import { BalanceSectionStyles } from './BalanceSectionStyles';

interface BalanceSectionProps {
  totalBalance: number;
  /** The part of the balance that would be used. */
  applicableBalance: number;
  useBalanceChecked: boolean;
  setUseBalanceChecked: (isChecked: boolean) => void;
  isLoading?: boolean;
  /** The payment runs: nothing can be changed. */
  isLocked?: boolean;
  noLeftMargin?: boolean;
}

const pickStyles = CombineResponsiveStyles(BalanceSectionStyles);

/** Offers to pay with the balance of the account. */
export function BalanceSection(props: BalanceSectionProps) {
  const { useBalanceChecked, setUseBalanceChecked } = props;
  const sheet = pickStyles(useWindowDimensions().width);

  // The local style comes last so that its zero wins over the left margin of 40 that the desktop
  // sheet sets.
  return (
    <View style={[sheet.mainContainer, props.noLeftMargin && styles.noLeftMargin]}>
      {props.isLoading ? (
        <OrvContentLoader pallet="SINGLE_LOADING_BAR" />
      ) : (
        <CheckBox
          pallet="GRADIENT"
          style={sheet.checkboxStyles}
          enabled={useBalanceChecked}
          disablePress
          onPress={() => {
            // The lock is kept here and not passed to `CheckBox`, so a locked box looks as before
            // and merely ignores the press.
            if (!props.isLocked) setUseBalanceChecked(!useBalanceChecked);
          }}
          label={appI18n.string(translationKeys.checkout.payment.balance.useBalance, {
            applicableBalance: convertNumberToCurrency(props.applicableBalance, CENTS),
            totalBalance: convertNumberToCurrency(props.totalBalance, CENTS),
          })}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ noLeftMargin: { marginLeft: 0 } });
