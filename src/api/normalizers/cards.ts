import type { SavedCard, ShippingAddress, ShippingAddressRequest } from '../../types/account';
import { checkIfUserHasShipping } from '../../utils/eligibility';
import { asFailed, type Outcome, toOutcome } from '../http/failures';
import { isRecord } from './reply';

/** What a card form needs to save a card. */
export function NormalizeSetupIntent(data?: unknown): { client_secret: string } {
  const isIntent = isRecord(data) && data.statusCode === 200 && isRecord(data.body);
  return isIntent ? (data.body as { client_secret: string }) : { client_secret: '' };
}

const isCard = (card: unknown) => isRecord(card) && Boolean(card.id) && isRecord(card.card);

/**
 * The user's saved cards. Having none counts as a failure, but only then is there an empty list:
 * a load that really failed has no list at all.
 */
export function NormalizeGetStripeUserCards(data?: unknown): {
  statusCode: number;
  body?: SavedCard[];
} {
  if (!isRecord(data) || data.statusCode !== 200 || !Array.isArray(data.body)) {
    return { statusCode: 400 };
  }
  const body: SavedCard[] = data.body.filter(isCard);
  return body.length === 0 ? { statusCode: 400, body } : { ...data, statusCode: 200, body };
}

/** The user's address, if it is complete. */
export function NormalizeGetUserShippingAddress(data?: unknown): {
  statusCode: number;
  body?: { address: ShippingAddress };
} {
  const body = isRecord(data) && data.statusCode === 200 ? data.body : undefined;
  const address = isRecord(body) && isRecord(body.address) ? body.address : undefined;
  if (!checkIfUserHasShipping(address)) {
    const none = { statusCode: 400 };
    // Whoever has no address gets an answer that says so.
    return isRecord(data) && data.statusCode ? none : asFailed(none);
  }
  return data as { statusCode: number; body: { address: ShippingAddress } };
}

/** The address of such an answer. Having none is an answer, too. */
export function toAddress(
  answer: ReturnType<typeof NormalizeGetUserShippingAddress>,
): Outcome<ShippingAddress | undefined> {
  const outcome = toOutcome(answer);
  if (outcome.ok) return { ok: true, data: outcome.data.body?.address };
  return outcome.reason === 'refused' ? { ok: true, data: undefined } : outcome;
}

/** An address as its form holds it. */
export interface AddressValues {
  addressLine1?: string;
  addressLine2?: string;
  city?: string;
  state?: string;
  country?: string;
  zipCode?: string;
}

/** The body that saves an address, or nothing while the address is incomplete. */
export function mapUserDataToShippingData(
  values?: AddressValues | null,
): ShippingAddressRequest | undefined {
  const { addressLine1, addressLine2, city, state, country, zipCode } = values ?? {};
  if (!addressLine1 || !city || !country || !state || !zipCode) return undefined;
  return {
    address: {
      line1: addressLine1,
      line2: addressLine2 || '',
      state,
      city,
      country,
      postal_code: zipCode,
    } satisfies Required<ShippingAddress>,
  };
}
