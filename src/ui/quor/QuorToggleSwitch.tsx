/*
 * An on/off switch with a state of its own, so a press moves it without waiting for the parent to
 * pass a new `isChecked`.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OrvTouchableOpacity } from '../orv/OrvTouchableOpacity';
import { color } from '../theme/tokens';

export interface QuorToggleSwitchProps {
  isChecked?: boolean;
  isDisabled?: boolean;
  /**
   * Gets the new state after a press; a change of `isChecked` by the parent does not call it.
   */
  onChange?: (isChecked: boolean) => void;
  accessibilityLabel?: string;
}

/** Follows `isChecked` when that changes, and its user in between. */
export function QuorToggleSwitch(props: QuorToggleSwitchProps) {
  const { isChecked, isDisabled, onChange, accessibilityLabel } = props;
  const [isOn, setOn] = useState(Boolean(isChecked));
  useEffect(() => {
    // Without a value from the parent the switch keeps the state it has.
    if (isChecked !== undefined) setOn(isChecked);
  }, [isChecked]);

  const toggle = () => {
    setOn(!isOn);
    // `isOn` still holds the old state here, so a press on a switch that is off sends true.
    onChange?.(!isOn);
  };

  return (
    <OrvTouchableOpacity
      accessibilityRole="switch"
      accessibilityLabel={accessibilityLabel}
      aria-checked={isOn}
      disabled={isDisabled}
      onPress={toggle}
      style={[styles.track, isOn && (isDisabled ? styles.onDisabled : styles.on)]}
    >
      <View style={[styles.thumb, isOn && styles.thumbOn]} />
    </OrvTouchableOpacity>
  );
}

/**
 * The track's 48 less 2 of padding at each end leaves 44; the thumb takes 28 of that, and
 * `thumbOn` moves it by the remaining 16.
 */
const styles = StyleSheet.create({
  track: {
    width: 48,
    height: 32,
    borderRadius: 100,
    paddingHorizontal: 2,
    alignItems: 'flex-start',
    justifyContent: 'center',
    backgroundColor: color.lightStroke2,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.08)',
  },
  on: { backgroundColor: color.primary500 },
  onDisabled: { backgroundColor: color.primary200 },
  thumb: { width: 28, height: 28, borderRadius: 14, backgroundColor: color.white },
  thumbOn: { transform: [{ translateX: 16 }] },
});
