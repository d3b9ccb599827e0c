/*
 * Lets the user choose between the balance and a card for an offer. On mounting it asks for the
 * transactions, which make the balance known, and holds back the choices until they arrive if the
 * balance may be used at all. The tick for the balance lives with the caller and is preset from
 * here, while this component keeps just the loading state and whether a card is being added.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { FeatureFlagsEnum } from '../../../flags/featureFlag';
import useDecision from '../../../flags/useDecision';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import { OrvText } from '../../../ui/orv/OrvText';
import { fontSize, grays } from '../../../ui/theme/tokens';
import { BalanceSection } from '../../paying/BalanceSection';
import { CreditCardSection, type CreditCardSectionProps } from '../../paying/CreditCardSection';

export interface MakeOfferPaymentProps
  extends Pick<
    CreditCardSectionProps,
    | 'cardDetails'
    | 'getPaymentData'
    | 'card'
    | 'chooseCard'
    | 'setError'
    | 'cardElement'
    | 'setStripeElement'
    | 'setStripeAPI'
  > {
  accountBalance: number;
  /** The part of the balance that would be used. */
  payWithBalanceAmount: number;
  /**
   * Has to keep its identity between renders, because the effect that loads the balance runs again
   * whenever it changes.
   */
  getTransactions: () => Promise<unknown>;
  useBalanceChecked: boolean;
  setUseBalanceChecked: (isChecked: boolean) => void;
  /** The balance pays everything. */
  disableNonBalanceSections: boolean;
}

const { paymentMethodHelperText, paymentHold } = translationKeys.fixedPrice.checkout;
const { infoText, infoTextForOfferAboveTenThousand } = translationKeys.checkout.payment.credit;

/** Where the user chooses what pays an offer once it is accepted. */
export function MakeOfferPayment(props: MakeOfferPaymentProps) {
  // What isn't taken out here is passed on to CreditCardSection as a whole.
  const { accountBalance, getTransactions, useBalanceChecked, setUseBalanceChecked, ...section } =
    props;
  const canUseBalance = useDecision(FeatureFlagsEnum.payWithBalance).decision.enabled;
  const hasCardFee = useDecision(FeatureFlagsEnum.creditCardPaymentFee).decision.enabled;
  // Matters only while the card fee is on: it chooses between the text for all offers and the one
  // for offers above ten thousand.
  const isFeeForAll = useDecision(FeatureFlagsEnum.noMinimumForCreditCardFee).decision.enabled;
  const [isAddingCard, setIsAddingCard] = useState<boolean>();
  const hasBalance = canUseBalance && accountBalance > 0;

  // They tell the balance, for which only who may pay with it has to wait.
  const [isLoadingBalance, setIsLoadingBalance] = useState(true);
  // Uses finally so that the spinner also ends when the request fails; the cards can then still be
  // chosen.
  useEffect(() => {
    getTransactions().finally(() => setIsLoadingBalance(false));
  }, [getTransactions]);
  // Without the flag the cards show at once, though the request still goes out.
  const isLoading = canUseBalance && isLoadingBalance;
  // Ticks the balance as soon as there is one to use and unticks it when there is none. It runs on
  // mounting and when hasBalance changes, so a later choice by the user stands. A setter that
  // changed on each render would undo that choice.
  useEffect(() => setUseBalanceChecked(hasBalance), [hasBalance, setUseBalanceChecked]);

  return (
    <>
      <OrvText style={styles.note}>{appI18n.string(paymentMethodHelperText)}</OrvText>
      <OrvText style={styles.note}>{appI18n.string(paymentHold)}</OrvText>
      {isLoading ? <ActivityIndicator size="large" color={grays.otherTextGray} /> : null}
      {hasBalance && !isLoading ? (
        <BalanceSection
          totalBalance={accountBalance}
          applicableBalance={props.payWithBalanceAmount}
          useBalanceChecked={useBalanceChecked}
          setUseBalanceChecked={setUseBalanceChecked}
          noLeftMargin
        />
      ) : null}
      {isLoading ? null : (
        <CreditCardSection
          {...section}
          isAddingCard={isAddingCard}
          setIsAddingCard={setIsAddingCard}
          isActive
          disableClick={props.disableNonBalanceSections}
          accordionStyles={styles.section}
          shouldNotShowArrow
          shouldShowBackButtonForNewPayment
          uniqueIDForCVC="Make-Offer"
          infoTextForCCFees={
            hasCardFee
              ? appI18n.string(isFeeForAll ? infoText : infoTextForOfferAboveTenThousand)
              : undefined
          }
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  note: { marginBottom: 12, fontSize: fontSize.normal, lineHeight: 20 },
  section: { marginLeft: 0 },
});
