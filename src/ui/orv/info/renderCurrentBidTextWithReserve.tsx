import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { color } from '../../theme/tokens';
import { OrvText } from '../OrvText';

const reserveMet = translationKeys.singleLot.bid.bidKeys.messages.bidMessage.reserveMet;

/** The title of a lot's price, with a line on its reserve when there is one to report. */
export function renderCurrentBidTextWithReserve(
  title: string,
  reserve: string,
  titleStyle?: StyleProp<TextStyle>,
  reserveStyle?: StyleProp<TextStyle>,
) {
  const isMet = reserve === appI18n.string(reserveMet);
  return (
    <View>
      <OrvText style={titleStyle}>{title}</OrvText>
      {Boolean(reserve) && (
        <OrvText style={[isMet ? styles.met : styles.notMet, reserveStyle]}>
          {`* ${reserve} *`}
        </OrvText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  met: { color: color.greenText },
  notMet: { color: color.red },
});
