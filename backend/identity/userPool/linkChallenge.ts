/*
 * Runs the sign-in without a password that attaches a Pexa identity to an existing account.
 * startLink hands out a session, the first answer to it has a code sent, and the next one carries
 * that code. Each step stores a fresh challenge for the user through ask, and each answer must
 * name both the latest session and the Pexa user again. A right code adds the identity and starts
 * an ordinary session.
 */
import { randomUUID } from 'node:crypto';
import { type Fields, fieldsOf, textOf } from '../../core/fields';
import type { Desk } from '../desk';
import { isUnlinkedPexaUser, PEXA } from '../people/directory';
import type { User } from '../people/user';
import { Refusal } from '../refusal';
import type { Operation } from './operation';

/** The first answer carries nothing secret: it only asks for a code to be sent. */
const SEND_CODE = '0';
const SESSION_VALID_FOR = 3 * 60_000;

interface Challenge {
  session: string;
  codeSent: boolean;
  expiresAt: number;
}

/** Each user's pending challenge. A new sign-in or answer replaces it, which voids older ones. */
const challenges = new WeakMap<User, Challenge>();

function ask(user: User, codeSent: boolean): Fields {
  const challenge: Challenge = {
    session: randomUUID(),
    codeSent,
    expiresAt: Date.now() + SESSION_VALID_FOR,
  };
  // Keyed by the user object itself and not by its id, so another object for the same person has
  // no pending challenge.
  challenges.set(user, challenge);
  return {
    ChallengeName: 'CUSTOM_CHALLENGE',
    ChallengeParameters: { USERNAME: user.username },
    Session: challenge.session,
  };
}

/**
 * All failures of the link share one exception name, so the marker inside the message is what
 * tells them apart.
 */
function trigger(marker: string): Refusal {
  return new Refusal(
    'UserLambdaValidationException',
    `VerifyAuthChallengeResponse failed with error ${marker}.`,
  );
}

/** The Pexa user to link, who must have come with the account's own address. */
function requirePexaUser(metadata: Fields, account: User, desk: Desk): string {
  const pexaId = textOf(metadata, 'USER_ID');
  const pexaUser = desk.directory.byPexaId(pexaId);
  if (
    textOf(metadata, 'FLOW_TYPE') !== 'LINK_USER' ||
    textOf(metadata, 'PROVIDER') !== PEXA ||
    !pexaUser ||
    !isUnlinkedPexaUser(pexaUser) ||
    pexaUser.email.toLowerCase() !== account.email.toLowerCase()
  ) {
    throw trigger('ACCOUNT_LINK_ERROR');
  }
  return pexaId;
}

/** Begins the sign-in without a password that links a Pexa account by an e-mailed code. */
export function startLink(email: string, desk: Desk): Fields {
  const account = desk.directory.account(email);
  if (!account) throw new Refusal('UserNotFoundException', 'User does not exist.');
  return ask(account, false);
}

export const answerLink: Operation = (request, desk) => {
  const responses = fieldsOf(request.ChallengeResponses);
  const account = desk.directory.account(textOf(responses, 'USERNAME'));
  const challenge = account && challenges.get(account);
  // An unknown account, a replaced session and an expired one get the same refusal. A session
  // handed out at 12:00:00 is refused from 12:03:00 on.
  if (
    !account ||
    challenge?.session !== textOf(request, 'Session') ||
    challenge.expiresAt <= Date.now()
  ) {
    throw new Refusal('NotAuthorizedException', 'Invalid session for the user.');
  }

  const pexaId = requirePexaUser(fieldsOf(request.ClientMetadata), account, desk);
  const answer = textOf(responses, 'ANSWER');
  if (!challenge.codeSent) {
    // Neither refusal here replaces the challenge, so the same session can be answered again until
    // it expires.
    if (answer !== SEND_CODE) throw trigger('ACCOUNT_LINK_ERROR');
    if (!desk.codes.send('pexa-link', account)) throw trigger('RATE_LIMIT_EXCEEDED_ERROR');
    return ask(account, true);
  }

  switch (desk.codes.check('pexa-link', account, answer)) {
    case 'right':
      desk.codes.spend('pexa-link', account);
      // Ends the session, so a repeat of the same answer is refused and can't add the identity
      // twice.
      challenges.delete(account);
      account.identities.push({ providerName: PEXA, userId: pexaId });
      // The code went to the account's own address, so entering it proves that address as well.
      account.emailVerified = true;
      return { AuthenticationResult: desk.sessions.start(account), ChallengeParameters: {} };
    case 'wrong':
      // A wrong code uses up the session too. The new one has three minutes of its own, and
      // codeSent stays true, so the next answer is checked as a code and no other is sent.
      return ask(account, true);
    case 'too-many-attempts':
      throw trigger('TOO_MANY_ATTEMPTS_ERROR');
    default:
      throw new Refusal('NotAuthorizedException', 'The code has expired.');
  }
};
