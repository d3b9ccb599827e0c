import { toOutcome } from '../api/http/failures';
import type { AnswerOrder } from './answerOrder';
import type { RootAction } from './rootReducer';
import type { AppDispatch, RootState } from './store';

const readUserId = (_: AppDispatch, getState: () => RootState) => getState().session.user?.id;

/**
 * Waits for a call of the signed-in user and dispatches what it brought, if anything. What arrives
 * after that user has gone is dropped: the next user of the phone must not see it. With an order, an
 * answer that no longer counts changes nothing either.
 */
export async function record<Result>(
  dispatch: AppDispatch,
  call: Promise<Result>,
  toAction: (result: Result) => RootAction | undefined,
  order?: AnswerOrder,
): Promise<Result> {
  const userId = dispatch(readUserId);
  const isInOrder = order?.start();
  const result = await call;
  const action = toAction(result);
  const isUserGone = userId !== undefined && dispatch(readUserId) !== userId;
  if (action && !isUserGone && isInOrder?.() !== false) dispatch(action);
  return result;
}

/** Loads a part of the store. Without an action for it, a failure leaves what is there. */
export async function recordLoad<Answer>(
  dispatch: AppDispatch,
  order: AnswerOrder,
  call: Promise<Answer>,
  onSuccess: (answer: Answer) => RootAction,
  onFailure?: RootAction,
): Promise<{ success: boolean }> {
  const toAction = (answer: Answer) => {
    const outcome = toOutcome(answer);
    return outcome.ok ? onSuccess(outcome.data) : onFailure;
  };
  return { success: toOutcome(await record(dispatch, call, toAction, order)).ok };
}
