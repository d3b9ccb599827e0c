/*
 * Puts the code form into the common page frame; authPage goes to the frame alone, setAuthPage to
 * both.
 */
import { AuthPageWrapper } from '../frame/AuthPageWrapper';
import type { AuthPageProps } from '../routes';
import { ConfirmCodeForm, type ConfirmCodeFormProps } from './ConfirmCodeForm';

export function ConfirmCodePage({ authPage, ...form }: AuthPageProps & ConfirmCodeFormProps) {
  return (
    <AuthPageWrapper authPage={authPage} setAuthPage={form.setAuthPage}>
      <ConfirmCodeForm {...form} />
    </AuthPageWrapper>
  );
}
