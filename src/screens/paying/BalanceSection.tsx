import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { appI18n } from '../../i18n/i18n';
import { translationKeys } from '../../i18n/laterTexts';
import { CheckBox } from '../../ui/forms/CheckBox';
import { OrvContentLoader } from '../../ui/orv/loaders/OrvContentLoader';
import { CombineResponsiveStyles } from '../../ui/theme/responsive';
import { CENTS, convertNumberToCurrency } from '../../utils/money/currency';
import { BalanceSectionStyles } from './BalanceSectionStyles';
import { useReport } from './useReport';

interface BalanceSectionProps {
  totalBalance: number;
  /** The part of the balance that would be used. */
  applicableBalance: number;
  useBalanceChecked: boolean;
  setUseBalanceChecked: (isChecked: boolean) => void;
  isLoading?: boolean;
  /** The balance is how it is paid: its costs are reported to the next four. */
  isActive: boolean;
  sectionFees?: number;
  setPaymentFees?: (fees: number) => void;
  taxFee?: number;
  setTaxFee?: (tax: number) => void;
  noLeftMargin?: boolean;
}

const pickStyles = CombineResponsiveStyles(BalanceSectionStyles);

/** Offers to pay with the balance of the account. */
export function BalanceSection(props: BalanceSectionProps) {
  const { isActive, useBalanceChecked, setUseBalanceChecked } = props;
  const sheet = pickStyles(useWindowDimensions().width);
  useReport(isActive, props.sectionFees, props.setPaymentFees);
  useReport(isActive, props.taxFee, props.setTaxFee);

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
          onPress={() => setUseBalanceChecked(!useBalanceChecked)}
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
