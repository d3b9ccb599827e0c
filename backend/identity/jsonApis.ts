/*
 * Serves two JSON APIs, each by a single POST route that looks up the operation named in a header
 * and runs it with the body and the shared desk. A Refusal thrown by an operation becomes a 400
 * reply.
 */
import type { FastifyInstance } from 'fastify';
import { type Fields, fieldsOf } from '../core/fields';
import type { Desk } from './desk';
import { GetCredentialsForIdentity, GetId } from './identityPool';
import { Refusal } from './refusal';
import { ChangePassword, ConfirmForgotPassword, ForgotPassword } from './userPool/newPassword';
import type { Operation } from './userPool/operation';
import { GetUser, GlobalSignOut, UpdateUserAttributes } from './userPool/profile';
import {
  GetTokensFromRefreshToken,
  InitiateAuth,
  RespondToAuthChallenge,
  RevokeToken,
} from './userPool/signIn';
import { ConfirmSignUp, ResendConfirmationCode, SignUp } from './userPool/signUp';

/**
 * The functions' names are the operation names that clients send, so renaming one here changes the
 * API. A Map finds nothing under names that plain objects inherit, such as constructor.
 */
const userPool = new Map<string, Operation>(
  Object.entries({
    ChangePassword,
    ConfirmForgotPassword,
    ConfirmSignUp,
    ForgotPassword,
    GetTokensFromRefreshToken,
    GetUser,
    GlobalSignOut,
    InitiateAuth,
    ResendConfirmationCode,
    RespondToAuthChallenge,
    RevokeToken,
    SignUp,
    UpdateUserAttributes,
  }),
);

const identityPool = new Map<string, Operation>(
  Object.entries({ GetCredentialsForIdentity, GetId }),
);

/** The two JSON APIs of the identity service: one address each, the operation in a header. */
export async function serveJsonApis(http: FastifyInstance, desk: Desk): Promise<void> {
  await http.register(async (scope) => {
    // Fastify doesn't parse this content type by itself. Bodies with keys that could alter an
    // object's prototype are rejected.
    scope.addContentTypeParser(
      'application/x-amz-json-1.1',
      { parseAs: 'string' },
      scope.getDefaultJsonParser('error', 'error'),
    );

    const serve = (path: string, operations: Map<string, Operation>) =>
      scope.post(path, async (request, reply): Promise<Fields> => {
        // "Service.GetId" gives "GetId". Without a dot or a header the name is empty and the call
        // is refused.
        const name = String(request.headers['x-amz-target']).split('.')[1] ?? '';
        try {
          const operation = operations.get(name);
          if (!operation) throw new Refusal('InvalidParameterException', `Unknown: ${name}`);
          // The await is needed for the catch below to see an operation's later failure.
          return await operation(fieldsOf(request.body), desk);
        } catch (error) {
          // Other errors are faults of the house and go on to Fastify.
          if (!(error instanceof Refusal)) throw error;
          reply.code(400).header('x-amzn-errortype', error.exception);
          return { __type: error.exception, message: error.message };
        }
      });
    serve('/identity/user-pool', userPool);
    serve('/identity/identity-pool', identityPool);
  });
}
