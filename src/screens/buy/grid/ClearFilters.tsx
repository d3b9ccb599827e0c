/*
 * Draws an underlined text button that keeps no state: a press goes straight to the given onPress,
 * and the caller decides what is cleared.
 */
import { StyleSheet } from 'react-native';
import { OrvDataTextId } from '../../../config/testIds';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { OrvText } from '../../../ui/orv/OrvText';
import { OrvTouchableOpacity } from '../../../ui/orv/OrvTouchableOpacity';
import { CommonTextStyles } from '../../../ui/theme/textStyles';

/** Takes away all that is selected. */
export function ClearFilters({ onPress }: { onPress: () => void }) {
  return (
    <OrvTouchableOpacity
      onPress={onPress}
      testID={OrvDataTextId.buyPage.facets.clearFacets}
      style={styles.button}
    >
      <OrvText style={[CommonTextStyles.body2Text, CommonTextStyles.underlineText]}>
        {appI18n.string(translationKeys.Auctions.filter.filterKeys.clearFilters)}
      </OrvText>
    </OrvTouchableOpacity>
  );
}

/**
 * The least height of 44 gives a single line of text enough room for a finger, with the text
 * centred in it.
 */
const styles = StyleSheet.create({
  button: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 8 },
});
