import { announce } from './identity/events';
import { sessionEntries } from './identity/sessionEntries';
import { getIdentitySettings } from './identity/settings';

/** Loaded when an operation first needs it: a guest who only looks around never does. */
async function load() {
  const { clientId, userPoolId, identityPoolId, region, bucket, ...settings } =
    getIdentitySettings();
  await import('./identity/polyfills');
  const [{ Amplify }, auth, cognito, { ConsoleLogger, Hub }] = await Promise.all([
    import('aws-amplify'),
    import('aws-amplify/auth'),
    import('aws-amplify/auth/cognito'),
    import('aws-amplify/utils'),
  ]);
  // Its warnings name addresses and, for a lost live connection, the user's credentials.
  ConsoleLogger.LOG_LEVEL = 'ERROR';
  Amplify.configure({
    Auth: {
      Cognito: {
        userPoolId,
        userPoolClientId: clientId,
        identityPoolId,
        allowGuestAccess: true,
        userPoolEndpoint: settings.userPoolEndpoint,
        identityPoolEndpoint: settings.identityPoolEndpoint,
      },
    },
    Storage: { S3: { bucket, region } },
  });
  const { tokenOrchestrator } = cognito.cognitoUserPoolsTokenProvider;
  // Configuring the library gives it back its own storage, which isn't encrypted.
  cognito.cognitoUserPoolsTokenProvider.setKeyValueStorage({
    ...sessionEntries,
    clear: async () => undefined,
  });
  Hub.listen('auth', ({ payload }) => {
    if (payload.event === 'tokenRefresh') announce('tokenRefresh');
  });
  return { auth, cognito, tokenOrchestrator };
}

export type IdentityLibrary = Awaited<ReturnType<typeof load>>;

let library: Promise<IdentityLibrary> | undefined;

/** The identity library, made ready once with the settings given at start-up. */
export function loadIdentity(): Promise<IdentityLibrary> {
  library ??= load().catch((error: unknown) => {
    // The next call tries again.
    library = undefined;
    throw error;
  });
  return library;
}

/** The library, if anything has needed it so far. */
export function getLoadedIdentity(): Promise<IdentityLibrary> | undefined {
  return library;
}

/**
 * Runs an operation of the library. Its failures name the service's exception in `name` only;
 * callers also read it in `code`.
 */
export async function callIdentity<T>(call: (identity: IdentityLibrary) => Promise<T>): Promise<T> {
  const identity = await loadIdentity();
  try {
    return await call(identity);
  } catch (error) {
    throw error instanceof Error ? Object.assign(error, { code: error.name }) : error;
  }
}
