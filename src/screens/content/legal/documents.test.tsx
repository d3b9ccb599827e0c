import { render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { userAgreement } from '../../../i18n/en/legal/agreement/userAgreement';
import { oldPrivacyNoticeTill2024 } from '../../../i18n/en/legal/privacy/oldPrivacyNotice';
import { privacyNotice } from '../../../i18n/en/legal/privacy/privacyNotice';
import { type PolicyPageProps, slugifySection } from './PolicyPage';
import type { PolicyListItem, PolicySection, PolicyTextPart } from './policy';
import { OldPrivacyNoticeTill2024, PrivacyNotice } from './privacyNotices';
import { UserAgreement } from './UserAgreement';

let mockPage: PolicyPageProps | undefined;
jest.mock('./PolicyPage', () => ({
  ...jest.requireActual('./PolicyPage'),
  PolicyPage: (props: PolicyPageProps) => {
    mockPage = props;
    return null;
  },
}));

/** Everything that a document shows, and where it leads. */
function read(page: PolicyPageProps) {
  const texts = new Set([page.title]);
  const titles = new Set<string>();
  const urls: string[] = [];
  const readParts = (parts: PolicyTextPart[]) => {
    for (const { text, url } of parts) {
      texts.add(text);
      if (url) urls.push(url);
    }
  };
  const readItem = (item: PolicyListItem) => {
    if (typeof item === 'string') texts.add(item);
    else if ('content' in item) readSection(item);
    else readParts(item.textParts);
  };
  const readSection = ({ title, titleTextParts = [], content }: PolicySection) => {
    titles.add(title);
    texts.add(title);
    readParts(titleTextParts);
    for (const block of content) {
      if (block.type === 'paragraph') readParts(block.textParts ?? [{ text: block.text ?? '' }]);
      else if (block.type === 'table') {
        [...block.table.headers, ...block.table.rows.flat(2)].forEach(
          (text) => void texts.add(text),
        );
      } else block.items.forEach(readItem);
    }
  };
  [...page.introSection, ...page.sections].forEach(readSection);
  return { texts, titles, urls };
}

test.each<[string, ComponentType, Record<string, string>, number]>([
  ['the user agreement', UserAgreement, userAgreement.userAgreementKeys, 13],
  ['the privacy notice', PrivacyNotice, privacyNotice.privacyNoticeKeys, 47],
  [
    'the former privacy notice',
    OldPrivacyNoticeTill2024,
    oldPrivacyNoticeTill2024.privacyNoticeKeys,
    45,
  ],
])('%s shows all of its texts, and its links lead somewhere', (_name, Page, keys, links) => {
  render(<Page />);
  if (!mockPage) throw new Error('No page was drawn');
  const { texts, titles, urls } = read(mockPage);

  expect(Object.values(keys).filter((text) => text && !texts.has(text))).toEqual([]);
  const jumps = urls.filter((url) => url.startsWith('#'));
  expect(jumps.filter((url) => !titles.has(url.slice(1)))).toEqual([]);
  expect(urls).toHaveLength(links);
  expect(mockPage.sections).toHaveLength(13);
});

test('the footer finds the notice for California by its title', () => {
  expect(slugifySection(privacyNotice.privacyNoticeKeys.californiaPrivacyNotice)).toBe(
    'california-privacy-notice',
  );
});
