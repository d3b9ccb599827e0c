import { useEffect, useEffectEvent, useState } from 'react';
import { useIsUnderWay, useSendingKey } from '../../auth/session/underWay';
import { useOutcome } from '../../auth/session/useOutcome';
import { useAction } from '../../ui/useAction';
import { joinPayment, type Payer } from './orderPayments';
import { askWhetherPaid, findJustPaid, type PaymentOutcome } from './paidOrders';
import { describePayment, nameOrder } from './paymentTexts';

/**
 * Runs one payment of the order at a time, also one that was started before the screen was opened.
 * `onFailure` is told why it isn't paid while the screen is in front; in every other case a toast
 * tells what became of it.
 */
export function usePayment(orderId: string | undefined, onFailure: (text: string) => void) {
  const { follow } = useOutcome();
  const key = useSendingKey('payment', orderId);
  const isUnderWay = useIsUnderWay(key);
  const [outcome, setOutcome] = useState<PaymentOutcome>();

  const makePayer = (): Payer | undefined => {
    if (!orderId || !key) return undefined;
    const { isSenderHere, tell } = follow(nameOrder(orderId));
    const hear = (news: PaymentOutcome) => {
      setOutcome(news);
      const { isPaid, errorMessage } = news;
      if (isPaid === false && !errorMessage) return;
      const isToldHere = tell(describePayment(news));
      if (isToldHere && errorMessage) onFailure(errorMessage);
    };
    return { orderId, key, isSenderHere, hear };
  };
  const join = useEffectEvent(async () => {
    const payer = makePayer();
    if (!payer) return;
    const justPaid = await findJustPaid(payer.key);
    if (justPaid) setOutcome({ ...justPaid, isElsewhere: true });
    else joinPayment(payer);
  });
  useEffect(() => {
    if (key) join();
  }, [key]);

  const { run: pay, isRunning: isPreparing } = useAction(
    async (how: (payer: Payer) => Promise<void>) => {
      const payer = makePayer();
      if (payer) await how(payer);
    },
  );

  /** For an order that can't be calculated any more. */
  const lookUp = async () => {
    const found = orderId && key ? await askWhetherPaid({ orderId, key }) : undefined;
    if (found?.isPaid) setOutcome(found);
  };

  return {
    pay,
    lookUp,
    isPaying: isPreparing || isUnderWay,
    isPaid: Boolean(outcome?.isPaid),
    isPaidElsewhere: Boolean(outcome?.isPaid && outcome.isElsewhere),
    /** Stands in the checkout for as long as it is true. */
    note: outcome && outcome.isPaid !== false ? describePayment(outcome).title : undefined,
  };
}

export type OrderPayment = ReturnType<typeof usePayment>;
