import type { RootAction } from './rootReducer';
import type { AppDispatch, RootState } from './store';

const readUserId = (_: AppDispatch, getState: () => RootState) => getState().session.user?.id;

/**
 * Waits for a call of the signed-in user and dispatches what it brought, if anything. What arrives
 * after that user has gone is dropped: the next user of the phone must not see it.
 */
export async function record<Result>(
  dispatch: AppDispatch,
  call: Promise<Result>,
  toAction: (result: Result) => RootAction | undefined,
): Promise<Result> {
  const userId = dispatch(readUserId);
  const result = await call;
  const action = toAction(result);
  const isUserGone = userId !== undefined && dispatch(readUserId) !== userId;
  if (action && !isUserGone) dispatch(action);
  return result;
}

/** The same for calls that tell by their status code whether they succeeded. */
export async function recordByStatus<Result extends { statusCode: number }>(
  dispatch: AppDispatch,
  call: Promise<Result>,
  onSuccess: (result: Result) => RootAction,
  onFailure?: RootAction,
): Promise<{ success: boolean }> {
  const { statusCode } = await record(dispatch, call, (result) =>
    result.statusCode === 200 ? onSuccess(result) : onFailure,
  );
  return { success: statusCode === 200 };
}
