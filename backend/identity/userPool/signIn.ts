/*
 * Takes a sign-in from its first request to its tokens. InitiateAuth settles a plain password or a
 * refresh token in one call; the password proof and the Pexa link return a challenge, which
 * RespondToAuthChallenge completes. Both password flows end in startSession, so the same account
 * checks hold for them.
 */
import { type Fields, fieldsOf, textOf } from '../../core/fields';
import type { Desk } from '../desk';
import { hasPassword } from '../people/passwords';
import type { User } from '../people/user';
import { invalidParameter, Refusal, wrongPassword } from '../refusal';
import { answerLink, startLink } from './linkChallenge';
import { type Operation, requireClient } from './operation';
import { askForProof, checkProof } from './passwordProof';

function requireAccount(parameters: Fields, desk: Desk): User {
  const user = desk.directory.account(textOf(parameters, 'USERNAME'));
  // Unlike the function of the same name in operation.ts, this one doesn't reveal that the address
  // is unknown.
  if (!user) throw wrongPassword();
  return user;
}

/** Somebody has shown the right password. */
function startSession(user: User, desk: Desk): Fields {
  // Reached only after the password was proven, so nobody else learns the account's state. An
  // account that is both unverified and expired is told of the first.
  if (!user.emailVerified) {
    throw new Refusal('UserNotConfirmedException', 'User is not confirmed.');
  }
  if (user.forceChangePassword) {
    throw new Refusal('PasswordResetRequiredException', 'Password reset required for the user');
  }
  return { AuthenticationResult: desk.sessions.start(user), ChallengeParameters: {} };
}

export const InitiateAuth: Operation = (request, desk) => {
  requireClient(request);
  const parameters = fieldsOf(request.AuthParameters);
  const flow = textOf(request, 'AuthFlow');
  switch (flow) {
    case 'USER_SRP_AUTH':
      return askForProof(requireAccount(parameters, desk), textOf(parameters, 'SRP_A'));
    case 'USER_PASSWORD_AUTH': {
      const user = requireAccount(parameters, desk);
      if (!hasPassword(user, textOf(parameters, 'PASSWORD'))) throw wrongPassword();
      return startSession(user, desk);
    }
    case 'REFRESH_TOKEN':
    case 'REFRESH_TOKEN_AUTH':
      // The renewed tokens come without a refresh token, so the client has to keep the one it
      // sent.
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

export const RespondToAuthChallenge: Operation = (request, desk) => {
  requireClient(request);
  const challenge = textOf(request, 'ChallengeName');
  switch (challenge) {
    case 'PASSWORD_VERIFIER':
      // checkProof uses up the proof even when it fails, so another try must begin again with
      // InitiateAuth.
      return startSession(checkProof(fieldsOf(request.ChallengeResponses)), desk);
    case 'CUSTOM_CHALLENGE':
      return answerLink(request, desk);
    default:
      throw invalidParameter(`${challenge} can't be answered.`);
  }
};

export const GetTokensFromRefreshToken: Operation = (request, desk) => {
  requireClient(request);
  return { AuthenticationResult: desk.sessions.renew(textOf(request, 'RefreshToken')) };
};

export const RevokeToken: Operation = (request, desk) => {
  requireClient(request);
  // An unknown token changes nothing and gets the same empty reply.
  desk.sessions.signOut(textOf(request, 'Token'));
  return {};
};
