/*
 * Builds an identity service on a Fastify instance of its own and returns it with helpers for
 * calling it. Requests made with the helpers go through `send`, which injects them without opening
 * a port; a test that needs a real address calls `listen` on `http` itself. What the house tells
 * people is collected in `told`, from which `lastCode` reads the newest code.
 */
import fastify, { type InjectOptions } from 'fastify';
import { Clock } from '../core/clock';
import { type Fields, fieldsOf, textOf } from '../core/fields';
import type { House, LotBook } from '../core/house';
import { openHouse } from '../core/openHouse';
import { READY_MADE_PASSWORD } from './people/readyMade';
import { identityService } from './service';

/**
 * The house requires a lot book, so this one is empty: lookups find nothing, sales fail and nobody
 * has committed any money.
 */
const noLots: LotBook = {
  all: () => [],
  byId: () => undefined,
  bySlug: () => undefined,
  change: () => undefined,
  sellListing: () => false,
  bidsOf: () => [],
  committedBy: () => 0,
};

/** A house in which only the identity service works, with what tests need to talk to it. */
export async function openForTests() {
  const http = fastify();
  const { house, told, reset } = openHouse({
    http,
    clock: new Clock(),
    origin: 'http://localhost:4000',
    lots: noLots,
    broker: { publish: () => undefined } as never,
    quiet: true,
    areOthersActive: () => false,
  });
  await identityService(house);
  // The route hands out this very object, so a test that sets a flag on it changes the next answer
  // of `/flags`. Fastify accepts no new routes once the first inject or listen has made it ready,
  // hence both are added here.
  const flags: Record<string, string> = {};
  http.get('/flags', () => flags);
  http.get('/whoami', (request) => house.requirePerson(request));

  const send = async (options: InjectOptions) => {
    const reply = await http.inject(options);
    // This also matches `application/x-amz-json-1.1`. Pages and redirects get an empty `body` and
    // are read through `text` or `headers`.
    const isJson = String(reply.headers['content-type']).includes('json');
    return {
      status: reply.statusCode,
      headers: reply.headers,
      body: isJson ? fieldsOf(reply.json()) : {},
      text: reply.body,
    };
  };

  /** Calls an operation of the user pool; a refusal reads as its `__type`. */
  const userPool = async (operation: string, request: Fields): Promise<Fields> => {
    // `request` is spread last, so a test can send another `ClientId`. The status is dropped here.
    const { body } = await send({
      method: 'POST',
      url: '/identity/user-pool',
      headers: {
        'content-type': 'application/x-amz-json-1.1',
        'x-amz-target': `AWSCognitoIdentityProviderService.${operation}`,
      },
      payload: JSON.stringify({ ClientId: 'localvelmorappclient000000', ...request }),
    });
    return body;
  };

  const signIn = async (email: string, password = READY_MADE_PASSWORD) => {
    const reply = await userPool('InitiateAuth', {
      AuthFlow: 'USER_PASSWORD_AUTH',
      AuthParameters: { USERNAME: email, PASSWORD: password },
    });
    const tokens = fieldsOf(reply.AuthenticationResult);
    return {
      refusal: textOf(reply, '__type'),
      id: textOf(tokens, 'IdToken'),
      access: textOf(tokens, 'AccessToken'),
      refresh: textOf(tokens, 'RefreshToken'),
    };
  };

  const post = (url: string, payload: Fields, authorization?: string) =>
    send({ method: 'POST', url, payload, headers: authorization ? { authorization } : {} });
  const get = (url: string, authorization?: string) =>
    send({ method: 'GET', url, headers: authorization ? { authorization } : {} });
  // Reads the list when called, so it must follow the step that sends the code. With nothing told
  // yet it gives the text "undefined".
  const lastCode = () => String(told.at(-1)?.details.code);

  return {
    http,
    house: house as House,
    flags,
    reset,
    told,
    userPool,
    signIn,
    send,
    post,
    get,
    lastCode,
  };
}

export type TestHouse = Awaited<ReturnType<typeof openForTests>>;
