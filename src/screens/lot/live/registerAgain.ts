import { subscribeUserForUpdates } from '../../../api/bidding';
import { AuthRepository } from '../../../auth/identity/AuthRepository';
import type { LiveBidError } from '../../../types/bid';

const SOCKET_CLOSED = 8;

let isRegistering = false;

async function register(): Promise<void> {
  const { identityId } = await AuthRepository.currentCredentials();
  if (identityId) await subscribeUserForUpdates(identityId);
}

/**
 * The services send nothing to an identity that they have forgotten, and the lost connection may be
 * the first sign of it. Everything that follows a lot hears of it at the same time: once will do.
 */
export async function registerAgain({ errorCode }: LiveBidError['error']): Promise<void> {
  if (errorCode !== SOCKET_CLOSED || isRegistering) return;
  isRegistering = true;
  // Without a network there will be another error, and another attempt.
  await register().catch(() => undefined);
  isRegistering = false;
}
