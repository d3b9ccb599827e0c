import type { FormFieldDescriptor } from '../../../ui/forms/FormFieldDescriptor';

/** What all fields for a new or a current password have in common. */
export const passwordField = {
  type: 'TEXT',
  keyboardType: 'default',
  placeholder: '',
  autoCompleteType: 'password',
  secureTextEntry: true,
} satisfies Partial<FormFieldDescriptor>;
