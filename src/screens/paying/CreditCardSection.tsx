import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { ToasterType } from '../../config/enums';
import { appI18n } from '../../i18n/i18n';
import { translationKeys } from '../../i18n/laterTexts';
import type { SavedCard } from '../../types/account';
import { OrvContentLoader } from '../../ui/orv/loaders/OrvContentLoader';
import { OrvText } from '../../ui/orv/OrvText';
import { CheckoutSectionAccordian } from './CheckoutSectionAccordian';
import { CreditCardEdit } from './CreditCardEdit';
import { CreditCardInfo } from './CreditCardInfo';
import { EditButton } from './EditButton';
import { PaymentForm } from './PaymentForm';
import { paymentStyles } from './paymentStyles';

export interface CreditCardSectionProps {
  cardDetails?: SavedCard[];
  /** Loads the saved cards anew. */
  getPaymentData: () => Promise<unknown>;
  /** The card that pays, and how to choose another: see `useCardChoice`. */
  card?: SavedCard;
  chooseCard: (cardId: string, isNew: boolean) => void;
  /** Nothing until the form for a new card is wanted; from then on whether it is open. */
  isAddingCard?: boolean;
  setIsAddingCard: (isAdding: boolean) => void;
  /** Cards are how it is paid. */
  isActive: boolean;
  onSelectSection?: () => void;
  setError?: (type: ToasterType, text: string) => void;
  isLoading?: boolean;
  /** The payment runs: nothing can be changed. */
  isLocked?: boolean;
  disableClick?: boolean;
  infoTextForCCFees?: string;
  shouldNotShowArrow?: boolean;
  shouldShowBackButtonForNewPayment?: boolean;
  accordionStyles?: StyleProp<ViewStyle>;
  setToken?: (token: unknown) => void;
  /** The provider's field for a CVC. Without effect on the phone, as are the next three. */
  cardElement?: unknown;
  setStripeElement?: (element: unknown) => void;
  setStripeAPI?: (api: unknown) => void;
  uniqueIDForCVC?: string;
}

/** Pays with a saved card, and lets the user choose which. */
export function CreditCardSection(props: CreditCardSectionProps) {
  const { cardDetails: cards, getPaymentData, card, isActive, isLoading, isLocked } = props;
  const { disableClick, infoTextForCCFees, isAddingCard, setIsAddingCard } = props;
  const [isEditing, setIsEditing] = useState(false);
  const isChoosing = !card || (isEditing && !isLocked);

  const choose = (cardId: string, isNew: boolean) => {
    props.chooseCard(cardId, isNew);
    setIsEditing(false);
  };
  const flip = () => {
    setIsEditing(!isChoosing);
    // Perhaps a card that was added hasn't come yet.
    if (!card) getPaymentData();
  };
  const editButton =
    disableClick || isLocked ? null : <EditButton isOpen={isChoosing} onPress={flip} />;

  return (
    <>
      <CheckoutSectionAccordian
        title={appI18n.string(translationKeys.checkout.payment.credit.heading)}
        icon="credit-card"
        onClick={props.onSelectSection}
        state={isActive}
        isLocked={isLocked}
        disableClick={isLoading || disableClick}
        greyOutWhenDisabled={disableClick}
        shouldNotShowArrow={props.shouldNotShowArrow}
        containerStyle={props.accordionStyles}
      >
        {isLoading && !cards ? (
          <OrvContentLoader pallet="TEXT" />
        ) : (
          <View style={paymentStyles.body}>
            {infoTextForCCFees ? (
              <View style={paymentStyles.row}>
                <OrvText style={paymentStyles.note}>{infoTextForCCFees}</OrvText>
                {editButton}
              </View>
            ) : null}
            {isChoosing ? (
              <CreditCardEdit
                cardDetails={cards}
                getPaymentData={getPaymentData}
                defaultCardIndex={card?.id}
                setDefault={(cardId) => choose(cardId, false)}
                onAddCard={() => setIsAddingCard(true)}
              />
            ) : (
              <CreditCardInfo cardDetails={card} />
            )}
            {infoTextForCCFees ? null : editButton}
          </View>
        )}
      </CheckoutSectionAccordian>
      {isAddingCard === undefined ? null : (
        <PaymentForm
          isVisible={isAddingCard}
          closeModal={() => setIsAddingCard(false)}
          setError={props.setError}
          userCards={cards}
          fetchUserPaymentCards={getPaymentData}
          cardAdded={(cardId) => choose(cardId, true)}
          setToken={props.setToken}
          isSecondaryButtonHidden={!props.shouldShowBackButtonForNewPayment}
        />
      )}
    </>
  );
}
