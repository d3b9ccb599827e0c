import { Picker } from '@react-native-picker/picker';
import type { TextStyle } from 'react-native';

export interface DropDownItem {
  label: string;
  value: string;
  testID?: string;
}

export interface DropDownProps {
  items: readonly DropDownItem[];
  selectedValue?: string;
  /** Nothing is chosen yet: the selected value only shows, and choosing it counts. */
  isDefault?: boolean;
  onValueChange?: (value: string, position: number) => void;
  isDisabled?: boolean;
  testID?: string;
  /** Native id of the text that names the control. */
  labelledBy?: string;
  /** Native id of the text that explains it. The phone reads errors out when they appear. */
  describedBy?: string;
  accessibilityLabel?: string;
  textStyle?: Pick<TextStyle, 'color' | 'fontFamily' | 'fontSize' | 'fontWeight'>;
  itemStyle?: TextStyle;
}

/** The system's own drop-down, which also holds a list of all countries without a wait. */
export function DropDown(props: DropDownProps) {
  const { items, isDisabled, textStyle, itemStyle, labelledBy, describedBy: _, ...rest } = props;
  const { selectedValue, isDefault, onValueChange } = props;
  return (
    <Picker
      {...rest}
      onValueChange={(value, position) => {
        // The system also tells when the same was chosen again.
        if (isDefault || value !== selectedValue) onValueChange?.(value, position);
      }}
      enabled={!isDisabled}
      style={textStyle}
      dropdownIconColor={textStyle?.color}
      accessibilityLabelledBy={labelledBy}
    >
      {items.map(({ label, value, testID }) => (
        <Picker.Item
          key={label}
          label={label}
          value={value}
          testID={testID}
          enabled={!isDisabled}
          style={itemStyle}
        />
      ))}
    </Picker>
  );
}
