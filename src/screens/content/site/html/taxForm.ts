/*
 * Builds the help text on the tax form of sellers once, when the module loads, and exports the
 * finished result. Each array given to questions() is one entry: the question first, then one or
 * more blocks made by text() or list(). Links are made beforehand and set into the sentences as
 * strings, so the address settings and the environment have to be ready at import.
 */
import { settings } from '../../../../config/deployment/settings';
import { env } from '../../../../config/env';
import { link, list, questions, text } from './markup';

/**
 * The paths added below bring their own leading slash, as in '/selling-goods', so a setting that
 * ends in one would give a double slash.
 */
const { taxAuthority } = settings.outsidePages;
/**
 * Keeps one target for the seller form while the words change with the sentence: form('our form')
 * and form('your details') both lead to /1099k under envURL.
 */
const form = (content: string) => link(`${env.envURL}/1099k`, content);
/**
 * The keys of the setting are the words that readers see, and the values are the addresses. The
 * links keep the order of the entries, and list() gets one argument for each.
 */
const elsewhere = Object.entries(settings.taxFormHelpElsewhere).map(([name, address]) =>
  link(address, name),
);

/** About the annual tax form of sellers. */
export const taxForm = questions(
  [
    'What is Form 1099-K?',
    text(
      `Marketplaces in the United States have to tell the IRS, and their sellers, how much the sellers have received in a year. They do so with ${link(`${taxAuthority}/form-1099-k`, 'Form 1099-K')}. If your sales reach $600 in a calendar year, we need some details from you for it. Please enter them in our ${form('form for sellers')}.`,
    ),
  ],
  [
    'What do you need from me?',
    list(
      'your full name, or that of your business, as the IRS knows it',
      'your postal address',
      'your taxpayer number',
    ),
    text(
      `It takes about two minutes to fill in the ${form('form')}, and you have to do it only once. If your name or your address changes, please enter the new one there as well. We pass these details on to the IRS and to nobody else, and they are encrypted on their way and with us.`,
    ),
  ],
  [
    'What happens if I do not fill in the form?',
    text(
      `We may not pay you, and you cannot use your balance for purchases, until we have ${form('your details')}. You see in the ${link(`${env.envURL}/account/summary`, 'summary of your account')} whether something is missing.`,
    ),
  ],
  [
    'When do I receive my Form 1099-K, and what do I do with it?',
    text(
      `We send it by the end of January, and you find it in the ${link(`${env.envURL}/account/summary`, 'summary of your account')} as well. If a detail is wrong, correct it in ${form('our form')}, and you receive a new one. That you receive a Form 1099-K does not mean that you owe taxes. If you sell a card for $900 that you once bought for $1,000, you have made no profit, so keep the receipts of what you buy. What counts is your profit; the IRS explains it on its page about ${link(`${taxAuthority}/selling-goods`, 'selling personal things')} and in its ${link(`${taxAuthority}/files/instructions-1099-k.pdf`, 'instructions')}.`,
    ),
  ],
  [
    'Do other marketplaces ask for this, too?',
    text(
      'Yes, all of them have to. If you sell in several places, you receive a form from each, and they are added up in your tax return. You can read what the others write about it:',
    ),
    list(...elsewhere),
  ],
);
