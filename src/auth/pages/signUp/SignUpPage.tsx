/*
 * Puts the sign-up form into the common page frame; authPage goes to the frame alone, setAuthPage
 * to both.
 */
import { AuthPageWrapper } from '../frame/AuthPageWrapper';
import type { AuthPageProps } from '../routes';
import { SignUpForm, type SignUpFormProps } from './SignUpForm';

export function SignUpPage({ authPage, ...form }: AuthPageProps & SignUpFormProps) {
  return (
    <AuthPageWrapper authPage={authPage} setAuthPage={form.setAuthPage}>
      <SignUpForm {...form} />
    </AuthPageWrapper>
  );
}
