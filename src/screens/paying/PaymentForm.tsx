import { ToasterType } from '../../config/enums';
import { appI18n, translationKeys } from '../../i18n/i18n';
import { useCardPayments } from '../../platform/payments';
import type { CardHolder } from '../../platform/payments/cards';
import type { SavedCard } from '../../types/account';
import { useAction } from '../../ui/useAction';
import { CardForm, type CardFormProps } from './CardForm';
import { findNewCard, setUpCard } from './cardSetup';

interface PaymentFormProps extends Omit<CardFormProps, 'save' | 'isSaving'> {
  isVisible: boolean;
  /** The saved cards, where they are known. */
  userCards?: SavedCard[];
  /** Loads the saved cards anew. */
  fetchUserPaymentCards: () => Promise<unknown>;
  getUserBiddingPower?: () => void;
  /** Given the new card's id. */
  cardAdded?: (cardId: string) => void;
  /** Also wants a token of the new card. */
  setToken?: (token: unknown) => void;
}

const { cardError } = translationKeys.Account.messages.messagesKeys;

/**
 * Saves a new card. Its number goes into the payment provider's own field and from there to the
 * provider: the app never has it. Keep it mounted: a save goes on when its form is closed.
 */
export function PaymentForm(props: PaymentFormProps) {
  const { isVisible, userCards, setToken, cardAdded, ...form } = props;
  const payments = useCardPayments();

  const { run: save, isRunning } = useAction(
    async (holder: CardHolder, isStillOpen: () => boolean): Promise<boolean> => {
      // Whoever has closed the form may be typing another card into the provider's field by now.
      const confirm = async (secret: string) =>
        isStillOpen() ? payments.saveCard(secret, holder) : undefined;
      const { cardID = await findNewCard(userCards) } = await setUpCard(confirm);
      if (cardID || !userCards) props.fetchUserPaymentCards();
      if (!cardID) {
        props.setError?.(ToasterType.error, appI18n.string(cardError));
        return false;
      }
      props.getUserBiddingPower?.();
      if (!isStillOpen()) return false;
      if (setToken) setToken(await payments.createCardToken().catch(() => undefined));
      props.setBillingAsShipping?.(false);
      cardAdded?.(cardID);
      return true;
    },
  );

  return isVisible ? <CardForm {...form} save={save} isSaving={isRunning} /> : null;
}
