import type { StyleProp, TextStyle } from 'react-native';
import type { SavedCard } from '../../types/account';
import { OrvText } from '../../ui/orv/OrvText';

/** Until when a card can pay, where that is known. */
export function CardExpiry(props: Pick<SavedCard, 'card'> & { style?: StyleProp<TextStyle> }) {
  const { exp_month, exp_year } = props.card;
  if (!exp_month || !exp_year) return null;
  return <OrvText style={props.style}>{`${exp_month}/${exp_year}`}</OrvText>;
}
