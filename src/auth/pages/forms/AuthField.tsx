import type { TextInput } from 'react-native';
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
  const register = {
    ref: (input: TextInput | null) => {
      form.inputs.current[field.name] = input;
    },
  };
  return (
    <MapFormFields
      {...formikFieldToMapFormFieldsProps(field, { ...form, submitForm: form.submit })}
      {...register}
      onBlur={() => form.leaveField(field.name)}
      onKeyPress={undefined}
      onSubmitEditing={form.submit}
      // The phone puts its keyboard away. A browser, which knows only the second, keeps the focus.
      submitBehavior="blurAndSubmit"
      blurOnSubmit={false}
      autoCapitalize="none"
      autoCorrect={false}
      {...rest}
    />
  );
}
