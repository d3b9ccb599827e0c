import type { StyleProp, TextStyle } from 'react-native';
import { useEachSecond } from '../../../frame/useEachSecond';
import { OrvText } from '../../../ui/orv/OrvText';
import { getOfferTimeLeft } from './offerTime';

interface OfferTimeLeftProps {
  createdAt?: string;
  style?: StyleProp<TextStyle>;
}

/** How long an offer can still be answered. Its ticks redraw nothing else. */
export function OfferTimeLeft({ createdAt, style }: OfferTimeLeftProps) {
  const { text } = useEachSecond(() => ({ text: getOfferTimeLeft(createdAt) }));
  return <OrvText style={style}>{text}</OrvText>;
}
