import { useEffect, useState } from 'react';
import { type Outcome, unknownOutcome, useOutcome } from '../../auth/session/useOutcome';
import { appI18n } from '../../i18n/i18n';
import { translationKeys } from '../../i18n/laterTexts';
import { useAction } from '../../ui/useAction';
import { type HearPayment, isBeingPaid, joinPayment } from './orderPayments';
import { askWhetherPaid, getPaidHeading, type PaymentOutcome } from './paidOrders';

const { id: orderNumber } = translationKeys.Account.userOrder;

/** How a payment ended, as the checkout or a toast tells it. */
function describe({ isPaid, paymentMethod, errorMessage = '' }: PaymentOutcome): Outcome {
  if (isPaid === undefined) return unknownOutcome;
  return { isDone: isPaid, title: isPaid ? getPaidHeading(paymentMethod) : errorMessage };
}

/**
 * Runs one payment of the order at a time, also one that was started before the screen was opened.
 * `onFailure` is told why it isn't paid while the screen is in front; in every other case a toast
 * tells what became of it.
 */
export function usePayment(orderId: string | undefined, onFailure: (text: string) => void) {
  const { follow } = useOutcome();
  const [outcome, setOutcome] = useState<PaymentOutcome>();

  const { run: pay, isRunning: isPaying } = useAction(
    async (how: (hear: HearPayment) => Promise<void> | undefined) => {
      setOutcome(undefined);
      const { tell } = follow(`${appI18n.string(orderNumber)} ${orderId}`);
      await how((news) => {
        setOutcome(news);
        const isToldHere = tell(describe(news));
        if (isToldHere && news.errorMessage) onFailure(news.errorMessage);
      });
    },
  );
  useEffect(() => {
    if (orderId && isBeingPaid(orderId)) pay((hear) => joinPayment(orderId, hear));
  }, [orderId, pay]);

  /** For an order that can't be calculated any more. */
  const lookUp = async () => {
    const found = orderId ? await askWhetherPaid(orderId) : undefined;
    if (found?.isPaid) setOutcome(found);
  };

  return {
    pay,
    lookUp,
    isPaying,
    isPaid: Boolean(outcome?.isPaid),
    isPaidElsewhere: Boolean(outcome?.isPaid && outcome.isElsewhere),
    /** Stands in the checkout for as long as it is true. */
    note: outcome && outcome.isPaid !== false ? describe(outcome).title : undefined,
  };
}

export type OrderPayment = ReturnType<typeof usePayment>;
