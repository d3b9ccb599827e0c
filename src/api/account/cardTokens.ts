/*
 * Asks a card-payment client for tokens and turns its answers into plain results. A reply with a
 * token, a reply with an error, an empty reply and a rejected call all end in a returned object,
 * so callers look at the result instead of catching.
 */
import { getFailureMessage } from '../http/failures';

/** The part of the card-payment client that makes tokens. */
export interface CardTokenClient {
  /**
   * Takes loose arguments because a card is passed alone, but a CVC field follows the text
   * 'cvc_update'.
   */
  createToken(...details: unknown[]): Promise<{ token?: unknown; error?: { message?: string } }>;
}

export interface CardToken {
  /**
   * Null when no token was made; errorMessage then holds the reason, if the client gave one.
   */
  token: unknown;
  errorMessage?: string;
}

const CARD_TOKEN_ERROR = 'Card token error, please try again';
const CVC_TOKEN_ERROR = 'CVC token error, please try again';

export async function generateCardToken(
  card: unknown,
  client: CardTokenClient,
): Promise<CardToken> {
  try {
    const { token, error } = await client.createToken(card);
    if (token) return { token };
    // The client's own message wins. The general text serves only a reply with neither token nor
    // error.
    return { token: null, errorMessage: error ? error.message : CARD_TOKEN_ERROR };
  } catch (error) {
    // Adds the reason to the general text: a call that fails with "offline" gives "Card token
    // error, please try again offline".
    return { token: null, errorMessage: `${CARD_TOKEN_ERROR} ${getFailureMessage(error) ?? ''}` };
  }
}

export async function generateCVCToken(
  cvcElement: unknown,
  client: CardTokenClient,
): Promise<CardToken> {
  try {
    const { token, error } = await client.createToken('cvc_update', cvcElement);
    if (token) return { token };
    return { token: null, errorMessage: error ? error.message : CVC_TOKEN_ERROR };
  } catch {
    // Unlike for a card, the reason for the failure is left out.
    return { token: null, errorMessage: CVC_TOKEN_ERROR };
  }
}

/** Whether the card-payment service accepts the CVC that the user typed. */
export async function checkForCVCVerification(
  cvcElement: unknown,
  client: CardTokenClient,
): Promise<{ success: boolean; errorMessage?: string }> {
  try {
    const { token, error } = await client.createToken('cvc_update', cvcElement);
    // The token only proves that the CVC was accepted; it isn't handed to the caller.
    if (token) return { success: true };
    const errorMessage = error ? error.message : 'Something went wrong. Try again';
    return { success: false, errorMessage };
  } catch {
    return { success: false, errorMessage: 'Error with CVC, Try again' };
  }
}
