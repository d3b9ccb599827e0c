import type { ReactNode } from 'react';
import type { KeyboardTypeOptions } from 'react-native';
import type { FilterOption } from '../../config/options';
import type { AutoCompleteType } from './autofillHints';

/** One field of a form as plain data. */
export interface FormFieldDescriptor {
  /** Key of the field's value, error and touched flag in the form state. */
  name: string;
  /** Anything else, or nothing, draws a text box. */
  type?: 'TEXT' | 'DATE' | 'PHONE' | 'PICKER' | 'CHECKBOX' | (string & {});
  label?: string;
  placeholder?: string;
  keyboardType?: KeyboardTypeOptions;
  autoCompleteType?: AutoCompleteType;
  /** A password. */
  secureTextEntry?: boolean;
  /** The next three are for "PICKER". */
  pickerValues?: readonly FilterOption[];
  defaultValue?: string;
  onValueChange?: (value: string) => void;
  /** For "CHECKBOX": without it nothing is drawn. */
  labelElement?: ReactNode;
}
