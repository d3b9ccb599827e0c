import { announce } from './events';
import { callUserPool, storeTokens } from './userPool';

/** A sign-in that waits for an answer. The service takes each answer with the newest `session`. */
export interface SignInChallenge {
  username: string;
  session: string;
}

type Reply = Record<string, unknown>;

/**
 * Begins a sign-in without a password, beside the session that there may be: the library itself
 * signs in nobody while somebody is.
 */
export async function startChallenge(username: string): Promise<SignInChallenge> {
  const reply = await callUserPool('InitiateAuth', {
    AuthFlow: 'CUSTOM_AUTH',
    AuthParameters: { USERNAME: username },
  });
  const { USERNAME } = (reply.ChallengeParameters ?? {}) as Reply;
  return { username: String(USERNAME ?? username), session: String(reply.Session) };
}

/** Answers the challenge. Gives true when that completes the sign-in, whose session then counts. */
export async function answerChallenge(
  challenge: SignInChallenge,
  answer: string,
  clientMetadata: Record<string, string>,
): Promise<boolean> {
  const reply = await callUserPool('RespondToAuthChallenge', {
    ChallengeName: 'CUSTOM_CHALLENGE',
    Session: challenge.session,
    ChallengeResponses: { USERNAME: challenge.username, ANSWER: answer },
    ClientMetadata: clientMetadata,
  });
  if (!reply.AuthenticationResult) {
    challenge.session = String(reply.Session);
    return false;
  }
  const { AccessToken, IdToken, RefreshToken } = reply.AuthenticationResult as Reply;
  await storeTokens({
    accessToken: String(AccessToken),
    idToken: String(IdToken),
    refreshToken: String(RefreshToken),
  });
  announce('signIn');
  return true;
}
