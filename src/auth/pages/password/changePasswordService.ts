import { AuthRepository } from '../../identity/AuthRepository';

/** Replaces the password of whoever is signed in. */
export const changePasswordService = (currentPassword: string, newPassword: string) =>
  AuthRepository.changePassword(currentPassword, newPassword);
