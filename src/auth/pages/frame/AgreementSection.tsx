/*
 * Builds one sentence from translated and fixed pieces and hands it to `NoticeWithLinks`, which
 * makes links of the two objects and leaves the strings as text. The blanks between the pieces
 * have to be in the strings, since nothing else adds them.
 */
import { env } from '../../../config/env';
import { OrvPageLinks } from '../../../config/pageLinks';
import { authI18n, translationKeys } from '../../i18n/authI18n';
import { NoticeWithLinks } from './NoticeWithLinks';

const keys = translationKeys.auth.authKeys.helperText;

/** What somebody agrees to by going on. */
export function AgreementSection() {
  return (
    <NoticeWithLinks
      parts={[
        `${authI18n.string(keys.continueAgreement)} `,
        {
          text: authI18n.string(keys.userAgreement),
          address: env.envURL + OrvPageLinks.userAgreement,
          testID: 'userAgreement',
        },
        ' and ',
        {
          text: authI18n.string(keys.privacyNotice),
          address: env.envURL + OrvPageLinks.privacy,
          testID: 'privacyNotice',
        },
        '.',
      ]}
    />
  );
}
