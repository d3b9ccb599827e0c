import { type Fields, fieldsOf, textOf } from '../../core/fields';
import type { Desk } from '../desk';
import { hasPassword } from '../people/passwords';
import { invalidParameter, Refusal, wrongPassword } from '../refusal';
import type { Tokens } from '../sessions';
import { startLink } from './linkChallenge';
import { type Operation, requireClient } from './operation';

async function signInWithPassword(parameters: Fields, desk: Desk): Promise<Tokens> {
  const user = desk.directory.account(textOf(parameters, 'USERNAME'));
  if (!user || !(await hasPassword(user, textOf(parameters, 'PASSWORD')))) throw wrongPassword();
  if (!user.emailVerified) {
    throw new Refusal('UserNotConfirmedException', 'User is not confirmed.');
  }
  if (user.forceChangePassword) {
    throw new Refusal('PasswordResetRequiredException', 'Password reset required for the user');
  }
  return desk.sessions.start(user);
}

export const InitiateAuth: Operation = async (request, desk) => {
  requireClient(request);
  const parameters = fieldsOf(request.AuthParameters);
  const flow = textOf(request, 'AuthFlow');
  switch (flow) {
    case 'USER_PASSWORD_AUTH':
      return {
        AuthenticationResult: await signInWithPassword(parameters, desk),
        ChallengeParameters: {},
      };
    case 'REFRESH_TOKEN':
    case 'REFRESH_TOKEN_AUTH':
      return {
        AuthenticationResult: desk.sessions.renew(textOf(parameters, 'REFRESH_TOKEN')),
        ChallengeParameters: {},
      };
    case 'CUSTOM_AUTH':
      return startLink(textOf(parameters, 'USERNAME'), desk);
    default:
      throw invalidParameter(`${flow} flow not enabled for this client`);
  }
};

export const GetTokensFromRefreshToken: Operation = (request, desk) => {
  requireClient(request);
  return { AuthenticationResult: desk.sessions.renew(textOf(request, 'RefreshToken')) };
};

export const RevokeToken: Operation = (request, desk) => {
  requireClient(request);
  desk.sessions.signOut(textOf(request, 'Token'));
  return {};
};
