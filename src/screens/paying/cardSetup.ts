import { getStripePaymentInfo, getStripeSetupIntent } from '../../api/account/cards';
import { type CardTokenClient, generateCardToken } from '../../api/account/cardTokens';
import { toOutcome } from '../../api/http/failures';
import type { CardHolder } from '../../platform/payments/cards';
import type { SavedCard } from '../../types/account';

export interface CardSetup {
  success: boolean;
  /** The new card's id. */
  cardID?: string;
}

/** Lets the payment provider save a card. `confirm` gives its id, or nothing when it is refused. */
export async function setUpCard(
  confirm: (clientSecret: string) => Promise<string | null | undefined>,
): Promise<CardSetup> {
  const { client_secret } = await getStripeSetupIntent();
  if (!client_secret) return { success: false };
  try {
    const cardID = await confirm(client_secret);
    return cardID ? { success: true, cardID } : { success: false };
  } catch (error) {
    console.error('The card was not saved', error instanceof Error ? error.message : '');
    return { success: false };
  }
}

/**
 * The id of a card that was saved although the answer to that was lost: it wasn't among the known
 * cards. Where none were known, nobody can tell.
 */
export async function findNewCard(known: SavedCard[] | undefined): Promise<string | undefined> {
  if (!known) return undefined;
  const cards = toOutcome(await getStripePaymentInfo());
  if (!cards.ok) return undefined;
  return cards.data.body?.find(({ id }) => known.every((card) => card.id !== id))?.id;
}

/** The part of the provider's web client that saves cards. */
interface CardSetupClient {
  confirmCardSetup: (
    clientSecret: string,
    details: { payment_method: { card: unknown; billing_details: CardHolder } },
  ) => Promise<{ setupIntent?: { payment_method?: string | null } }>;
}

/** The same with the provider's web client. */
export async function getPaymentToken(
  name: string,
  address: CardHolder['address'],
  client: CardSetupClient | undefined,
  card: unknown,
): Promise<CardSetup> {
  if (!client) return { success: false };
  return setUpCard(async (clientSecret) => {
    const billing_details = { name, address };
    const { setupIntent } = await client.confirmCardSetup(clientSecret, {
      payment_method: { card, billing_details },
    });
    return setupIntent?.payment_method;
  });
}

/** A token for one purchase with the card in the provider's field, or "error". */
export async function fetchCardTokenForPurchase(
  card: unknown,
  client: CardTokenClient | undefined,
): Promise<unknown> {
  if (!card || !client) return 'error';
  const { token, errorMessage } = await generateCardToken(card, client);
  return errorMessage || !token ? 'error' : token;
}
