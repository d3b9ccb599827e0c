/*
 * Shows the reCAPTCHA notice with links to Google's two policies, as parts for `NoticeWithLinks`.
 * The hook is called before the early return, as React requires, and the notice comes and goes
 * with its value.
 */
import { useRecaptchaIsActive } from '../../captcha/useRecaptchaIsActive';
import { NoticeWithLinks } from './NoticeWithLinks';

const CAPTCHA_POLICIES = 'https://policies.google.com';

/** Nothing while no captcha runs. */
export function RecaptchaAgreementSection() {
  const isActive = useRecaptchaIsActive();
  if (!isActive) return null;
  return (
    <NoticeWithLinks
      parts={[
        'This site is protected by reCAPTCHA and the Google ',
        {
          text: 'Privacy Policy',
          address: `${CAPTCHA_POLICIES}/privacy`,
          testID: 'google-privacy-notice',
        },
        ' and ',
        {
          text: 'Terms of Service',
          address: `${CAPTCHA_POLICIES}/terms`,
          testID: 'google-terms-of-service',
        },
        ' apply.',
      ]}
    />
  );
}
