import { useEffect, useLayoutEffect, useState } from 'react';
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
import { useReport } from './useReport';

export interface CreditCardSectionProps {
  cardDetails?: SavedCard[];
  /** The card that was chosen before, for a section that comes and goes. */
  chosenCardId?: string;
  /** Loads the saved cards anew. */
  getPaymentData: () => Promise<unknown>;
  /** Cards are how it is paid: the next two are told which one, and the others what it costs. */
  isActive: boolean;
  /** Told "nothing" and "" while there is no card to pay with. Keep both stable. */
  setDefaultCard: (card?: SavedCard) => void;
  setPaymentId?: (cardId: string) => void;
  sectionFees?: number;
  setPaymentFees?: (fees: number) => void;
  taxFee?: number;
  setTaxFee?: (tax: number) => void;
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
  /** Whether the card's CVC must be asked for: not for one that was just added. */
  setCVCRequired?: (isRequired: boolean) => void;
  /** The provider's field for a CVC. Without effect on the phone, as are the next three. */
  cardElement?: unknown;
  setStripeElement?: (element: unknown) => void;
  setStripeAPI?: (api: unknown) => void;
  uniqueIDForCVC?: string;
}

/** The last card of that id. */
export function getCardById(cards: SavedCard[] = [], id?: string): SavedCard | undefined {
  return cards.findLast((card) => card.id === id);
}

/** Pays with a saved card. The card that it shows is the one that it reports. */
export function CreditCardSection(props: CreditCardSectionProps) {
  const { cardDetails: cards, getPaymentData, isActive, isLoading, isLocked } = props;
  const { disableClick, infoTextForCCFees, setDefaultCard, setPaymentId, setCVCRequired } = props;
  const [chosenId, setChosenId] = useState(props.chosenCardId);
  const [isEditing, setIsEditing] = useState(false);
  /** Nothing until the form is wanted; from then on it stays, with a save that may still run. */
  const [isAdding, setIsAdding] = useState<boolean>();
  const [askForCVC, setAskForCVC] = useState(true);

  // The first card, until another is picked. It stays that one when the list is loaded anew.
  if (chosenId === undefined && cards?.[0]) setChosenId(cards[0].id);
  const card = getCardById(cards, chosenId);
  const isChoosing = !card || (isEditing && !isLocked);

  // Before the card shows: no press may come in between.
  useLayoutEffect(() => {
    if (!isActive) return;
    setDefaultCard(card);
    setPaymentId?.(card?.id ?? '');
  }, [isActive, card, setDefaultCard, setPaymentId]);
  useEffect(() => setCVCRequired?.(askForCVC), [askForCVC, setCVCRequired]);
  useReport(isActive, props.sectionFees, props.setPaymentFees);
  useReport(isActive, props.taxFee, props.setTaxFee);

  const choose = (cardId: string, isNew: boolean) => {
    setChosenId(cardId);
    setAskForCVC(!isNew);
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
        {isLoading ? (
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
                defaultCardIndex={chosenId}
                setDefault={(cardId) => choose(cardId, false)}
                onAddCard={() => setIsAdding(true)}
              />
            ) : (
              <CreditCardInfo cardDetails={card} />
            )}
            {infoTextForCCFees ? null : editButton}
          </View>
        )}
      </CheckoutSectionAccordian>
      {isAdding === undefined ? null : (
        <PaymentForm
          isVisible={isAdding}
          closeModal={() => setIsAdding(false)}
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
