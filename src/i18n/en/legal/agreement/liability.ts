import { CONTACT_INFO } from '../../../../config/contactInfo';
import { settings } from '../../../../config/deployment/settings';
import { siteHost } from './hosts';

/**
 * Gives the long configuration key a short local name; the value becomes the link text between the
 * two halves of generalPart9. It has to be a string of exactly ten digits with nothing between
 * them, because the pattern in inGroups is anchored at both ends. Anything else comes back
 * unchanged and without an error: "555-555-0100" is shown as it stands, and so is the eleven-digit
 * "15555550100". A changed format in the configuration therefore shows up only on the page.
 */
const complaintsTel =
  CONTACT_INFO.complaintAssistanceUnitOfCaliforniaDepartmentOfConsumerAffairsTel;

/** "5555550100" becomes "(555) 555-0100". */
const inGroups = (digits: string) => digits.replace(/^(\d{3})(\d{3})(\d{4})$/, '($1) $2-$3');

/**
 * One sentence cut into text and link pieces, to be read in key order: Part1, Link1, Part2, Link2,
 * Part3. The spaces next to the links belong to the text pieces ("by e-mail at " ends with one, "
 * or by fax at " has one on each side), so trimming them would run words into the e-mail address
 * or the fax number. It is kept apart from liability because userAgreement spreads it separately,
 * after conditionsOfSale and before liability. A missing house address would not stop the build of
 * the string; the template would print "undefined" in the sentence, whereas a missing fax number
 * would throw in inGroups as the module loads.
 */
export const copyrightContact = {
  copyrightInfringementContactPart1: `Our copyright agent can be reached by mail at Velmor, Inc., Copyright Agent, ${settings.postalAddresses.house}, by e-mail at `,
  copyrightInfringementContactLink1: CONTACT_INFO.copyRightEmail,
  copyrightInfringementContactPart2: ' or by fax at ',
  copyrightInfringementContactLink2: inGroups(CONTACT_INFO.fax),
  copyrightInfringementContactPart3: '.',
};

/** What the house answers for, and the closing provisions. */
export const liability = {
  liability: 'Liability',
  liabilityIntro:
    'WE WORK HARD TO KEEP VELMOR SAFE AND RUNNING, BUT WE OFFER OUR SITE, OUR APPS, AND OUR SERVICES “AS IS” AND “AS AVAILABLE”. TO THE EXTENT THAT THE LAW ALLOWS, WE EXCLUDE ALL IMPLIED WARRANTIES, AND WE ARE NOT LIABLE FOR LOST MONEY, LOST PROFITS, LOST GOODWILL, OR FOR ANY SPECIAL, INDIRECT, OR CONSEQUENTIAL DAMAGES THAT COME, DIRECTLY OR INDIRECTLY, FROM:',
  liabilityListItem1: 'what you, or others, write, show, or offer on Velmor;',
  liabilityListItem2: 'your use of our services, or your inability to use them;',
  liabilityListItem3:
    'prices, shipping, grades, estimates, or other information that we have given you;',
  liabilityListItem4:
    'delays or interruptions, such as a bid that reaches us too late or does not reach us at all;',
  liabilityListItem5:
    'viruses or other harmful software that came through our services, or through pages to which they lead;',
  liabilityListItem6: 'errors and inaccuracies of any kind on our pages;',
  liabilityListItem7: 'the content, the actions, or the failure to act of other people; and',
  liabilityListItem8:
    'a limit or a suspension of your account, or a change of our services or of this agreement.',
  liabilityDisclaimer1:
    'Some states do not allow the exclusion of warranties or of damages, so these exclusions may not apply to you. Nothing in this agreement limits what we owe you for fraud, for gross negligence, or for anything else that cannot be limited by law. We are also not responsible for events that we cannot control, such as power cuts, failures of networks, strikes, natural disasters, or acts of authorities. If such an event disturbs an auction, we may extend it, hold it again, or cancel it, and we tell the bidders as soon as we can. Bids that had reached us before the event stay valid if the auction goes on, and they end if it is held again. This section also protects the people who work for us, the other companies of our group, and the companies that we have hired, in the same way as it protects us.',
  liabilityDisclaimer2:
    'WHATEVER THE REASONS, IF WE ARE FOUND TO BE LIABLE TO YOU, OUR LIABILITY IS LIMITED TO THE GREATER OF THE TOTAL AMOUNT THAT YOU HAVE PAID TO US FOR THE LOT IN QUESTION, THE FEES THAT YOU HAVE PAID TO US IN THE TWELVE MONTHS BEFORE THE EVENT, AND $100.',

  investmentAdvice: 'No Investment Advice',
  investmentAdvicePart1:
    'We are an auction house and not a bank, a broker, or an adviser. What we say about prices, markets, and sales is meant to inform you about collectibles. It does not take your own situation into account, and it is not a recommendation to buy, to keep, or to sell anything. Estimates, past prices, charts, and articles on our pages come from sources that we believe to be good, but they may be incomplete or out of date, and what a piece brought once says little about what it will bring the next time. Nobody who works for us may promise you a profit. Please talk to an adviser of your own before you put a large part of your savings into collectibles.',
  investmentAdvicePart2:
    'The value of collectibles can fall as well as rise, and it can take a long time to find a buyer. Buy what you like, and only what you can afford. Think about what it costs to store and to insure a collection, and about the fees and taxes that are due when you sell.',

  release: 'Release',
  releasePart1:
    'You deal with other people on Velmor at your own risk, although we do what we can to keep out those who mean harm. If you have a dispute with another user, you release us, and the people who work for us, from all claims, demands, and damages, of every kind, known and unknown, that come from it or are connected with it. ',
  releasePart2:
    'In doing so, you expressly give up the protection of any law that would otherwise limit this release to the claims that you know or suspect to exist when you agree to it.',

  indemnity: 'Indemnity',
  indemnityText:
    'If somebody else makes a claim against us because you have broken this agreement, used our services in a way that is not allowed, or violated the law or the rights of another person, you will cover what it costs us, including reasonable fees of attorneys. Examples are a piece that you consigned and that turns out to belong to somebody else, a picture that you had no right to use, and a tax that you should have paid yourself. This also holds for the people who work for us and for the companies that belong to our group. We will tell you about such a claim in time, and we will not settle it at your expense without asking you. We may take over the defense of such a claim ourselves. In that case you help us with the information that we need, and you do not make any agreement with the other side in our name. You do not have to pay for anything that was our own fault.',

  general: 'General',
  generalPart1:
    'This agreement is between you and Velmor, Inc. You always find the current version at ',
  generalPart1Link1: siteHost,
  generalPart2:
    'If a part of this agreement turns out to be invalid or cannot be enforced, it is left out, and everything else stays in force. What was meant by the invalid part then applies as far as the law allows it. This also holds for gaps, that is, for questions about which this agreement says nothing.',
  generalPart3:
    'We may pass our rights and duties under this agreement on to another company of our group, or to a company that takes over our business. We will tell you if we do. You may not pass yours on without our written consent. Nobody but you and we can derive any rights from this agreement, with the exception of the people and companies to whom the sections Release and Indemnity refer.',
  generalPart4:
    'Headings are there to help you find things, and they do not limit what a section says. If we do not act on a breach of this agreement by you or by others, we do not give up our right to act on it later, or on similar ones. Where we say that we may do something, we decide about it fairly and with regard to your interests. Where this agreement speaks of writing, an e-mail is enough, unless it expressly asks for a letter.',
  generalPart5:
    'We may change this agreement. We publish the new version here and tell you about important changes by e-mail or in your account at least thirty days before they apply. If you go on using our services after that, you agree to the change. If you do not agree, you can close your account. A change does not apply to lots that were sold before it. Where the law requires us to change something sooner, or where a change is only to your advantage, it may apply at once. Earlier versions are available from our customer service. Each version names the day from which it applies.',
  generalPart6:
    'This agreement makes neither of us a partner, an agent, an employee, or a franchisee of the other, except that we act for sellers in the sale of their property. Nor does it create a relationship of trust in which we would have to put your interests before those of others. We treat buyers and sellers fairly, and we give the same information about a lot to everybody who asks for it.',
  generalPart7:
    'This agreement, together with the rules and policies to which it leads, is everything that has been agreed between you and us about our services, and it replaces all earlier agreements about them. These sections stay in force when it ends: Conditions of Sale, Content, Liability, Release, Indemnity, Legal Disputes, and General. What our employees tell you on the telephone or in a message can explain this agreement, but it cannot change it. The English text is binding; translations are there to help you.',
  generalPart8:
    'We send notices to the e-mail address in your account. They count as received 24 hours after we have sent them, unless we are told that the address is not valid. Please send legal notices to us by mail, at the address that the section Legal Disputes names. It is up to you to keep your addresses in your account current and to look at your messages. If an e-mail comes back to us, we may send the notice to your postal address instead, and it then counts as received three days after we have mailed it.',
  generalPart9Part1:
    'If you live in California, you can report complaints to the Complaint Assistance Unit of the Division of Consumer Services of the California Department of Consumer Affairs, by telephone at ',
  generalPart9Link1: inGroups(complaintsTel),
  generalPart9Part2: '.',
};
