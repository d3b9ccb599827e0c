/*
 * Stacks a spinner, the caller's message and a grey bar in a centred column. It neither waits nor
 * redirects by itself: the caller shows it and takes it away.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { fontSize, fontWeight, grays } from '../../theme/tokens';
import { OrvText } from '../OrvText';
import { OrvContentLoader } from './OrvContentLoader';

/** Says what the app waits for before it goes on to another page. */
export function RedirectLoader({ message }: { message: string }) {
  // The bar is given no size, so it comes out 284 by 28 points. It doesn't pulse, which leaves the
  // spinner as the part that moves.
  return (
    <View style={styles.centerContent}>
      <ActivityIndicator size="large" color={grays.otherTextGray} />
      <View style={styles.textContainer}>
        <OrvText style={styles.infoTextStyles}>{message}</OrvText>
      </View>
      <OrvContentLoader pallet="SINGLE_LOADING_BAR" />
    </View>
  );
}

const styles = StyleSheet.create({
  centerContent: { justifyContent: 'center', alignItems: 'center', marginTop: 50 },
  textContainer: {
    flexDirection: 'row',
    justifyContent: 'center',
    padding: 6,
    marginTop: 20,
    marginBottom: 10,
  },
  infoTextStyles: {
    fontSize: fontSize.normal,
    fontWeight: fontWeight.medium,
    textAlign: 'center',
    color: grays.otherTextGray,
  },
});
