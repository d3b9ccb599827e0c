/*
 * Joins the saved cards and balance in the store with the chosen card and its CVC check. `inputs`
 * carries what a payment form shows and changes, while `checkPayment` judges the same choice, so
 * both work on one state. A problem found goes to `toast`, which the form also gets as `setError`.
 */
import { useEffect } from 'react';
import { ToasterType } from '../../../config/enums';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { getAccountBalance } from '../../../store/accountSelectors';
import { accountOperations } from '../../../store/connectors/withAccount';
import { useAppSelector, useOperations } from '../../../store/hooks';
import { useCardChoice } from '../../paying/useCardChoice';
import { useCvcCheck } from '../../paying/useCvcCheck';

/** How an offer is paid once it is accepted. The choice outlasts the modal in which it is made. */
export function useOfferPayment(
  userId: string | undefined,
  toast: (type: ToasterType, text: string) => void,
) {
  const { fetchUserPaymentCards, getTransactions } = useOperations(accountOperations);
  const cardDetails = useAppSelector(({ account }) => account.userData?.userCardDetails);
  const accountBalance = useAppSelector(getAccountBalance) ?? 0;
  const { card, chooseCard, isCvcRequired } = useCardChoice(cardDetails);
  const { cvcInputs, checkCvc } = useCvcCheck(isCvcRequired);
  // Runs once the user id is known and again when it changes; without a user, no cards are
  // requested.
  useEffect(() => {
    if (userId) fetchUserPaymentCards();
  }, [userId, fetchUserPaymentCards]);

  /** Whether the chosen card can pay. If not, the user is told why. */
  const checkPayment = async (): Promise<boolean> => {
    // With no card there is no CVC to check, so the missing card is the problem told. Otherwise
    // `checkCvc` resolves to a text if something is wrong; an empty result lets the payment pass.
    const problem = card
      ? await checkCvc()
      : appI18n.string(translationKeys.checkout.errorFields.noCC);
    if (problem) toast(ToasterType.error, problem);
    return !problem;
  };

  return {
    defaultCard: card,
    checkPayment,
    inputs: {
      accountBalance,
      cardDetails,
      getPaymentData: fetchUserPaymentCards,
      getTransactions,
      card,
      chooseCard,
      setError: toast,
      ...cvcInputs,
    },
  };
}

/**
 * Derived from the hook, so a field added to `inputs` reaches users of this type by itself.
 */
export type OfferPayment = ReturnType<typeof useOfferPayment>;
