/*
 * Registers an account and proves its email address with a code. Signing up stores a user and
 * sends a code filed under 'sign-up'; confirming checks and spends that code, then sets
 * emailVerified, which ends the path. The operations share their state through the desk's
 * directory and codes, and a thrown refusal stops the steps after it.
 */
import { textOf } from '../../core/fields';
import type { Desk } from '../desk';
import { checkPasswordRules, hashPassword } from '../people/passwords';
import { createUser } from '../people/user';
import { invalidParameter, Refusal } from '../refusal';
import {
  deliveryTo,
  type Operation,
  readAttributes,
  requireAccount,
  requireClient,
  requireRightCode,
  requireSent,
} from './operation';
import { checkAttributes, profileFrom } from './profile';

/**
 * A missing or empty number passes, so accounts without a phone never clash with each other.
 */
function requireUnusedPhoneNumber(phoneNumber: string | undefined, desk: Desk): void {
  if (!phoneNumber || !desk.directory.hasPhoneNumber(phoneNumber)) return;
  throw new Refusal(
    'UserLambdaValidationException',
    'PreSignUp failed with error An account with this phone number already exists.',
  );
}

export const SignUp: Operation = (request, desk) => {
  requireClient(request);
  const email = textOf(request, 'Username').trim();
  if (!/^\S+@\S+\.\S+$/.test(email)) throw invalidParameter('Username should be an email.');
  const password = textOf(request, 'Password');
  checkPasswordRules(password);
  const passwords = [hashPassword(password)];
  if (desk.directory.account(email)) {
    throw new Refusal('UsernameExistsException', 'An account with the given email already exists.');
  }
  const attributes = readAttributes(request.UserAttributes);
  checkAttributes(attributes);
  const profile = profileFrom(attributes);
  requireUnusedPhoneNumber(profile.phoneNumber, desk);

  // The checks stand above this line, so a refused request adds no user and sends no code.
  const user = desk.directory.add(createUser({ ...profile, email, passwords }));
  desk.codes.send('sign-up', user);
  return { UserConfirmed: false, UserSub: user.id, CodeDeliveryDetails: deliveryTo(email) };
};

export const ConfirmSignUp: Operation = (request, desk) => {
  const user = requireAccount(request, desk);
  // This flag alone tells a confirmed user from a waiting one.
  if (user.emailVerified) {
    throw new Refusal(
      'NotAuthorizedException',
      'User cannot be confirmed. Current status is CONFIRMED',
    );
  }
  requireRightCode(desk.codes.check('sign-up', user, textOf(request, 'ConfirmationCode')));
  desk.codes.spend('sign-up', user);
  user.emailVerified = true;
  return {};
};

export const ResendConfirmationCode: Operation = (request, desk) => {
  const user = requireAccount(request, desk);
  if (user.emailVerified) throw invalidParameter('User is already confirmed.');
  requireSent(desk.codes.send('sign-up', user));
  return { CodeDeliveryDetails: deliveryTo(user.email) };
};
