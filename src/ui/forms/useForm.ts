import { type FormikConfig, useFormik } from 'formik';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { checkForEmptyString } from '../../utils/validation';

export type FormValues = { [name: string]: string };

interface FormConfig<Values> extends FormikConfig<Values> {
  /**
   * Closes the form when `onSubmit` has given true. A form that was closed meanwhile hears nothing:
   * mount it anew for each opening, and no answer closes another one than it was sent from.
   */
  onSaved?: () => void;
}

/**
 * A form that is checked when a field is left and when it is sent, not while somebody types; with
 * `validateOnBlur: false` only when it is sent. Only the complaint about an empty field goes as soon
 * as something is in it. The form can't be sent again while it is being sent. If it comes back, the
 * focus goes to the first field with a complaint, which may be far from the button.
 */
export function useForm<Values extends FormValues>({ onSaved, ...config }: FormConfig<Values>) {
  const [stage, setStage] = useState<'open' | 'sending' | 'saved'>('open');
  /** Those fields that were empty when the form was checked last. */
  const missing = useRef<string[]>([]);
  const form = useFormik<Values>({
    validateOnChange: false,
    ...config,
    validate: (checked) => {
      missing.current = Object.keys(checked).filter((name) => checkForEmptyString(checked[name]));
      return config.validate?.(checked);
    },
    // The form takes an operation that gives no promise for one that never ends.
    onSubmit: async (...args) => {
      setStage('sending');
      let isSaved = false;
      try {
        isSaved = (await config.onSubmit(...args)) === true;
      } finally {
        setStage(isSaved ? 'saved' : 'open');
      }
    },
  });
  const close = useEffectEvent(() => onSaved?.());
  useEffect(() => {
    if (stage === 'saved') close();
  }, [stage]);

  const { isSubmitting, submitCount, values, errors, setFieldError } = form;
  useEffect(() => {
    for (const name of missing.current) {
      if (name in errors && !checkForEmptyString(values[name])) setFieldError(name, undefined);
    }
  }, [values, errors, setFieldError]);

  const inputs = useRef<{ [name: string]: TextInput | null }>({});
  const isFocusMoving = useRef(false);

  const settled = useRef(0);
  useEffect(() => {
    if (isSubmitting || settled.current === submitCount) return;
    settled.current = submitCount;
    const isFocused = (name: string) => inputs.current[name]?.isFocused();
    const refused = Object.keys(values).filter((name) => name in errors && inputs.current[name]);
    const [first] = refused;
    if (!first || refused.some(isFocused)) return;
    isFocusMoving.current = Object.keys(values).some(isFocused);
    inputs.current[first]?.focus();
  }, [isSubmitting, submitCount, values, errors]);

  const submit = () => {
    if (!isSubmitting) form.submitForm();
  };

  /** Checking again would take away what the server said, before anybody has read it. */
  const leaveField = (name: string) => {
    const isChecked = config.validateOnBlur !== false && !isFocusMoving.current;
    form.setFieldTouched(name, true, isChecked);
    isFocusMoving.current = false;
  };

  return { ...form, isSending: stage === 'sending', submit, inputs, leaveField };
}

export type Form<Values extends FormValues> = ReturnType<typeof useForm<Values>>;
