import { useCallback, useEffect, useState } from 'react';
import { useIsSessionActive } from '../../auth/session/useIsSessionActive';
import type { BankAccount } from '../../platform/payments/bank';
import { accountOperations } from '../../store/connectors/withAccount';
import { useAppSelector, useOperations } from '../../store/hooks';
import type { CheckoutPaymentMethodId } from '../../types/checkout';
import { useCardChoice } from '../paying/useCardChoice';

/**
 * How an order is paid. The choice stands here only: the sections that show and change it come and go
 * with the calculation.
 */
export function usePaymentChoice() {
  const { fetchUserPaymentCards } = useOperations(accountOperations);
  const cards = useAppSelector(({ account }) => account.userData?.userCardDetails);
  const { isLoggedIn } = useIsSessionActive();
  const [areCardsLoading, setAreCardsLoading] = useState(true);
  const loadCards = useCallback(async () => {
    setAreCardsLoading(true);
    await fetchUserPaymentCards();
    setAreCardsLoading(false);
  }, [fetchUserPaymentCards]);
  useEffect(() => {
    if (isLoggedIn) loadCards();
  }, [isLoggedIn, loadCards]);

  const [method, chooseMethod] = useState<CheckoutPaymentMethodId>('credit_card');
  const [bankAccount, linkBankAccount] = useState<BankAccount>();
  /** The balance pays what it can, and the chosen way the rest. */
  const [useBalance, setUseBalance] = useState(false);
  const [isAddingCard, setIsAddingCard] = useState<boolean>();

  const cardChoice = useCardChoice(cards);
  const ids: { [method in CheckoutPaymentMethodId]?: string } = {
    credit_card: cardChoice.card?.id,
    ach: bankAccount?.payment_method,
  };

  return {
    ...cardChoice,
    /** What pays, where it has an id. */
    idFor: (paymentMethod: CheckoutPaymentMethodId) => ids[paymentMethod] ?? '',
    cards,
    loadCards,
    /** What shall pay hasn't come yet: the first card, or one that was just added. */
    isCardLoading: areCardsLoading && !cardChoice.card,
    isAddingCard,
    setIsAddingCard,
    method,
    chooseMethod,
    bankAccount,
    linkBankAccount,
    useBalance,
    setUseBalance,
  };
}

export type PaymentChoice = ReturnType<typeof usePaymentChoice>;
