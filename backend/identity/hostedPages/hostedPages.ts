/*
 * Lets a browser sign in with a Pexa account by the authorization code flow with PKCE. The GET
 * page checks the request and carries it through a form, whose POST checks it again and stores a
 * grant under a random code. The app then trades that code and its verifier for tokens at
 * /oauth2/token. Grants live in one map in memory, shared by the two POST routes. Nothing
 * redirects before the return address has passed its check.
 */
import { createHash, randomBytes } from 'node:crypto';
import type { FastifyReply } from 'fastify';
import { type Fields, fieldsOf, textOf } from '../../core/fields';
import { readForms } from '../../core/forms';
import type { House } from '../../core/house';
import { escapeHtml } from '../../core/page';
import type { Desk } from '../desk';
import { PEXA, type PexaPerson } from '../people/directory';
import { pexaPeople } from '../people/readyMade';
import type { User } from '../people/user';
import { CLIENT_ID } from '../pool';
import { sendPage, sendProblem } from './page';
import { isSignInReturn, isSignOutReturn } from './redirects';

/** What a sign-in asked for, as it travels through the page's form. */
const REQUEST_FIELDS = [
  'client_id',
  'redirect_uri',
  'response_type',
  'state',
  'code_challenge',
  'code_challenge_method',
  'identity_provider',
  'scope',
];

/**
 * What a code stands for until it is exchanged. The exchange must name the same redirectUri and
 * prove the challenge before expiresAt, a time in milliseconds.
 */
interface Grant {
  user: User;
  redirectUri: string;
  challenge: string;
  expiresAt: number;
}

const GRANT_VALID_FOR = 5 * 60_000;

/** The address with parameters added to its query. */
function withQuery(address: string, parameters: Record<string, string>): string {
  // Adds its own question mark, so the address must not have a query yet. The checks in redirects
  // turn away addresses that do.
  return `${address}?${new URLSearchParams(parameters)}`;
}

/** Answers a request that can't be trusted to come back to the app; true when it may go on. */
function refuseUntrusted(request: Fields, origin: string, reply: FastifyReply): boolean {
  // These two faults get a page of their own instead of a redirect, because the return address
  // isn't known to be right. True means that the reply has been sent and the caller must stop.
  if (textOf(request, 'client_id') !== CLIENT_ID) {
    sendProblem(reply, 'The app that asks is not known here.');
  } else if (!isSignInReturn(textOf(request, 'redirect_uri'), origin)) {
    sendProblem(reply, 'The address to return to is not registered.');
  } else {
    return false;
  }
  return true;
}

/** What is wrong with an otherwise trusted request, in the words of the protocol. */
function faultOf(request: Fields): string | undefined {
  // By now the return address is known to be registered, so the fault can be reported to the app.
  // An empty state or challenge counts as missing, and S256 is the one method accepted.
  if (textOf(request, 'response_type') !== 'code') return 'unsupported_response_type';
  const isComplete =
    textOf(request, 'state') !== '' &&
    textOf(request, 'code_challenge') !== '' &&
    textOf(request, 'code_challenge_method') === 'S256' &&
    textOf(request, 'identity_provider').toLowerCase() === PEXA;
  return isComplete ? undefined : 'invalid_request';
}

function choices(request: Fields): string {
  // The POST knows nothing of the GET before it, so the whole request travels in hidden fields,
  // escaped because the values come from the query.
  const hidden = REQUEST_FIELDS.map(
    (name) => `<input type="hidden" name="${name}" value="${escapeHtml(textOf(request, name))}">`,
  );
  // Cancelling goes back to the app with the protocol's error and the same state, so that the app
  // can match it to its request.
  const cancel = withQuery(textOf(request, 'redirect_uri'), {
    error: 'access_denied',
    state: textOf(request, 'state'),
  });
  return `<p>Choose the Pexa account to continue to Velmor with.</p>
<form method="post" action="/oauth2/authorize">${hidden.join('')}${pexaPeople.map(choice).join('')}</form>
<a class="cancel" href="${escapeHtml(cancel)}">Cancel</a>`;
}

function choice({ id, email, givenName, familyName }: PexaPerson): string {
  // The buttons share one name, and the browser sends the value of the one pressed, which tells
  // the POST who was chosen.
  return `<button name="pexa_id" value="${id}">
<span class="initials" aria-hidden="true">${escapeHtml(givenName.slice(0, 1) + familyName.slice(0, 1))}</span>
<span>Continue as ${escapeHtml(`${givenName} ${familyName}`)}<span class="email">${escapeHtml(email)}</span></span>
</button>`;
}

/** The pages that a browser shows for signing in with Pexa, and the exchange of their codes. */
export async function serveHostedPages(house: House, desk: Desk): Promise<void> {
  const { origin } = house;
  const grants = new Map<string, Grant>();

  // The scope keeps what readForms sets up to these routes, away from the rest of the house.
  await house.http.register(async (http) => {
    readForms(http);

    http.get('/oauth2/authorize', (request, reply) => {
      const asked = fieldsOf(request.query);
      // The reply has already been sent. Returning it tells Fastify not to send anything else.
      if (refuseUntrusted(asked, origin, reply)) return reply;
      const fault = faultOf(asked);
      if (fault) {
        const state = textOf(asked, 'state');
        return reply.redirect(withQuery(textOf(asked, 'redirect_uri'), { error: fault, state }));
      }
      return sendPage(reply, 'Sign in with Pexa', choices(asked));
    });

    http.post('/oauth2/authorize', (request, reply) => {
      const asked = fieldsOf(request.body);
      if (refuseUntrusted(asked, origin, reply)) return reply;
      const person = pexaPeople.find(({ id }) => id === textOf(asked, 'pexa_id'));
      // The hidden fields may have changed in the browser, so they are checked again, and the
      // person must be one from the list.
      if (faultOf(asked) || !person) return sendProblem(reply, 'The request is incomplete.');

      const redirectUri = textOf(asked, 'redirect_uri');
      const code = randomBytes(24).toString('base64url');
      // Whoever signs in with Pexa for the first time gets an account here, and later sign-ins
      // find the same one.
      grants.set(code, {
        user: desk.directory.byPexaId(person.id) ?? desk.directory.addPexaUser(person),
        redirectUri,
        challenge: textOf(asked, 'code_challenge'),
        expiresAt: Date.now() + GRANT_VALID_FOR,
      });
      // 303 makes the browser fetch the return address with GET instead of posting the form again.
      return reply.redirect(withQuery(redirectUri, { code, state: textOf(asked, 'state') }), 303);
    });

    http.post('/oauth2/token', (request, reply) => {
      const asked = fieldsOf(request.body);
      const refuse = (error: string) => reply.code(400).send({ error });
      if (textOf(asked, 'client_id') !== CLIENT_ID) return refuse('invalid_client');
      if (textOf(asked, 'grant_type') !== 'authorization_code') {
        return refuse('unsupported_grant_type');
      }
      const code = textOf(asked, 'code');
      const grant = grants.get(code);
      // The code is removed before it is checked, so it works once at most, and a failed exchange
      // uses it up too.
      grants.delete(code);
      // By S256, the challenge is the SHA-256 of the verifier in base64url without padding. Only
      // the app that began the sign-in should know a verifier that gives it.
      const verifier = createHash('sha256').update(textOf(asked, 'code_verifier'));
      if (
        !grant ||
        grant.expiresAt <= Date.now() ||
        grant.redirectUri !== textOf(asked, 'redirect_uri') ||
        grant.challenge !== verifier.digest('base64url')
      ) {
        return refuse('invalid_grant');
      }
      const tokens = desk.sessions.start(grant.user);
      // Tokens must not stay in a cache on the way.
      return reply.header('cache-control', 'no-store').send({
        id_token: tokens.IdToken,
        access_token: tokens.AccessToken,
        refresh_token: tokens.RefreshToken,
        expires_in: tokens.ExpiresIn,
        token_type: tokens.TokenType,
      });
    });

    http.get('/logout', (request, reply) => {
      const asked = fieldsOf(request.query);
      const returnTo = textOf(asked, 'logout_uri');
      if (textOf(asked, 'client_id') !== CLIENT_ID || !isSignOutReturn(returnTo, origin)) {
        return sendProblem(reply, 'The address to return to is not registered.');
      }
      return reply.redirect(returnTo);
    });
  });
}
