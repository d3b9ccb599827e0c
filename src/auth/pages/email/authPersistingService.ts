import { AuthRepository } from '../../identity/AuthRepository';

/** The e-mail address that the user asked this device to remember. */
export const authPersistingService = {
  saveLastEmail: (email: string) => AuthRepository.saveLastEmail(email),
  getLastEmail: () => AuthRepository.getLastEmail(),
};
