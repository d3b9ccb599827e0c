import type { ShippingAddress } from '../../src/types/account';
import { people } from '../core/people';

/** The house keeps each field that the app knows. */
export type Address = Required<ShippingAddress>;

export interface Card {
  id: string;
  card: { brand: string; last4: string; exp_month: number; exp_year: number };
  billing_details: { name: string; address: Address };
}

/** What the house keeps about a person besides their orders and money. */
export interface Holder {
  cards: Card[];
  address?: Address;
  creditLimit: number;
  isDisabled: boolean;
  hasVerifiedTin: boolean;
  /** Whether the account for payouts is set up. */
  getsPayouts: boolean;
  deviceTokens: Set<string>;
}

/** Paying with a card whose number ends so is always declined. */
export const DECLINED_ENDING = '0002';

const oakStreet: Address = {
  line1: '12 Oak St',
  line2: '',
  city: 'Springfield',
  state: 'IL',
  country: 'US',
  postal_code: '62701',
};

function card(id: string, brand: string, last4: string, name: string): Card {
  const details = { brand, last4, exp_month: 8, exp_year: new Date().getFullYear() + 3 };
  return { id, card: details, billing_details: { name, address: oakStreet } };
}

/** The card that pays, as orders name it; nothing if it is unknown or declined. */
export function payingCard({ cards }: Holder, id: string): string | undefined {
  const { brand = '', last4 = DECLINED_ENDING } = cards.find((one) => one.id === id)?.card ?? {};
  return last4 === DECLINED_ENDING ? undefined : `${brand} ${last4}`;
}

function newcomer(): Holder {
  return {
    cards: [],
    creditLimit: 1_000,
    isDisabled: false,
    hasVerifiedTin: false,
    getsPayouts: false,
    deviceTokens: new Set(),
  };
}

export class Holders {
  #holders = new Map<string, Holder>();

  reset(): void {
    const { buyer, seller, disabled } = people;
    this.#holders = new Map<string, Holder>([
      [
        buyer.id,
        {
          ...newcomer(),
          cards: [
            card('pm_visa', 'visa', '4242', 'Dana Reed'),
            card('pm_mastercard', 'mastercard', '4444', 'Dana Reed'),
            card('pm_declined', 'amex', DECLINED_ENDING, 'Dana Reed'),
          ],
          address: oakStreet,
          creditLimit: 50_000,
          hasVerifiedTin: true,
        },
      ],
      [
        seller.id,
        {
          ...newcomer(),
          cards: [card('pm_seller', 'visa', '1881', 'Sam Ellery')],
          address: { ...oakStreet, line1: '80 Harbour Road', city: 'Peoria', postal_code: '61602' },
          creditLimit: 25_000,
          hasVerifiedTin: true,
          getsPayouts: true,
        },
      ],
      [
        disabled.id,
        {
          ...newcomer(),
          cards: [card('pm_disabled', 'visa', '1117', 'Drew Banks')],
          address: { ...oakStreet, line1: '14 Oak St' },
          isDisabled: true,
        },
      ],
    ]);
  }

  /** Somebody who has just signed up is there as soon as they are asked for. */
  of(personId: string): Holder {
    const known = this.#holders.get(personId);
    if (known) return known;
    const holder = newcomer();
    this.#holders.set(personId, holder);
    return holder;
  }
}
