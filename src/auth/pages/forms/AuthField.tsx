import type { FormFieldDescriptor } from '../../../ui/forms/FormFieldDescriptor';
import { formikFieldToMapFormFieldsProps } from '../../../ui/forms/formikFieldToMapFormFieldsProps';
import { MapFormFields, type MapFormFieldsProps } from '../../../ui/forms/MapFormFields';
import type { AuthForm, AuthFormValues } from './useAuthForm';

interface AuthFieldProps<Values extends AuthFormValues> extends MapFormFieldsProps {
  field: FormFieldDescriptor & { name: keyof Values & string };
  form: AuthForm<Values>;
}

/** A field of a sign-in form. Enter sends the form, as does the keyboard's "done" on a phone. */
export function AuthField<Values extends AuthFormValues>({
  field,
  form,
  ...rest
}: AuthFieldProps<Values>) {
  return (
    <MapFormFields
      {...formikFieldToMapFormFieldsProps(field, { ...form, submitForm: form.submit })}
      onKeyPress={undefined}
      onSubmitEditing={form.submit}
      autoCapitalize="none"
      autoCorrect={false}
      {...rest}
    />
  );
}
