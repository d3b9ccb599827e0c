import { type FormikConfig, useFormik } from 'formik';

export type AuthFormValues = { [name: string]: string };

/**
 * A form that is checked when a field is left and when it is sent, not while somebody types. It
 * can't be sent again while it is being sent.
 */
export function useAuthForm<Values extends AuthFormValues>(config: FormikConfig<Values>) {
  const form = useFormik<Values>({ validateOnChange: false, ...config });
  const submit = () => {
    if (!form.isSubmitting) form.submitForm();
  };
  return { ...form, submit };
}

export type AuthForm<Values extends AuthFormValues> = ReturnType<typeof useAuthForm<Values>>;
