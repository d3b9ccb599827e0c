/*
 * Draws the box in one of three ways: a plain view while unchecked, a view with a check mark for
 * "DEFAULT", and a gradient with a light icon for the other two pallets. It holds no state;
 * `CheckBox` decides what is shown.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { OrvIcomoonIcon } from '../icons/OrvIcomoonIcon';
import { color, gradients } from '../theme/tokens';

export type CheckBoxPallet = 'DEFAULT' | 'GRADIENT' | 'CIRCLE';

interface CheckBoxMarkProps {
  isChecked: boolean;
  pallet: CheckBoxPallet;
  style?: StyleProp<ViewStyle>;
}

const { color: stops, location } = gradients.checkboxBlue;

/** The box of a check box, without its label. */
export function CheckBoxMark({ isChecked, pallet, style }: CheckBoxMarkProps) {
  const isCircle = pallet === 'CIRCLE';
  // Shared by all three results, and placed first, so that the later styles and the caller's own
  // win. A radius of 9 on a side of 18 makes the circle.
  const look = [styles.box, isCircle && styles.circle];
  if (!isChecked) return <View style={[look, isCircle && styles.emptyCircle, style]} />;
  if (pallet === 'DEFAULT') {
    return (
      <View style={[look, styles.checked, style]}>
        <OrvIcomoonIcon name="Checkmark" size={14} color={color.darkBackground1} />
      </View>
    );
  }
  // The circle takes only the first two colours. Their locations are cut the same way, because the
  // gradient needs one for each colour.
  return (
    <LinearGradient
      colors={isCircle ? [stops[0], stops[1]] : stops}
      locations={isCircle ? [location[0], location[1]] : location}
      start={{ x: 0, y: 0.5 }}
      end={{ x: 1, y: 0.5 }}
      style={[look, styles.checked, styles.filled, style]}
    >
      <OrvIcomoonIcon
        name={isCircle ? 'Circle-1' : 'Checkmark'}
        size={isCircle ? 9 : 14}
        color={color.lightBackground1}
      />
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  box: {
    width: 18,
    height: 18,
    marginRight: 9,
    borderRadius: 2,
    borderWidth: 2,
    borderColor: color.darkForeground2,
    backgroundColor: color.lightBackground1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  circle: { borderRadius: 9 },
  emptyCircle: { backgroundColor: color.checkboxCircleBackground, borderWidth: 1 },
  checked: { padding: 2 },
  filled: { borderWidth: 0 },
});
