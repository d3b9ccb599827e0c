/*
 * Finds out whether the user has a card and a shipping address, stores each answer as a flag and
 * returns it to the caller. Both checks go through `check`, which judges a successful answer with
 * `isMet` and keeps "no" apart from "could not be found out".
 */
import { getStripePaymentInfo, getUserShippingAddress } from '../../api/account/cards';
import { type Outcome, toOutcome } from '../../api/http/failures';
import { toAddress } from '../../api/normalizers/cards';
import { checkIfUserHasShipping } from '../../utils/eligibility';
import { ActionTypes } from '../actionTypes';
import { type AnswerOrder, createAnswerOrder } from '../answerOrder';
import { record } from '../record';
import type { RootAction } from '../rootReducer';
import type { AppDispatch } from '../store';

/**
 * Separate from the counts of the account loads: those guard the stored cards and address, these
 * the flags made from them.
 */
const answers = { cards: createAnswerOrder(), address: createAnswerOrder() };

/** Ask whether the user has what bidding needs. */
export const bidderChecks = (dispatch: AppDispatch) => ({
  checkUserPaymentCards() {
    return check(
      dispatch,
      answers.cards,
      getStripePaymentInfo().then(toOutcome),
      ({ body }) => Boolean(body?.length),
      (hasPayment) => ({ type: ActionTypes.CHECK_PAYMENT_DETAILS, details: { hasPayment } }),
    );
  },

  checkUserShippingDetails() {
    return check(
      dispatch,
      answers.address,
      getUserShippingAddress().then(toAddress),
      checkIfUserHasShipping,
      (hasShipping) => ({ type: ActionTypes.CHECK_SHIPPING_DETAILS, details: { hasShipping } }),
    );
  },
});

interface Check {
  success: boolean;
  /** The service didn't say. */
  isUnknown?: boolean;
}

/** Notes whether the user has what bidding needs, unless nobody knows. */
async function check<Data>(
  dispatch: AppDispatch,
  order: AnswerOrder,
  call: Promise<Outcome<Data>>,
  isMet: (data: Data) => boolean,
  toAction: (isMet: boolean) => RootAction,
): Promise<Check> {
  // A failed call makes no action, so a flag that was true stays true.
  const outcome = await record(
    dispatch,
    call,
    (answer) => (answer.ok ? toAction(isMet(answer.data)) : undefined),
    order,
  );
  return outcome.ok ? { success: isMet(outcome.data) } : { success: false, isUnknown: true };
}
