/*
 * Joins a field's description with the state of a Formik form into the props that draw the field.
 * The handlers are bound by the field's name and nothing is kept between calls, so the props must
 * be built anew at each render to carry the current value and error.
 */
import type { FormikErrors, FormikHandlers, FormikTouched } from 'formik';
import { handleFormKeyDown } from '../../utils/validation';
import type { FormFieldDescriptor } from './FormFieldDescriptor';
import type { MapFormFieldsProps } from './MapFormFields';

interface FormState<Values> extends Pick<FormikHandlers, 'handleChange' | 'handleBlur'> {
  submitForm: () => unknown;
  values: Values;
  touched: FormikTouched<Values>;
  errors: FormikErrors<Values>;
}

/** What a field of a form needs to be drawn: its description joined with the form's state. */
export function formikFieldToMapFormFieldsProps<Values extends { [name: string]: string }>(
  field: FormFieldDescriptor & { name: keyof Values & string },
  form: FormState<Values>,
): MapFormFieldsProps {
  const { name, type, placeholder, keyboardType, label, secureTextEntry } = field;
  // Errors can exist before a field is touched and are held back until then.
  const error = form.touched[name] ? form.errors[name] : undefined;
  return {
    type,
    onChangeText: form.handleChange(name),
    onBlur: form.handleBlur(name),
    value: form.values[name],
    placeholder,
    keyboardType: keyboardType || 'default',
    label,
    errorMessage: typeof error === 'string' ? error : '',
    name,
    testID: name,
    secureTextEntry,
    onKeyPress: (event) => handleFormKeyDown(event, form.submitForm),
  };
}
