/*
 * Asks the server for a code, has it check the one entered, and keeps the resulting grant in
 * storage. `verifyCode` writes that grant, and `getStatus` judges it by the clock without a
 * request. Failed requests are thrown again as an `Error` whose message is one of the
 * `StepUpErrors`, by which the window chooses its texts.
 */
import { isAxiosError } from 'axios';
import { apiClient } from '../../api/http/client';
import { getFailureBody, getFailureMessage, getFailureStatus } from '../../api/http/failures';
import { isRecord } from '../../api/normalizers/reply';
import { env } from '../../config/env';
import { followSession } from '../../platform/identity/sessionEntries';
import { type StepUpError, StepUpErrors } from './stepUpErrors';
import { isGrantValid, readGrant, removeGrant, writeGrant } from './stepUpGrant';

/**
 * In milliseconds, so 15 seconds.
 */
export const REQUEST_TIMEOUT = 15_000;

export type StepUpStatus = 'STEP_UP_COMPLETE' | 'STEP_UP_REQUIRED';

/**
 * Axios puts `timeoutErrorMessage` into the error of a request that took too long; `isTimeOut`
 * recognises it by that.
 */
const options = {
  baseURL: env.api.auth.stepUp,
  timeout: REQUEST_TIMEOUT,
  timeoutErrorMessage: StepUpErrors.REQUEST_TIMEOUT,
  headers: { useAccessToken: true },
};

const isTimeOut = (error: unknown) => getFailureMessage(error) === StepUpErrors.REQUEST_TIMEOUT;

/**
 * Gives undefined for anything but a record, so calls can be nested on a body of unknown shape.
 */
const fieldOf = (value: unknown, name: string) => (isRecord(value) ? value[name] : undefined);

function toVerificationError(error: unknown): StepUpError {
  // A grant that couldn't be stored ends here too, as it is written within the same `try`.
  if (!isAxiosError(error)) return StepUpErrors.NETWORK_ERROR;
  if (isTimeOut(error)) return StepUpErrors.REQUEST_TIMEOUT;
  switch (getFailureStatus(error)) {
    case 400: {
      const reason = fieldOf(fieldOf(getFailureBody(error), 'data'), 'error');
      const { EXPIRED_VERIFICATION_CODE, INVALID_VERIFICATION_CODE } = StepUpErrors;
      // Any other reason counts as a wrong code: `{ data: { error: 'other' } }` gives
      // INVALID_VERIFICATION_CODE.
      return reason === EXPIRED_VERIFICATION_CODE ? reason : INVALID_VERIFICATION_CODE;
    }
    case 401:
      return StepUpErrors.EXPIRED_VERIFICATION_CODE;
    case 429:
      return StepUpErrors.TOO_MANY_ATTEMPTS;
    default:
      return StepUpErrors.NETWORK_ERROR;
  }
}

function toStartError(error: unknown): StepUpError {
  // Comes before the status, since a request that timed out has no answer to take one from.
  if (isTimeOut(error)) return StepUpErrors.REQUEST_TIMEOUT;
  const status = getFailureStatus(error);
  if (status === undefined) return StepUpErrors.NETWORK_ERROR;
  // This endpoint names its reason under `Error.Code`, unlike the `data.error` of a verification.
  const errorCode = fieldOf(fieldOf(getFailureBody(error), 'Error'), 'Code');
  console.error('initiateStepUp error:', { status, errorCode });
  switch (status) {
    case 400:
      return errorCode === 'LimitExceededException'
        ? StepUpErrors.LIMIT_EXCEEDED
        : StepUpErrors.INVALID_REQUEST;
    case 401:
      return StepUpErrors.EXPIRED_VERIFICATION_CODE;
    case 429:
      return StepUpErrors.TOO_MANY_ATTEMPTS;
    case 500:
      return StepUpErrors.SERVER_ERROR;
    default:
      return StepUpErrors.UNKNOWN_SERVER_ERROR;
  }
}

export const StepUpRepository = {
  async getStatus(): Promise<{ status: StepUpStatus }> {
    // Rejects when the stored text isn't JSON; `stepUpService.checkStatus` turns that into
    // STEP_UP_REQUIRED.
    return { status: isGrantValid(await readGrant()) ? 'STEP_UP_COMPLETE' : 'STEP_UP_REQUIRED' };
  },

  /** Lets the user change sensitive data for a while. */
  async verifyCode(verificationCode: string): Promise<void> {
    // The grant runs from before the request: the server's own can't end earlier.
    const verifyDate = new Date().toISOString();
    const isCurrent = followSession();
    try {
      const { data } = await apiClient.post<object>('/verify', { verificationCode }, options);
      // A reply that comes after its session has ended isn't stored, or the next user would
      // inherit the proof. `verifyDate` stands last so that no field of the reply can replace it.
      if (isCurrent()) await writeGrant({ ...data, verifyDate });
    } catch (error) {
      throw new Error(toVerificationError(error));
    }
  },

  /** Has a code e-mailed to the user. */
  async initiateStepUp(): Promise<unknown> {
    try {
      return (await apiClient.post<unknown>('/initiate', {}, options)).data;
    } catch (error) {
      throw new Error(toStartError(error));
    }
  },

  clearStepUpState: removeGrant,
};
