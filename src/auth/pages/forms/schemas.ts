/*
 * Holds the yup schemas that the sign-in, sign-up, code and password forms are checked with. They
 * are put together from a few shared fields, and messages are passed as functions, so a text is
 * looked up when a check fails and not when the module loads.
 */
import { object, ref, string } from 'yup';
import { isPossiblePhone } from '../../../ui/forms/phone/isPossiblePhone';
import { authI18n, translationKeys } from '../../i18n/authI18n';

const { errorMessages } = translationKeys.auth.authKeys;
const { fields: passwordChangeTexts } = translationKeys.auth.changePasswordModal;

/** Looked up when the message is needed. */
const text = (key: string) => () => authI18n.string(key);

const email = string()
  .trim()
  .required(text(errorMessages.email.noEmail))
  .matches(/^[^\s@]+@[^\s@]+\.[^\s@]+$/, text(errorMessages.email.noValid));

const code = string().trim().required(text(errorMessages.noCode));

/** What the identity service asks of a password, so that nobody has to find out by being refused. */
const passwordRules: [RegExp, string][] = [
  [/^.{8,}$/, errorMessages.password.noLength],
  [/[A-Z]/, errorMessages.password.noUpperChar],
  [/[a-z]/, errorMessages.password.noLowerChar],
  [/\d/, errorMessages.password.noNumber],
  [/[\^$*.[\]{}()?"!@#%&/\\,><':;|_~`=+-]/, errorMessages.password.noSpecial],
];

/**
 * Adds one `matches` for each rule to a required string, so a new rule needs only a new row above.
 */
const newPassword = passwordRules.reduce(
  (schema, [rule, key]) => schema.matches(rule, text(key)),
  string().required(text(errorMessages.password.noPass)),
);

/**
 * `ref` reads the sibling field called "password", so a schema with this field needs one of that
 * name.
 */
const repeatedPassword = string()
  .required(text(errorMessages.confirmPassword.noPass))
  .oneOf([ref('password')], text(errorMessages.confirmPassword.noMatch));

/**
 * An empty number passes the second test, as `required` already complains about it.
 */
export const phoneNumber = string()
  .required(text(errorMessages.phonenumber.noPhone))
  .test(
    'phone',
    text(errorMessages.phonenumber.noValid),
    async (number) => !number || isPossiblePhone(number),
  );

export const enterEmailSchema = object({ email });

export const signInSchema = object({
  email,
  password: string().required(text(errorMessages.password.noPass)),
});

export const SignUpSchema = object({
  givenName: string().trim().required(text(errorMessages.firstName)),
  familyName: string().trim().required(text(errorMessages.lastName)),
  email,
  phoneNumber,
  password: newPassword.trim(),
  confirmPassword: repeatedPassword.trim(),
});

export const confirmCodeSchema = object({ code });

export const resetPasswordSchema = object({
  code,
  password: newPassword.trim(),
  confirmPassword: repeatedPassword.trim(),
});

/**
 * Not trimmed, unlike the other two schemas with a new password: "Velmor-1 " counts as 9
 * characters here and as 8 there.
 */
export const changePasswordSchema = object({
  currentPassword: string().required(text(passwordChangeTexts.current.requiredError)),
  password: newPassword,
  confirmPassword: repeatedPassword,
});
