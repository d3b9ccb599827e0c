/*
 * Puts the list of saved cards above a link for adding another. A picked card's id goes out
 * through setDefault and a press on the link through onAddCard. No choice is kept here: the parent
 * has to pass the new defaultCardIndex back before the list shows it.
 */
import { View } from 'react-native';
import { appI18n } from '../../i18n/i18n';
import { translationKeys } from '../../i18n/laterTexts';
import type { SavedCard } from '../../types/account';
import { OrvText } from '../../ui/orv/OrvText';
import { OrvTouchableOpacity } from '../../ui/orv/OrvTouchableOpacity';
import { EditPayment } from './EditPayment';
import { paymentStyles } from './paymentStyles';

interface CreditCardEditProps {
  cardDetails?: SavedCard[];
  getPaymentData: () => Promise<unknown>;
  /** The chosen card. */
  defaultCardIndex?: string;
  setDefault: (cardId: string) => void;
  onAddCard: () => void;
}

/** The choice of the card that pays, and the way to a new one. */
export function CreditCardEdit(props: CreditCardEditProps) {
  // EditPayment offers its select buttons only when defaultCardIndex isn't undefined, so the
  // fallback keeps them there while no card is chosen.
  return (
    <View>
      <EditPayment
        userCards={props.cardDetails}
        fetchUserPaymentCards={props.getPaymentData}
        defaultCardIndex={props.defaultCardIndex ?? ''}
        setDefault={props.setDefault}
      />
      <OrvTouchableOpacity onPress={props.onAddCard} style={paymentStyles.linkArea}>
        <OrvText style={paymentStyles.link}>
          {appI18n.string(translationKeys.checkout.payment.credit.addNew)}
        </OrvText>
      </OrvTouchableOpacity>
    </View>
  );
}
