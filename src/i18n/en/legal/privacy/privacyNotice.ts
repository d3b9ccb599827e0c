import { california } from './california';
import { collection } from './collection';
import { practices } from './practices';
import { purposes } from './purposes';
import { rights } from './rights';
import { scope } from './scope';
import { unitedStates } from './unitedStates';

/**
 * The privacy notice in force. Each text is a piece of its page; links within the page find a
 * section by its title.
 */
export const privacyNotice = {
  privacyNoticeKeys: {
    ...scope,
    ...collection,
    ...purposes,
    ...rights,
    ...practices,
    ...unitedStates,
    ...california,
    contact: 'Contact us',
    contactPart1:
      'If you have a question about this User Privacy Notice, or about how we handle your data, please contact our privacy team by ',
    contactLink1: 'email',
    contactPart2:
      '. You can also write to the postal address at the beginning of this notice. Please tell us in which state or country you live, so that the right person can answer you.',
    previousPrivacyNoticeTitle: 'Previous version of this User Privacy Notice',
    previousPrivacyNoticeLink: 'March 1, 2024 to January 31, 2025',
  },
};
