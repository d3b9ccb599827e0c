import { useCallback, useEffect, useMemo, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { ToasterType } from '../../../../config/enums';
import { FeatureFlagsEnum } from '../../../../flags/featureFlag';
import useDecision from '../../../../flags/useDecision';
import { appI18n } from '../../../../i18n/i18n';
import { translationKeys } from '../../../../i18n/laterTexts';
import type { CheckoutPayment } from '../../../../store/slices/checkout';
import type { SavedCard } from '../../../../types/account';
import type { CheckoutData, CheckoutPaymentMethodId } from '../../../../types/checkout';
import { BalanceSection } from '../../../paying/BalanceSection';
import { CreditCardSection, type CreditCardSectionProps } from '../../../paying/CreditCardSection';
import { useStored } from '../../useStored';
import { CheckoutHeader } from '../CheckoutHeader';
import { CheckoutSectionStyles } from '../CheckoutSectionStyles';
import { ACHDebitSection } from './ach/ACHDebitSection';
import { BankWireTransfer } from './BankWireTransfer';
import { CryptoSection } from './CryptoSection';

/** The ways to pay. Fees and taxes know them by another name; the balance counts as a transfer. */
export const CheckoutPaymentMethod = {
  creditCard: 'credit_card',
  ach: 'ach',
  wire: 'wire',
  balance: 'balance',
  crypto: 'crypto',
} as const satisfies Record<string, CheckoutPaymentMethodId>;

type CostKey = 'creditCard' | 'ach' | 'wire' | 'crypto';

interface PaymentSectionProps
  extends Pick<
    CreditCardSectionProps,
    'cardDetails' | 'getPaymentData' | 'cardElement' | 'setStripeElement' | 'setStripeAPI'
  > {
  sectionNumber: number;
  containerStyles?: StyleProp<ViewStyle>;
  /** What each way to pay costs, by the calculation. */
  checkoutFees: CheckoutData['paymentOptionFees'];
  taxFees: CheckoutData['taxes'];
  accountBalance: number;
  applicableBalance: number;
  /** The last calculation says that the balance pays everything. */
  isCoveredByBalance: boolean;
  /** What the store holds of the choice made here, and how to put it there. */
  paymentData?: CheckoutPayment;
  setPaymentData: (payment: CheckoutPayment) => void;
  /** Calculates the order anew, with or without the balance. */
  getCheckoutData: (useBalance: boolean) => Promise<unknown>;
  /** While this is true, the balance can't be used after all. */
  overrideBalanceChecked: boolean;
  setCVCRequired: (isRequired: boolean) => void;
  addACHAccountHandler: () => void;
  achClientId?: string;
  ACHReturnURL: string;
  setError: (type: ToasterType, text: string) => void;
  isLoading: boolean;
  isLocked: boolean;
}

const { credit, mainHeading } = translationKeys.checkout.payment;

/** The step of the checkout that tells how the order is paid. */
export function PaymentSection(props: PaymentSectionProps) {
  const { getPaymentData, overrideBalanceChecked, isLoading, isLocked, getCheckoutData } = props;
  const { accountBalance, applicableBalance, isCoveredByBalance } = props;
  const [choice, setChoice] = useState<CheckoutPayment>({
    paymentMethod: CheckoutPaymentMethod.creditCard,
    useBalance: false,
  });
  const change = useCallback((part: CheckoutPayment) => {
    setChoice((old) => ({ ...old, ...part }));
  }, []);
  const writers = useMemo(
    () => ({
      setDefaultCard: (defaultCard?: SavedCard) => change({ defaultCard }),
      setPaymentId: (paymentId: string) => change({ paymentId }),
      setPaymentFees: (paymentFees: number) => change({ paymentFees }),
      setTaxFee: (taxFee: number) => change({ taxFee }),
    }),
    [change],
  );

  // A balance that covers the order takes the place of every other way to pay, until another
  // calculation says that it doesn't: a card has to pay the rest then.
  const { creditCard } = CheckoutPaymentMethod;
  const isPaidByBalance = Boolean(choice.useBalance) && isCoveredByBalance;
  if (isPaidByBalance && choice.paymentMethod !== creditCard) change({ paymentMethod: creditCard });
  const payment = useMemo(
    () => (isPaidByBalance ? { ...choice, paymentMethod: CheckoutPaymentMethod.balance } : choice),
    [isPaidByBalance, choice],
  );
  useStored(payment, props.paymentData, props.setPaymentData);

  useEffect(() => {
    if (overrideBalanceChecked) return;
    getPaymentData();
    change({ useBalance: false, paymentMethod: CheckoutPaymentMethod.creditCard });
  }, [overrideBalanceChecked, getPaymentData, change]);

  const canPayWithBalance = useDecision(FeatureFlagsEnum.payWithBalance).decision.enabled;
  const canPayWithCrypto = useDecision(FeatureFlagsEnum.payWithCrypto).decision.enabled;
  const hasFeeAlways = useDecision(FeatureFlagsEnum.noMinimumForCreditCardFee).decision.enabled;

  const setUseBalanceChecked = (useBalance: boolean) => {
    change({ useBalance });
    getCheckoutData(useBalance);
  };

  const optionFor = (paymentMethod: CheckoutPaymentMethodId, key: CostKey) => ({
    ...writers,
    isActive: payment.paymentMethod === paymentMethod,
    onSelectSection: () => change({ paymentMethod }),
    sectionFees: props.checkoutFees?.[key] ?? 0,
    taxFee: props.taxFees?.[key] ?? 0,
    isLoading,
    isLocked,
    disableClick: isPaidByBalance,
  });

  return (
    <View style={[CheckoutSectionStyles.sectionContainer, props.containerStyles]}>
      <CheckoutHeader
        sectionNumber={props.sectionNumber}
        title={appI18n.string(mainHeading)}
        containerStyles={CheckoutSectionStyles.sectionHeaderStyles}
      />
      {canPayWithBalance && accountBalance !== 0 && applicableBalance > 0 ? (
        <BalanceSection
          {...optionFor(CheckoutPaymentMethod.balance, 'wire')}
          totalBalance={accountBalance}
          applicableBalance={applicableBalance}
          useBalanceChecked={Boolean(payment.useBalance)}
          setUseBalanceChecked={setUseBalanceChecked}
        />
      ) : null}
      <CreditCardSection
        {...optionFor(CheckoutPaymentMethod.creditCard, 'creditCard')}
        cardDetails={props.cardDetails}
        getPaymentData={getPaymentData}
        setError={props.setError}
        setCVCRequired={props.setCVCRequired}
        cardElement={props.cardElement}
        setStripeElement={props.setStripeElement}
        setStripeAPI={props.setStripeAPI}
        infoTextForCCFees={appI18n.string(
          hasFeeAlways ? credit.infoText : credit.infoTextForOfferAboveTenThousand,
        )}
      />
      <ACHDebitSection
        {...optionFor(CheckoutPaymentMethod.ach, 'ach')}
        addACHAccountHandler={props.addACHAccountHandler}
        achClientId={props.achClientId}
        returnURL={props.ACHReturnURL}
        reloadCheckoutData={() => getCheckoutData(Boolean(payment.useBalance))}
      />
      <BankWireTransfer {...optionFor(CheckoutPaymentMethod.wire, 'wire')} />
      {canPayWithCrypto ? (
        <CryptoSection {...optionFor(CheckoutPaymentMethod.crypto, 'crypto')} />
      ) : null}
    </View>
  );
}
