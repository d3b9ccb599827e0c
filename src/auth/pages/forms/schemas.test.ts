/*
 * Checks the schemas by the texts they complain with. `complaints` turns a validation into a list
 * of messages, empty when the values pass, and each test compares the whole list, so an extra
 * complaint fails it just as a lacking one does.
 */
import type { ValidationError } from 'yup';
import { changePasswordSchema, enterEmailSchema, SignUpSchema } from './schemas';

/**
 * Valid as it stands: the password ends in a blank and its repetition does not, but the sign-up
 * schema trims both before it compares them.
 */
const newcomer = {
  givenName: 'Ann',
  familyName: 'Lee',
  email: ' ann@example.com ',
  phoneNumber: '+12025550143',
  password: 'Velmor-123 ',
  confirmPassword: 'Velmor-123',
};

const complaints = (check: Promise<unknown>) =>
  check.then(
    () => [],
    (error: ValidationError) => error.errors,
  );

test.each([
  [{}, undefined],
  [{ givenName: ' ' }, 'First name is required'],
  [{ email: 'ann@example' }, 'Invalid email address'],
  [{ phoneNumber: '+1202555' }, 'Phone number is invalid'],
  [{ password: 'Velmor-1', confirmPassword: 'Velmor-1' }, undefined],
  [{ password: 'Velmo-1', confirmPassword: 'Velmo-1' }, 'Password must be 8 characters or more'],
  [
    { password: 'Velmor123', confirmPassword: 'Velmor123' },
    'Password must contain a combination of special characters',
  ],
  [{ confirmPassword: 'Velmor-124' }, 'Passwords must match'],
])('signing up with %p', async (change, complaint) => {
  // Without `abortEarly: false` yup would stop at the first failure. "Velmo-1" has 7 characters
  // and must break the length rule alone.
  const check = SignUpSchema.validate({ ...newcomer, ...change }, { abortEarly: false });
  expect(await complaints(check)).toEqual(complaint ? [complaint] : []);
});

test('an address may be typed with blanks around it', async () => {
  expect(await complaints(enterEmailSchema.validate({ email: ' ann@example.com ' }))).toEqual([]);
});

test('a changed password counts with its blanks', async () => {
  const check = changePasswordSchema.validate({
    currentPassword: 'old',
    password: 'Velmor-123 ',
    confirmPassword: 'Velmor-123',
  });
  expect(await complaints(check)).toEqual(['Passwords must match']);
});
