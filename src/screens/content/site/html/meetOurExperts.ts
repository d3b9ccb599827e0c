/*
 * Turns the records of the experts into profile cards and arranges them on one page: the head
 * first, then the directors, then each specialist under a category title. A person's portrait file
 * and mail address are both derived from the name, so changing a name changes both.
 */
import { settings } from '../../../../config/deployment/settings';
import { env } from '../../../../config/env';
import { OrvPageLinks } from '../../../../config/pageLinks';
import { directors, type Expert, head, specialists } from './experts';
import { link, mail, mainTitle, page, sectionTitle, subtext, title } from './markup';

/**
 * Ends in a slash because the file name is appended directly.
 */
const PORTRAITS = `${env.cloudFrontURL}/assets/images/team/`;
const { consignmentEmail, consignmentPhone, socialPages } = settings;
/**
 * Keeps scheme and host and drops the path, so a person's handle can take its place. A setting
 * that is not an absolute URL throws here, on import.
 */
const network = new URL(socialPages.instagram).origin;
/**
 * Removes everything up to and including the @, which leaves the domain.
 */
const mailDomain = consignmentEmail.replace(/.*@/, '');

/** "Odile Marchbanks" becomes "odile-marchbanks". */
const fileNameOf = (name: string) => name.toLowerCase().replace(/ /g, '-');

function profile({ name, role, handle, file = 'jpg', biography, advice }: Expert): string {
  const portrait = `<img src="${PORTRAITS}${fileNameOf(name)}.${file}" alt="${name.toLowerCase()} portrait">`;
  // Given a string, replace changes only the first hyphen: "Given Middle Last" yields
  // given.middle-last before the @.
  const address = `${fileNameOf(name).replace('-', '.')}@${mailDomain}`;
  const account = handle ? `<br>IG: ${link(`${network}/${handle}`, handle, '_blank')}` : '';
  return `<div class="profile__Container"><div>${portrait}${subtext(`${link(`mailto:${address}`, 'Send an email')}${account}`)}</div><div><span class="subsectionTitle">${name}${role ? ` – ${role}` : ''}</span>${subtext(`${biography}<br><br>${advice}`)}</div></div>`;
}

/**
 * A phone number of exactly ten digits is shown in groups, 1234567890 as (123) 456-7890; anything
 * else is shown unchanged, and the tel link keeps the raw value.
 */
export const meetOurExpertsPageGeneratedHTML = page(
  mainTitle('Meet Our Experts'),
  subtext(
    `Our experts are collectors themselves. They examine what we sell, they know what it is worth and who is looking for it, and they are there for you from the first question on. If you would like to sell something, fill in our ${link(OrvPageLinks.sell, 'consignment form')}, write to ${mail(consignmentEmail)}, or call us at ${link(`tel:${consignmentPhone}`, consignmentPhone.replace(/^(\d{3})(\d{3})(\d{4})$/, '($1) $2-$3'))}.`,
  ),
  profile(head),
  sectionTitle('Consignment Directors'),
  title('Sports Trading Cards &amp; Memorabilia'),
  ...directors.map(profile),
  ...specialists.map(([category, expert]) => title(category) + profile(expert)),
);
