import type { ComponentType } from 'react';
import { openOsanoConsentManager } from '../../../config/consent';
import { settings } from '../../../config/deployment/settings';
import { OrvPageLinks, VELMOR_PRODUCTION_URL } from '../../../config/pageLinks';
import type { IconName } from '../../../ui/icons/OrvIcomoonIcon';
import { PrivacyChoicesSVG } from './PrivacyChoicesSVG';

/** A row of the footer. It follows its link or runs its callback. */
export interface FooterLink {
  name: string;
  link?: string;
  /** Opens in a window of its own. */
  blank?: boolean;
  /** Only for signed-in users, or only for guests. */
  auth?: boolean;
  callback?: () => void;
  /** Stands behind the name. */
  Icon?: ComponentType;
}

export const footerPages: Record<'Features' | 'Legal' | 'Company', FooterLink[]> = {
  Features: [
    { name: 'Buy', link: OrvPageLinks.buy },
    { name: 'Sell', link: OrvPageLinks.sell },
    { name: 'Sign In or Create Account', link: OrvPageLinks.signIn, auth: false },
    { name: 'My Account', link: OrvPageLinks.accountSettings, auth: true },
    { name: 'Bidding Limit Increase Request', link: OrvPageLinks.bidLimitRequest },
    {
      name: 'Previous Auction Results',
      link: `${VELMOR_PRODUCTION_URL}/past-results`,
      blank: true,
    },
  ],
  Legal: [
    { name: 'User Privacy Notice', link: OrvPageLinks.privacy },
    {
      name: 'California Privacy Notice',
      link: `${OrvPageLinks.privacy}#california-privacy-notice`,
    },
    { name: 'Your Privacy Choices', callback: openOsanoConsentManager, Icon: PrivacyChoicesSVG },
    { name: 'Velmor User Agreement', link: OrvPageLinks.userAgreement },
  ],
  Company: [
    { name: 'Meet Our Experts', link: OrvPageLinks.meetOurExperts },
    { name: 'Careers', link: OrvPageLinks.careers },
    { name: 'Contact Us', link: OrvPageLinks.contact },
    { name: 'FAQ', link: OrvPageLinks.faq },
    { name: 'Old Velmor Site', link: `${VELMOR_PRODUCTION_URL}/old-login`, blank: true },
  ],
};

/** The house's pages at other companies, by the icons that stand for them. */
export const socialPages: [icon: IconName, address: string][] = [
  ['x-twitter', settings.socialPages.x],
  ['instagram', settings.socialPages.instagram],
  ['youtube-play', settings.socialPages.youtube],
  ['facebook', settings.socialPages.facebook],
  ['tiktok', settings.socialPages.tiktok],
];
