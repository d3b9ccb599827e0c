/*
 * Draws the link that takes a lot off the watch list; what a press does is up to the caller's
 * `onPress`.
 */
import { StyleSheet } from 'react-native';
import { appI18n, translationKeys } from '../../../../i18n/i18n';
import { OrvText } from '../../../../ui/orv/OrvText';
import { OrvTouchableOpacity } from '../../../../ui/orv/OrvTouchableOpacity';
import { pickLotListStyles } from '../../../lot/card/LotListStyles';
import { useRowWidth } from '../../../ownLists/useRowWidth';

/**
 * Looked up once, when the module loads, and shared by all rows.
 */
const text = appI18n.string(translationKeys.buttons.buttonKeys.removeWatchlist);

export function RemoveFromWatchListLink({ onPress }: { onPress: () => void }) {
  const sheet = pickLotListStyles(useRowWidth());
  return (
    <OrvTouchableOpacity onPress={onPress} style={styles.link}>
      <OrvText style={sheet.removeWatchlistText}>{text}</OrvText>
    </OrvTouchableOpacity>
  );
}

/**
 * The minimum height keeps the link easy to press, however small its text is.
 */
const styles = StyleSheet.create({ link: { justifyContent: 'center', minHeight: 40 } });
