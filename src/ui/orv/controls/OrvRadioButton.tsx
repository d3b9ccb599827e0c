/*
 * Shows one row for each option and keeps the chosen value in its own state. A press updates that
 * state first and then tells the caller, so the choice is displayed even if the caller doesn't
 * pass it back. A changed `selectedValue` overrides it during render, and arrow keys are handed on
 * to move the focus among the radios.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { focusNeighbour, watchFocus } from '../../../platform/focus';
import { color, fontSize } from '../../theme/tokens';
import { OrvText } from '../OrvText';
import { OrvTouchableOpacity } from '../OrvTouchableOpacity';

interface RadioOption {
  value: string;
  title: string;
}

interface OrvRadioButtonProps {
  options: readonly RadioOption[];
  /** Replaces the user's choice whenever it changes. Without it the first option is chosen. */
  selectedValue?: string;
  /**
   * `position` is the index in `options`, from 0. Pressing the option that is already chosen calls
   * it too.
   */
  onClick?: (value: string, position: number) => void;
}

const steps: { [key: string]: number } = { ArrowUp: -1, ArrowDown: 1 };

/** A list of options of which one is chosen. */
export function OrvRadioButton({ options, selectedValue, onClick }: OrvRadioButtonProps) {
  const [selected, setSelected] = useState(selectedValue || options[0]?.value);
  // Starts undefined, so a `selectedValue` given at first display is taken over by the check below
  // as well.
  const [followed, setFollowed] = useState<string>();
  // Going from "a" to undefined keeps the user's choice, and going back to "a" counts as a change
  // and chooses "a" again.
  if (selectedValue !== followed) {
    setFollowed(selectedValue);
    if (selectedValue !== undefined) setSelected(selectedValue);
  }

  const group = useRef<View>(null);
  const followKey = (key: string) => {
    const step = steps[key];
    // Any key but the two arrows has no step and ends here.
    if (step) focusNeighbour(group.current, step, 'radio');
  };

  return (
    <View ref={group} role="radiogroup" {...watchFocus({ onKey: followKey })}>
      {options.map(({ value, title }, position) => {
        // Options are told apart by `value` alone, which is also the row's key, so values must be
        // unique in the list. A value that no option has leaves none chosen.
        const isSelected = value === selected;
        return (
          <OrvTouchableOpacity
            key={value}
            accessibilityRole="radio"
            ariaState={{ 'aria-checked': isSelected }}
            style={styles.row}
            onPress={() => {
              setSelected(value);
              onClick?.(value, position);
            }}
          >
            <View style={[styles.circle, isSelected && styles.selectedCircle]}>
              {isSelected ? <View style={styles.dot} /> : null}
            </View>
            <OrvText style={styles.title}>{title}</OrvText>
          </OrvTouchableOpacity>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 10 },
  circle: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 2,
    borderColor: color.darkForeground2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  selectedCircle: { borderColor: color.primary500 },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: color.primary500 },
  title: {
    flexShrink: 1,
    marginLeft: 10,
    marginVertical: 4,
    fontSize: fontSize.xNormal,
    letterSpacing: 0.3,
    color: color.lightForeground2,
  },
});
