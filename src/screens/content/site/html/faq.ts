/*
 * Builds the FAQ as one HTML string while the module is being imported. The selling, buying and
 * glossary parts come in as finished markup, and page joins them with the sections written here in
 * the order of its arguments. Settings and environment values are baked into the string at that
 * moment, so a later change to them does not reach the page.
 */
import { settings } from '../../../../config/deployment/settings';
import { env } from '../../../../config/env';
import { OrvPageLinks } from '../../../../config/pageLinks';
import { buying } from './buying';
import { generalQuestions } from './glossary';
import { link, mainTitle, page, sectionTitle, text, title } from './markup';
import { selling } from './selling';

/**
 * The form link below is the base, a slash and the form id. The base therefore has to come without
 * a slash at its end, or the address gets two.
 */
const { hostedFormBaseUrl, hostedForms } = settings;

/**
 * Argument order is reading order, since page joins the pieces without sorting or separators. The
 * second argument of sectionTitle becomes the element's id and so the target of a URL fragment:
 * renaming 'norda-vault' or 'group_grading' breaks links that jump there. Hyphens and underscores
 * are both in use, so copy an id exactly. Ids must also stay unique across the imported sections,
 * which bring 'selling' and 'general_questions' with them. Titles and texts are inserted as HTML,
 * which is why a link or a b element can stand inside a sentence.
 */
export const faqPageGeneratedHTML = page(
  mainTitle('FAQ'),
  sectionTitle('NOTICE OF CHANGED PAYMENT TERMS', 'payment-policy-update'),
  title(
    `Proceeds of sales are now paid out by themselves. Choose your payout method on the ${link(`${env.envURL}/account/payouts`, 'Payouts page', '_blank')}.`,
  ),
  selling,
  buying,
  sectionTitle('ADDITIONAL PAYMENT DETAILS', 'velmor_balance'),
  title(
    `To be paid by wire transfer, please fill in our ${link(`${hostedFormBaseUrl}/${hostedForms.payoutRequestFormId}`, 'form for payout details', '_blank')}.`,
  ),
  text(
    'What you earn by selling is added to your Velmor balance. You see there when each amount has arrived and when it can be paid out. Money from a sale is pending until the buyer has paid, and available after that. From there it is paid to your bank account, or you use it for your next purchase.',
  ),
  text(
    'Payouts to a bank account in the United States take two to five business days. Wire transfers, also to other countries, take up to ten, and your bank may charge a fee for them. Please check the details of your account carefully. A payout to a wrong account can take weeks to come back, and we can send it again only when it has.',
  ),
  text(
    '<b>Please pay your open orders first.</b> As long as an order is unpaid, we keep as much of your balance as it takes to pay for it. As soon as the order has been paid, the whole amount is available again.',
  ),
  sectionTitle('Norda Vault', 'norda-vault'),
  text(
    `You can send your purchases to the Norda Vault instead of to your home. They are insured there and kept in the right climate, and you can have them shipped or sell them again whenever you like. You need a free account with the vault. Fees apply if you take a piece out early. No sales tax is charged for orders that are sent to the vault, and they arrive there within three to seven business days. Pieces in the vault stay in your collection: you can look at their pictures, see what similar ones have brought, and offer them on the marketplace without sending them anywhere. You find more on the ${link(OrvPageLinks.tarrowVaultInfo, 'information page of the vault')}.`,
  ),
  sectionTitle('Group grading submissions', 'group_grading'),
  text(
    'Several times a year we send cards of our users to a grading company together, which costs less than sending them alone. You choose the level of service, we check the cards and hand them in, and you can have them back or sell them here as soon as they have their grade. We announce the next date by e-mail and on our pages. A submission takes between one and three months, depending on the level. You pay for the grading, for the shipping, and for the insurance, and you see the price of each card before you hand it in. Please take cards out of old holders with screws, and write on the sleeve for how much each of them should be insured.',
  ),
  generalQuestions,
);
