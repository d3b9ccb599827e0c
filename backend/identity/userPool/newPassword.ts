/*
 * Replaces a password, either with an e-mailed code or, for someone signed in, with the previous
 * password. ConfirmForgotPassword also finishes the migration of an older account.
 */
import { textOf } from '../../core/fields';
import { hasPassword, replacePassword } from '../people/passwords';
import { CURRENT_VERSION } from '../people/user';
import { invalidParameter, Refusal, wrongPassword } from '../refusal';
import {
  deliveryTo,
  type Operation,
  requireAccount,
  requireRightCode,
  requireSent,
  requireSignedIn,
} from './operation';

export const ForgotPassword: Operation = (request, desk) => {
  const user = requireAccount(request, desk);
  // An account without a version needs only readyToMigrate; the check for a verified address below
  // doesn't apply to it.
  if (!user.velmorVersion && !user.readyToMigrate) {
    throw new Refusal(
      'NotAuthorizedException',
      'User password cannot be reset in the current state.',
    );
  }
  if (user.velmorVersion && !user.emailVerified) {
    throw invalidParameter('Cannot reset password for the user as there is no verified email');
  }
  requireSent(desk.codes.send('password-reset', user));
  return { CodeDeliveryDetails: deliveryTo(user.email) };
};

export const ConfirmForgotPassword: Operation = (request, desk) => {
  const user = requireAccount(request, desk);
  requireRightCode(desk.codes.check('password-reset', user, textOf(request, 'ConfirmationCode')));
  // Comes before the code is spent, so if the new password is refused with an exception, the code
  // isn't used up.
  replacePassword(user, textOf(request, 'Password'));
  desk.codes.spend('password-reset', user);
  user.forceChangePassword = false;
  // The code came by e-mail, so using it proves the address too.
  user.emailVerified = true;
  user.velmorVersion = CURRENT_VERSION;
  return {};
};

export const ChangePassword: Operation = (request, desk) => {
  const user = requireSignedIn(request, desk);
  if (!hasPassword(user, textOf(request, 'PreviousPassword'))) throw wrongPassword();
  replacePassword(user, textOf(request, 'ProposedPassword'));
  return {};
};
