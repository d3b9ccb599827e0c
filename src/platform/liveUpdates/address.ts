import { getServiceTime } from '../clock';
import { callIdentity } from '../identity';
import { followSession } from '../identity/sessionEntries';

interface Broker {
  region: string;
  endpoint: string;
}

/** A signed address is good for minutes. Signing one reads the session and takes its time. */
const ADDRESS_LIFE = 30_000;
const SERVICE = 'iotdevicegateway';

/**
 * The address for a connection, signed with the credentials of whoever is there. The library's own
 * takes the device's time, and the broker refuses one that is five minutes off.
 */
async function signAddress({ region, endpoint }: Broker): Promise<string> {
  const [{ presignUrl }, { credentials }] = await Promise.all([
    import('@aws-amplify/core/internals/aws-client-utils'),
    callIdentity(({ auth }) => auth.fetchAuthSession()),
  ]);
  if (!credentials) throw new Error('The identity pool gave no credentials');
  const { accessKeyId, secretAccessKey, sessionToken } = credentials;
  const address = presignUrl(
    { url: new URL(endpoint) },
    {
      credentials: { accessKeyId, secretAccessKey },
      signingDate: new Date(getServiceTime()),
      signingRegion: region,
      signingService: SERVICE,
    },
  );
  // This service wants the token outside what is signed.
  if (sessionToken) address.searchParams.append('X-Amz-Security-Token', sessionToken);
  return address.toString();
}

/**
 * Gives the address for each topic that is asked for. All share one, as they share one connection,
 * but nobody gets that of an earlier session.
 */
export function createAddressSigner(broker: Broker): () => Promise<string> {
  let address: Promise<string> | undefined;
  let signedAt = 0;
  let isOfSession = () => false;
  return () => {
    if (!address || !isOfSession() || Date.now() - signedAt > ADDRESS_LIFE) {
      signedAt = Date.now();
      isOfSession = followSession();
      address = signAddress(broker);
      address.catch(() => {
        address = undefined;
      });
    }
    return address;
  };
}
