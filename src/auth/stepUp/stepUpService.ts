import { StepUpRepository, type StepUpStatus } from './StepUpRepository';

/**
 * The second proof of identity that sensitive changes need. Failures carry one of the
 * `StepUpErrors` as their message.
 */
export const stepUpService = {
  /** A grant that can't be read counts as none. */
  checkStatus: (): Promise<{ status: StepUpStatus }> =>
    StepUpRepository.getStatus().catch(() => ({ status: 'STEP_UP_REQUIRED' })),
  initiate: StepUpRepository.initiateStepUp,
  verifyCode: StepUpRepository.verifyCode,
  resendCode: StepUpRepository.initiateStepUp,
  clearState: StepUpRepository.clearStepUpState,
};
