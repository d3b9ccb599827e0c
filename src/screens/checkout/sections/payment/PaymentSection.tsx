/*
 * Lays out the ways to pay as sections that share one choice. It holds no state: it reads the
 * method, cards and bank account from `choice` and reports each press back, so a section opens
 * when the parent renders with the new choice. Feature flags decide whether balance and crypto can
 * appear, while card, bank debit and wire are always listed. When the balance covers the order, no
 * method is active and none can be pressed, but the choice beneath is left as it was.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { ToasterType } from '../../../../config/enums';
import { FeatureFlagsEnum } from '../../../../flags/featureFlag';
import useDecision from '../../../../flags/useDecision';
import { appI18n } from '../../../../i18n/i18n';
import { translationKeys } from '../../../../i18n/laterTexts';
import type { CheckoutPaymentMethodId } from '../../../../types/checkout';
import { BalanceSection } from '../../../paying/BalanceSection';
import { CreditCardSection, type CreditCardSectionProps } from '../../../paying/CreditCardSection';
import type { PaymentChoice } from '../../usePaymentChoice';
import { CheckoutHeader } from '../CheckoutHeader';
import { CheckoutSectionStyles } from '../CheckoutSectionStyles';
import { ACHDebitSection } from './ach/ACHDebitSection';
import { BankWireTransfer } from './BankWireTransfer';
import { CryptoSection } from './CryptoSection';

/** The ways to pay. */
export const CheckoutPaymentMethod = {
  creditCard: 'credit_card',
  ach: 'ach',
  wire: 'wire',
  balance: 'balance',
  crypto: 'crypto',
} as const satisfies Record<string, CheckoutPaymentMethodId>;

/**
 * The three card props are picked from the card section's own type, so a change there shows up
 * here at compile time. They are passed on untouched.
 */
interface PaymentSectionProps
  extends Pick<CreditCardSectionProps, 'cardElement' | 'setStripeElement' | 'setStripeAPI'> {
  sectionNumber: number;
  containerStyles?: StyleProp<ViewStyle>;
  /** The choice that is shown and changed here. */
  choice: PaymentChoice;
  accountBalance: number;
  /**
   * What of the balance can go towards this order. At 0 or below, the balance section is not
   * shown.
   */
  applicableBalance: number;
  /** The balance pays everything, in place of what was chosen. */
  isCoveredByBalance: boolean;
  /**
   * The tick is read from `choice.useBalance` but changed through this, not through `choice`.
   */
  setUseBalance: (useBalance: boolean) => void;
  addACHAccountHandler: () => void;
  /**
   * May be missing, for instance before the order has loaded. The window for linking a bank
   * account then has no form in it.
   */
  achClientId?: string;
  ACHReturnURL: string;
  /** Calculates the order anew. */
  reloadCheckoutData: () => Promise<unknown>;
  setError: (type: ToasterType, text: string) => void;
  isLoading: boolean;
  isLocked: boolean;
}

const { credit, mainHeading } = translationKeys.checkout.payment;

/** The step of the checkout that tells how the order is paid. */
export function PaymentSection(props: PaymentSectionProps) {
  const { choice, accountBalance, applicableBalance, isCoveredByBalance } = props;
  const { isLoading, isLocked } = props;
  const canPayWithBalance = useDecision(FeatureFlagsEnum.payWithBalance).decision.enabled;
  const canPayWithCrypto = useDecision(FeatureFlagsEnum.payWithCrypto).decision.enabled;
  // Picks the text about card fees and nothing else; no fee is worked out here.
  const hasFeeAlways = useDecision(FeatureFlagsEnum.noMinimumForCreditCardFee).decision.enabled;

  // Builds the props that all methods have in common, so they follow the same rules. With 'wire'
  // chosen, only the wire section gets `isActive` true. If the balance then covers the order, wire
  // becomes false too and `disableClick` is true for each of them, and chosen again once the
  // balance no longer covers it.
  const optionFor = (method: CheckoutPaymentMethodId) => ({
    isActive: !isCoveredByBalance && choice.method === method,
    // Reports the press and opens nothing by itself; `isActive` follows from the choice on the
    // next render.
    onSelectSection: () => choice.chooseMethod(method),
    isLoading,
    isLocked,
    disableClick: isCoveredByBalance,
  });

  // The balance needs its flag, an account balance other than 0 and an applicable part above 0. A
  // balance of 50 with 0 applicable shows nothing, and with 20 applicable it shows the section.
  // The crypto section needs its flag alone.
  return (
    <View style={[CheckoutSectionStyles.sectionContainer, props.containerStyles]}>
      <CheckoutHeader
        sectionNumber={props.sectionNumber}
        title={appI18n.string(mainHeading)}
        containerStyles={CheckoutSectionStyles.sectionHeaderStyles}
      />
      {canPayWithBalance && accountBalance !== 0 && applicableBalance > 0 ? (
        <BalanceSection
          totalBalance={accountBalance}
          applicableBalance={applicableBalance}
          useBalanceChecked={choice.useBalance}
          setUseBalanceChecked={props.setUseBalance}
          isLoading={isLoading}
          isLocked={isLocked}
        />
      ) : null}
      <CreditCardSection
        {...optionFor(CheckoutPaymentMethod.creditCard)}
        cardDetails={choice.cards}
        getPaymentData={choice.loadCards}
        card={choice.card}
        chooseCard={choice.chooseCard}
        isAddingCard={choice.isAddingCard}
        setIsAddingCard={choice.setIsAddingCard}
        setError={props.setError}
        cardElement={props.cardElement}
        setStripeElement={props.setStripeElement}
        setStripeAPI={props.setStripeAPI}
        infoTextForCCFees={appI18n.string(
          hasFeeAlways ? credit.infoText : credit.infoTextForOfferAboveTenThousand,
        )}
      />
      <ACHDebitSection
        {...optionFor(CheckoutPaymentMethod.ach)}
        account={choice.bankAccount}
        setAccount={choice.linkBankAccount}
        addACHAccountHandler={props.addACHAccountHandler}
        achClientId={props.achClientId}
        returnURL={props.ACHReturnURL}
        reloadCheckoutData={props.reloadCheckoutData}
      />
      <BankWireTransfer {...optionFor(CheckoutPaymentMethod.wire)} />
      {canPayWithCrypto ? <CryptoSection {...optionFor(CheckoutPaymentMethod.crypto)} /> : null}
    </View>
  );
}
