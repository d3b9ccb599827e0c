import { type DimensionValue, StyleSheet, View } from 'react-native';
import { color } from '../../../ui/theme/tokens';

/** The bar beneath the entry of the page that is shown. */
export function CurrentPageMark({ centre = '50%' }: { centre?: DimensionValue }) {
  return <View style={[styles.mark, { left: centre }]} />;
}

const WIDTH = 48;

const styles = StyleSheet.create({
  mark: {
    position: 'absolute',
    bottom: -6,
    width: WIDTH,
    height: 4,
    marginLeft: -WIDTH / 2,
    borderRadius: 2,
    backgroundColor: color.black,
  },
});
