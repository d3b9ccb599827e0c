import type { ComponentProps, ReactNode } from 'react';
import { CheckBox } from './CheckBox';
import { DatePicker } from './datePicker/DatePicker';
import type { FormFieldDescriptor } from './FormFieldDescriptor';
import { OldPicker } from './OldPicker';
import { PhoneNumber } from './phone/PhoneNumber';
import { Textbox } from './Textbox';

/** The members of a field's description, the wiring of its form, and any property of its widget. */
export type MapFormFieldsProps = Partial<FormFieldDescriptor> &
  Omit<ComponentProps<typeof Textbox>, keyof FormFieldDescriptor> & {
    setFieldValue?: (name: string, value: string) => void;
    labelElement?: ReactNode;
    countryLabel?: string;
    pallet?: string;
    disable?: boolean;
    minDate?: string;
    maxDate?: string;
  };

/** Draws a form field with the widget of its type. */
export function MapFormFields({ type, ...props }: MapFormFieldsProps) {
  switch (type) {
    case 'DATE':
      return <DatePicker {...props} />;
    case 'PHONE':
      return <PhoneNumber {...props} />;
    case 'PICKER':
      return <OldPicker {...props} />;
    case 'CHECKBOX': {
      const { labelElement, onChangeText } = props;
      if (!labelElement) return null;
      return (
        <CheckBox
          {...props}
          label={labelElement}
          enabled={false}
          onPress={(isChecked) => onChangeText?.(isChecked ? '1' : '0')}
        />
      );
    }
    default:
      return <Textbox {...props} />;
  }
}
