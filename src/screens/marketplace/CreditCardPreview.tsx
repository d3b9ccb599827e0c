/*
 * Puts the brand icon, the name and the expiry of a card side by side, and lets the caller restyle
 * each of the three.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import type { SavedCard } from '../../types/account';
import { OrvIcomoonIcon } from '../../ui/icons/OrvIcomoonIcon';
import { OrvText } from '../../ui/orv/OrvText';
import { fontSize, fontWeight } from '../../ui/theme/tokens';
import { CardExpiry } from '../paying/CardExpiry';
import { cardBrandIcon, getCardName } from '../paying/cardBrands';

interface CreditCardPreviewProps {
  /**
   * Just the nested card details are asked for, so a caller needs no id.
   */
  card: Pick<SavedCard, 'card'>;
  iconStyles?: StyleProp<TextStyle>;
  brandStyles?: StyleProp<TextStyle>;
  expStyles?: StyleProp<TextStyle>;
}

/** A saved card in one line. */
export function CreditCardPreview(props: CreditCardPreviewProps) {
  const { card } = props.card;
  // The caller's styles come last in their arrays, so they win over the defaults here.
  return (
    <View style={styles.row}>
      <OrvIcomoonIcon
        name={cardBrandIcon(card.brand)}
        size={fontSize.xLarge}
        style={props.iconStyles}
      />
      <OrvText style={[styles.text, styles.brand, props.brandStyles]}>{getCardName(card)}</OrvText>
      <CardExpiry card={card} style={[styles.text, props.expStyles]} />
    </View>
  );
}

/**
 * Capitalizing changes the display alone: a name such as "visa" reads "Visa".
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { fontSize: fontSize.normal, fontWeight: fontWeight.bold },
  brand: { textTransform: 'capitalize' },
});
