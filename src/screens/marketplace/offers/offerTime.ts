import { formatTimeRemaining, getTimeRemaining, parseTimestamp } from '../../../utils/time';

const OFFER_LIFETIME = 24 * 60 * 60 * 1000;

/** When an offer runs out unless it is answered. */
export function getOfferExpiry(createdAt?: string): string | undefined {
  const moment = parseTimestamp(createdAt);
  return Number.isNaN(moment) ? undefined : new Date(moment + OFFER_LIFETIME).toISOString();
}

/** How long an offer can still be answered. */
export function getOfferTimeLeft(createdAt?: string): string {
  return formatTimeRemaining(getTimeRemaining(getOfferExpiry(createdAt)));
}
