import type { TextInput } from 'react-native';
import { MessageRoom } from './FieldFrame';
import type { FormFieldDescriptor } from './FormFieldDescriptor';
import { FormLock } from './FormLock';
import { formikFieldToMapFormFieldsProps } from './formikFieldToMapFormFieldsProps';
import { MapFormFields, type MapFormFieldsProps } from './MapFormFields';
import type { Form, FormValues } from './useForm';

interface FieldProps<Values extends FormValues> extends MapFormFieldsProps {
  field: FormFieldDescriptor & { name: keyof Values & string };
  form: Form<Values>;
}

/**
 * A field of a form. Enter sends the form, as does the keyboard's "done" on a phone. Until it is sent,
 * the field is locked.
 */
export function Field<Values extends FormValues>({ field, form, ...rest }: FieldProps<Values>) {
  const register = {
    ref: (input: TextInput | null) => {
      form.inputs.current[field.name] = input;
    },
  };
  return (
    <MessageRoom value={true}>
      <FormLock value={form.isSending}>
        <MapFormFields
          {...field}
          setFieldValue={form.setFieldValue}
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
      </FormLock>
    </MessageRoom>
  );
}
