/*
 * Renders a postal address as a block of text lines under an optional bold title. The parts go
 * into one ordered list, and the empty ones drop out while it is drawn.
 */
import { StyleSheet, View } from 'react-native';
import { getCityLine } from '../../../utils/cityLine';
import { color, fontSize, fontWeight } from '../../theme/tokens';
import { OrvText } from '../OrvText';

interface AddressInfoProps {
  title?: string;
  name: string;
  addressLine1: string;
  addressLine2?: string;
  city: string;
  state: string;
  zipcode: string;
  country: string;
}

/** An address as it stands on a parcel. */
export function AddressInfo(props: AddressInfoProps) {
  const { title, name, addressLine1, addressLine2, city, state, zipcode, country } = props;
  // The order here is the order on screen. An absent addressLine2 keeps its place in the list, so
  // the indexes used as keys don't shift: the country has key 4 with or without it.
  const lines = [name, addressLine1, addressLine2, getCityLine(city, state, zipcode), country];
  return (
    <View style={styles.block}>
      {title ? <OrvText style={styles.title}>{title}</OrvText> : null}
      {lines.map((line, index) =>
        line ? (
          <OrvText key={index} style={styles.line}>
            {line}
          </OrvText>
        ) : null,
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flexShrink: 1, gap: 2 },
  title: { marginBottom: 2, fontSize: fontSize.normal, fontWeight: fontWeight.bold },
  line: { fontSize: fontSize.normal, color: color.lightForeground2 },
});
