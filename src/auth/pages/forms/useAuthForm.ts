import { type FormikConfig, useFormik } from 'formik';
import { useEffect, useRef } from 'react';
import type { TextInput } from 'react-native';

export type AuthFormValues = { [name: string]: string };

/**
 * A form that is checked when a field is left and when it is sent, not while somebody types. It
 * can't be sent again while it is being sent. If it comes back, the focus goes to the first field
 * with a complaint, which may be far from the button.
 */
export function useAuthForm<Values extends AuthFormValues>(config: FormikConfig<Values>) {
  const form = useFormik<Values>({ validateOnChange: false, ...config });
  const { isSubmitting, submitCount, values, errors } = form;
  const inputs = useRef<{ [name: string]: TextInput | null }>({});

  const settled = useRef(0);
  useEffect(() => {
    if (isSubmitting || settled.current === submitCount) return;
    settled.current = submitCount;
    const refused = Object.keys(values)
      .filter((name) => name in errors)
      .map((name) => inputs.current[name]);
    if (!refused.some((input) => input?.isFocused())) refused.find(Boolean)?.focus();
  }, [isSubmitting, submitCount, values, errors]);

  const submit = () => {
    if (!isSubmitting) form.submitForm();
  };
  return { ...form, submit, inputs };
}

export type AuthForm<Values extends AuthFormValues> = ReturnType<typeof useAuthForm<Values>>;
