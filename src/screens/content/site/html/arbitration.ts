/*
 * Builds the text of an arbitration agreement as HTML, once, when the module is first imported. A
 * small helper turns each heading and its paragraphs into a piece of a list, and the pieces go to
 * the page builder in reading order, after the main title and two opening paragraphs. The ordered
 * list is opened in one argument and closed in the last one, so every section has to stand between
 * those two strings. The postal address, the support address and the link to the rules come from
 * the configuration, while periods, amounts and the telephone number are written into the text
 * itself.
 */
import { settings } from '../../../../config/deployment/settings';
import { OrvPageLinks } from '../../../../config/pageLinks';
import { link, mail, mainTitle, page } from './markup';

/**
 * Read once at import, so a later change to the settings object doesn't reach the finished text.
 * The address goes in the middle of a sentence, right after the name of the legal department and
 * before a full stop, so it has to read well on one line. A missing value wouldn't stop the
 * template string; the word "undefined" would be printed as the place to which notices are sent.
 */
const { house } = settings.postalAddresses;

/**
 * Makes two neighboring list pieces: an item with the heading, and an unmarked inner list whose
 * single item holds all paragraphs. The opt-out section has one paragraph in that item, the
 * informal one two, and the formal one nine. The role and level make screen readers announce the
 * item as a second-level heading, which a plain list item would not be. Joining with an empty
 * string keeps out the commas that an array in a template string would bring. Nothing is escaped,
 * which is why bold passages, links and mail addresses work inside paragraphs, and why a literal
 * ampersand or angle bracket has to be written as an HTML entity.
 */
const part = (heading: string, ...paragraphs: string[]) =>
  `<li class="title" role="heading" aria-level="2">${heading}</li><ul style="list-style:none;padding:0"><li>${paragraphs.map((text) => `<p class="text">${text}</p>`).join('')}</li></ul>`;

/** The agreement for people who deal with the house outside of its site, such as at events. */
export const arbitrationGeneratedHTML = page(
  mainTitle('Mutual Arbitration Agreement'),
  '<p class="text"><b>Please read this agreement carefully. It affects your legal rights.</b></p>',
  '<p class="text">This agreement is between you and Velmor, Inc., together with the companies of its group and the people who work for them (“Velmor”). It applies to every claim or dispute between you and Velmor that is connected with the consignment, the examination, the storage, the sale, or the purchase of property, with advertising, or with the way in which your data is handled, no matter on which legal theory it rests and whether it arose before or after you accepted this agreement (“Claims”). It does not apply to claims that the law does not allow to be arbitrated. If you have accepted the User Agreement of our site, the section about legal disputes in it applies to everything that you do there, and this agreement applies to the rest.</p>',
  '<ol style="padding-left:20px">',
  part(
    'Informal resolution',
    `You and Velmor will first try to settle a Claim by talking about it. Whoever has a Claim sends the other side a written notice with their name, their address, a description of what has happened, and what they ask for. Please add copies of the documents that matter, such as your consignment agreement, a receipt, or an invoice. Send yours to Velmor, Inc., Attn: Legal Department, ${house}. Velmor sends its notice to the address that it has on file for you.`,
    'Within 30 days after a notice has been received, you and Velmor talk about the Claim in person, by telephone, or by video. You may bring an attorney, but you have to take part yourself, and so does a person who may decide for Velmor. Time limits for the Claim do not run from the day of the notice until 30 days after this talk. Neither side may begin an arbitration before that. What either side says or offers in these talks is confidential, and nobody may use it in an arbitration or in court. If you and Velmor reach an agreement, it is put into writing, and it settles the Claim.',
  ),
  part(
    'Formal resolution',
    'A Claim that cannot be settled in this way is resolved by final and binding arbitration, and not by a judge or a jury in court. Either side may instead take a Claim to a small claims court if it qualifies for it, and may ask a court for an order that protects property until an arbitrator can decide. If a Claim is about the question who owns a piece of property, Velmor may keep that piece until the question has been decided, and insures it for that time.',
    `The arbitration is conducted by an independent arbitration body under its rules for consumers that apply on the day on which it begins. You find the rules at ${link(OrvPageLinks.adr, OrvPageLinks.adr.replace(/^https?:\/\//, ''))}, or you can ask for them by telephone at (555) 555-0103. If the rules and this agreement say different things, this agreement holds. If this arbitration body cannot or does not want to take on the case, you and Velmor choose another one together, and if you cannot agree, a court names one.`,
    'One arbitrator decides, who has to be an attorney or a former judge. You and Velmor choose the arbitrator from a list of the arbitration body. If you cannot agree within 20 days, the arbitration body appoints one. The arbitrator must not have worked for either side, and must tell both of them about everything that could raise doubts about that.',
    '<b>You and Velmor may bring Claims against each other only for yourselves, and not as a plaintiff or a member of a class, or for the general public.</b> The arbitrator may not join the Claims of different people unless everybody agrees, and may award relief only to the person who asks for it, and only as far as that person’s own Claim requires it.',
    'A hearing takes place in the county in which you live, unless both sides agree on another place, on a video call, or on a decision from documents alone. If you ask for $10,000 or less, you choose the form of the hearing. A hearing is not public. You may speak for yourself or have somebody speak for you, and you may bring witnesses and experts.',
    'Each side has the right to the documents and the information that it needs for its Claim or its defense. The arbitrator decides in case of doubt, and takes care that the effort is in proportion to what the Claim is worth. Either side may ask the other one to show the piece of property that the Claim is about, and may have it examined by an expert at its own expense.',
    'Velmor pays the fees of the arbitration body and of the arbitrator, except for the part that its rules ask you to pay at the beginning, which is never more than it would cost you to go to court. Each side pays for its own attorneys, unless the law gives the winning side a right to have them paid. If the arbitrator finds that a Claim or a defense was brought only to harass the other side, whoever did so pays the costs that it has caused.',
    'The arbitrator gives the reasons for the award in writing. The award is final, and any court that has jurisdiction may enforce it. It does not bind anybody else and has no effect on other arbitrations. Both sides have 60 days to do what the award says. After that, a court can be asked to confirm it.',
    'If 25 or more people make similar Claims with the help of the same attorneys, each side chooses five of them, which are decided first. You and Velmor then try to settle the others with the help of a mediator. Time limits for the other Claims do not run meanwhile. If a part of this agreement is invalid, the rest stays in force; if the limit to individual Claims is invalid for a Claim, a court decides that Claim.',
  ),
  part(
    'Right to opt out',
    `You do not have to accept this agreement. If you do not want to, write to ${mail(settings.supportEmail)} within 30 days after you first received it. Put “Arbitration Opt-Out” into the subject, and tell us your name, your postal address, and the e-mail address that you use with us. We confirm your message. Nothing else changes for you: you can go on buying and selling as before, and nobody will treat you any differently. If you opt out, Velmor is not bound by this agreement toward you either. If you received this agreement for a consignment, your message counts for that consignment and for all later ones, until you accept another agreement in writing. You do not have to give a reason, and you do not need an attorney to write it.`,
  ),
  '</ol>',
);
