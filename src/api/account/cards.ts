/*
 * Reads and writes the signed-in user's cards and shipping address, sending withTenant along with
 * each request. Reads hand the reply's data to a normalizer through load, and the one write goes
 * through save, which boils the reply down to a success flag.
 */
import { env } from '../../config/env';
import type { ShippingAddressRequest } from '../../types/account';
import { apiClient, withTenant } from '../http/client';
import { load, save } from '../http/requests';
import {
  NormalizeGetStripeUserCards,
  NormalizeGetUserShippingAddress,
  NormalizeSetupIntent,
} from '../normalizers/cards';

/** What the card form needs to save a card. The secret is empty when there is none. */
export function getStripeSetupIntent(): Promise<{ client_secret: string }> {
  // A failed request resolves too, with an empty client_secret, so callers check the secret rather
  // than catch an error.
  return load(
    'getStripeSetupIntent',
    () => apiClient.get(env.api.stripe.url, withTenant),
    (data) => NormalizeSetupIntent(data),
  );
}

export function getStripePaymentInfo() {
  return load(
    'getStripePaymentInfo',
    () => apiClient.get(env.api.stripe.getCards, withTenant),
    (data) => NormalizeGetStripeUserCards(data),
  );
}

export function setUserShippingAddress(
  address: ShippingAddressRequest,
): Promise<{ success: boolean }> {
  return save(
    'setUserShippingAddress',
    () => apiClient.post(env.api.userData.shippingDetails, address, withTenant),
    200,
  );
}

export function getUserShippingAddress() {
  return load(
    'getUserShippingAddress',
    () => apiClient.get(env.api.userData.shippingDetails, withTenant),
    (data) => NormalizeGetUserShippingAddress(data),
  );
}
