/*
 * Puts the magnifier in a press area of 44 by 44, larger than the 18-point icon. It shares its
 * test ID with the closed button of MobileSearchBar, but that bar renders only one of the two at a
 * time.
 */
import { StyleSheet } from 'react-native';
import { OrvDataTextId } from '../../../config/testIds';
import { OrvTouchableOpacity } from '../../../ui/orv/OrvTouchableOpacity';
import { formatTestId } from '../../../utils/testIds';
import { SearchIconSVG } from './SearchIconSVG';

/** Submits the text of a search field. */
export function SearchButton({ onPress }: { onPress: () => void }) {
  return (
    <OrvTouchableOpacity
      onPress={onPress}
      accessibilityLabel="Search"
      testID={formatTestId(OrvDataTextId.searchBar.searchIcon)}
      style={styles.button}
    >
      <SearchIconSVG SVGWidth={18} SVGHeight={18} />
    </OrvTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
