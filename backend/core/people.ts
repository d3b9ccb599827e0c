/** The people who are there at every start. All sign in with the same password (see README). */
export const people = {
  /** Has bid, won, bought and watched. */
  buyer: { id: '11111111-1111-4111-8111-111111111111', email: 'buyer@velmor.test' },
  /** Has consigned lots in every state. */
  seller: { id: '22222222-2222-4222-8222-222222222222', email: 'seller@velmor.test' },
  /** Signed up today and has done nothing yet. */
  new: { id: '33333333-3333-4333-8333-333333333333', email: 'new@velmor.test' },
  /** May look at everything, but the account is disabled for bidding. */
  disabled: { id: '44444444-4444-4444-8444-444444444444', email: 'disabled@velmor.test' },
  /** Has just won a first lot, and has neither a card nor an address to pay it with. */
  winner: { id: '55555555-5555-4555-8555-555555555555', email: 'first-win@velmor.test' },
} as const;

/** The other bidders, whom the house plays. */
export const rivals = Array.from({ length: 40 }, (_, index) => `rival-${index + 1}`);

const known = new Set(rivals);

export const isRival = (personId: string) => known.has(personId);
