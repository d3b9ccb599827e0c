import { AuthRepository } from '../../identity/AuthRepository';

type Reset = Parameters<typeof AuthRepository.forgotPasswordSubmit>[0];

export const sendPasswordResetCode = (user: { email: string }) =>
  AuthRepository.forgotPassword(user);

export const resetPassword = (reset: Reset) => AuthRepository.forgotPasswordSubmit(reset);

/** A forgotten password: a code by e-mail, then the new password with it. */
export const resetPasswordService = { sendPasswordResetCode, resetPassword };
