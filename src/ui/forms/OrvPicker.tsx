/*
 * Puts a border around `DropDown` and adapts the app's options, styles and form contexts to it.
 * `FieldNames` supplies the ids of caption and message, and `FormLock` disables the control while
 * the form is being sent. The selected value belongs to the caller, and changes go straight to its
 * `onValueChange`.
 */
import { use } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { FilterOption } from '../../config/options';
import { DropDown } from '../../platform/dropDown';
import { formatTestId } from '../../utils/testIds';
import { color, fontSize, grays } from '../theme/tokens';
import { FieldNames } from './FieldNames';
import { FormLock } from './FormLock';

interface OrvPickerProps {
  selectedValue?: string;
  /** Nothing is chosen yet: the selected value only shows, and choosing it counts. */
  isDefault?: boolean;
  /** Told apart by title, which must be unique. */
  pickerItems: readonly FilterOption[];
  onValueChange?: (value: string, position: number) => void;
  testID?: string;
  pickerStyles?: StyleProp<ViewStyle & TextStyle>;
  pickerItemStyles?: StyleProp<TextStyle>;
  disabled?: boolean;
  accessibilityLabel?: string;
  /** Without effect, as is `iosNoIcon`. */
  pickerTextStyles?: StyleProp<TextStyle>;
  iosNoIcon?: boolean;
}

/** A bordered drop-down. */
export function OrvPicker(props: OrvPickerProps) {
  // `testID` also begins the test id of each item: 'picker' and the title 'One' give 'picker-One'
  // to `formatTestId`.
  const { pickerItems, pickerStyles, testID = '' } = props;
  const { labelId, messageId } = use(FieldNames);
  const isLocked = use(FormLock);
  // The caller's styles mix box and text. The box takes them whole, but the text inside is drawn
  // by `DropDown`, so colour and font are picked out here, with defaults for colour and size.
  const own = StyleSheet.flatten(pickerStyles) ?? {};
  return (
    <View style={[styles.box, pickerStyles]}>
      <DropDown
        items={pickerItems.map(({ title, value }) => ({
          label: title,
          value,
          testID: formatTestId(`${testID}-${title}`),
        }))}
        selectedValue={props.selectedValue}
        isDefault={props.isDefault}
        onValueChange={props.onValueChange}
        isDisabled={props.disabled || isLocked}
        testID={testID}
        labelledBy={labelId}
        describedBy={messageId}
        accessibilityLabel={props.accessibilityLabel}
        textStyle={{
          color: own.color ?? grays.textGray,
          fontFamily: own.fontFamily,
          fontSize: own.fontSize ?? fontSize.xNormal,
          fontWeight: own.fontWeight,
        }}
        itemStyle={StyleSheet.flatten(props.pickerItemStyles)}
      />
    </View>
  );
}

/**
 * Comes before `pickerStyles`, so a border from the caller, such as the error border of
 * `OldPicker`, replaces this one.
 */
const styles = StyleSheet.create({
  box: { borderWidth: 1, borderColor: color.lightForeground3, backgroundColor: color.white },
});
