/*
 * Loads the saved cards on mounting and lists them with icon, name and expiry. The cards arrive
 * through userCards; the fetch's promise only tells when loading has ended, so the caller must
 * store the result and pass it down. A list that is already there stays on show while it is loaded
 * again. Given defaultCardIndex and setDefault, the rows also get a button to choose a card.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { appI18n } from '../../i18n/i18n';
import { translationKeys } from '../../i18n/laterTexts';
import type { SavedCard } from '../../types/account';
import { OrvIcomoonIcon } from '../../ui/icons/OrvIcomoonIcon';
import { LoadFailed } from '../../ui/LoadFailed';
import { EmptyStateText } from '../../ui/orv/info/EmptyStateText';
import { OrvText } from '../../ui/orv/OrvText';
import { OrvTouchableOpacity } from '../../ui/orv/OrvTouchableOpacity';
import { CombineResponsiveStyles } from '../../ui/theme/responsive';
import { CommonTextStyles } from '../../ui/theme/textStyles';
import { color } from '../../ui/theme/tokens';
import { accountFormStyles } from './accountFormStyles';
import { CardExpiry } from './CardExpiry';
import { cardBrandIcon, getCardName } from './cardBrands';

interface EditPaymentProps {
  /** Missing until they could be loaded. */
  userCards?: SavedCard[];
  /** Loads the cards anew. */
  fetchUserPaymentCards: () => Promise<unknown>;
  /** The id of the chosen card. With `setDefault` it lets the user choose another. */
  defaultCardIndex?: string;
  setDefault?: (cardId: string) => void;
}

const { emptyPayment } = translationKeys.Account.userProfilePage.userProfilePageKeys;

const pickStyles = CombineResponsiveStyles(accountFormStyles);

/** The user's saved cards. */
export function EditPayment(props: EditPaymentProps) {
  const { userCards, fetchUserPaymentCards, defaultCardIndex, setDefault } = props;
  const sheet = pickStyles(useWindowDimensions().width);
  // True from the start, because the effect runs after the first render: with false, a missing
  // list would show the failure before anything was loaded.
  const [isLoading, setIsLoading] = useState(true);
  // Only the list that has just opened loads.
  const load = useEffectEvent(fetchUserPaymentCards);
  // The effect runs once per mount. Through the effect event it can call the fetch without
  // depending on it, so a parent that passes a new function on each render doesn't start another
  // load.
  useEffect(() => {
    const end = () => setIsLoading(false);
    // The same callback takes success and failure, so a rejected fetch ends the loading too and
    // isn't left unhandled.
    load().then(end, end);
  }, []);

  // A missing list means the cards aren't known, an empty one that there are none: the first
  // offers a retry, the second the notice below. A retry doesn't set isLoading again, so the
  // failure stays until userCards arrives.
  if (!userCards && !isLoading) return <LoadFailed onRetry={fetchUserPaymentCards} />;
  if (!userCards?.length) {
    return (
      <EmptyStateText
        title={appI18n.string(emptyPayment)}
        headingStyles={sheet.notice}
        isLoading={isLoading}
      />
    );
  }
  // The button's name is joined with a space, so its label is "Select amex 4242" without the dots
  // of the visible name.
  return userCards.map(({ id, card }) => (
    <View key={id} style={sheet.cardRow}>
      <OrvIcomoonIcon name={cardBrandIcon(card.brand)} size={24} />
      <View style={sheet.cardText}>
        <OrvText style={sheet.cardBrand}>{getCardName(card)}</OrvText>
        <CardExpiry card={card} style={sheet.cardExpiry} />
      </View>
      {defaultCardIndex !== undefined && setDefault ? (
        <CardChoice
          name={getCardName(card, ' ')}
          isChosen={id === defaultCardIndex}
          onChoose={() => setDefault(id)}
        />
      ) : null}
    </View>
  ));
}

interface CardChoiceProps {
  name: string;
  isChosen: boolean;
  onChoose: () => void;
}

/**
 * The chosen card's button is disabled, so it can't be chosen twice. Its state and its label both
 * say so to a screen reader.
 */
function CardChoice({ name, isChosen, onChoose }: CardChoiceProps) {
  const text = isChosen ? 'Selected' : 'Select';
  return (
    <OrvTouchableOpacity
      style={styles.choice}
      disabled={isChosen}
      accessibilityState={{ disabled: isChosen, selected: isChosen }}
      accessibilityLabel={`${text} ${name}`}
      onPress={onChoose}
    >
      {isChosen ? <OrvIcomoonIcon name="Checkmark" color={color.lightForeground3} /> : null}
      <OrvText
        style={[
          CommonTextStyles.body2Text,
          isChosen ? CommonTextStyles.lightForeground3Text : CommonTextStyles.underlineText,
        ]}
      >
        {text}
      </OrvText>
    </OrvTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  choice: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44, paddingLeft: 12 },
});
