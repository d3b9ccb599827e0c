/*
 * Supplies the wording of the legal disputes section: the law that applies, the agreement to
 * arbitrate with its procedure, costs and opt-out, and the cases that go to court. Fixed text is
 * combined with values of the deployment: two postal addresses from the settings, and three site
 * names that `hosts` derives from configured addresses. All of them are inserted while the module
 * loads, so the finished strings do not follow a later change of the configuration. As in the
 * conditions of sale, numbered keys give the order in which the pieces are to be read.
 */
import { settings } from '../../../../config/deployment/settings';
import { arbitrationHost, internationalArbitrationHost, siteHost } from './hosts';

/**
 * Both addresses are read as the module loads, so `postalAddresses` has to be there by then;
 * destructuring a missing object throws and stops the import. `house` goes into the Notice of
 * Dispute and the opt-out text, which keeps both letters going to the same place, and
 * `arbitrationBody` into the step that begins an arbitration. A missing `house` would also throw
 * at `toUpperCase()`, whereas a missing `arbitrationBody` would simply appear as "undefined" in
 * the legal text.
 */
const { house, arbitrationBody } = settings.postalAddresses;

export const legalDisputes = {
  legalDisputes: 'Legal Disputes',
  legalDisputesPart1:
    'PLEASE READ THIS SECTION CAREFULLY. IT AFFECTS YOUR RIGHTS, AND IT DECIDES HOW CLAIMS BETWEEN YOU AND US ARE RESOLVED.',
  legalDisputesPart2:
    'You and we agree that any claim or dispute between us that is connected in any way with this agreement or an earlier version of it, with your use of our services, with what we do or fail to do, or with anything that is bought or sold through Velmor, is resolved as this section describes. This includes claims that arose before you accepted this agreement, and claims about advertising, about our privacy practices, and about the work of companies that we have hired. It also applies to claims against the people who work for us and against other companies of our group.',
  legalDisputesPart3:
    'Before you take any of these steps, please contact our customer service. Most concerns can be settled quickly, and to the satisfaction of both sides, by talking about them. Tell us what has happened, which lots or orders it is about, and what you would consider a fair solution. We answer within ten business days. For questions about a payment or a parcel, please add the number of your order. If you are not content with the answer, you can ask for it to be reviewed by our legal department.',

  legalDisputesListItem1: 'Applicable Law',
  legalDisputesListItem1Part1:
    'This agreement, and every claim or dispute between you and us, is governed by the laws of the state in which Velmor, Inc. has its registered office, without regard to its rules on conflicts of laws, except where federal law applies or where this agreement says otherwise. The rules about international sales of goods that some countries have agreed on do not apply. Consumers keep every protection that the law of the place in which they live gives them and that a contract cannot take away.',

  legalDisputesListItem2: 'Agreement to Arbitrate',
  legalDisputesListItem2Part1:
    'You and we each agree that all disputes and claims between us are resolved by final and binding arbitration, and not in court. You may take a claim to a small claims court instead, if it qualifies for it and stays there, and if it is only about you and us. This also applies to claims that you or we first bring up when the other side has already gone to a small claims court. Both of us may ask a court for an order that protects property, or that stops an infringement of copyrights, marks, or patents, until the arbitrator can decide.',
  legalDisputesListItem2Part2:
    'In arbitration there is no judge and no jury, and the review of an award by a court is limited. An arbitrator can award an individual the same damages and the same relief as a court, and has to follow this agreement as a court would. You and we give up the right to have a jury decide. What is said and shown in an arbitration is easier to limit than in court, and it usually costs less time and less money.',

  legalDisputesListItem2SubListItem1: 'Who Decides What',
  legalDisputesListItem2SubListItem1Part1:
    'The arbitrator, and not a court, decides all questions about how this Agreement to Arbitrate is to be understood, whether it applies, and whether it can be enforced. This includes the question whether a claim is one of those that have to be arbitrated, and any objection to the existence or the scope of this agreement.',
  legalDisputesListItem2SubListItem1Part2:
    'Only a court, however, decides whether the following prohibition of class actions is valid, and whether a claim may be brought in spite of it.',
  legalDisputesListItem2SubListItem2: 'Prohibition of Class and Representative Actions',
  legalDisputesListItem2SubListItem2Part1:
    'YOU AND WE AGREE THAT EACH OF US MAY BRING CLAIMS AGAINST THE OTHER ONLY ON AN INDIVIDUAL BASIS, AND NOT AS A PLAINTIFF OR A MEMBER OF A CLASS IN ANY CLASS, COLLECTIVE, OR REPRESENTATIVE ACTION. ',
  legalDisputesListItem2SubListItem2Part2:
    'Unless both of us agree otherwise, the arbitrator may not join the claims of more than one person, and may award money or other relief only to the person who asks for it, and only as far as it is needed for that person’s own claim. The relief may not affect other users. If many people make similar claims against us with the help of the same attorneys, the arbitration body may decide some of them first, so that the outcome can help to settle the others. Each of these people still has an arbitration of their own, and the time limits for their claims do not run while they wait. Nothing in this section keeps you from telling an authority about a problem, or from taking part in its proceedings.',
  legalDisputesListItem2SubListItem3: 'Arbitration Procedures',
  legalDisputesListItem2SubListItem3Part1:
    'Arbitration is less formal than a lawsuit in court. A neutral arbitrator hears both sides and decides. The arbitrator has to be an attorney with at least ten years of experience, or a former judge, and may not have worked for either side. You and we choose the arbitrator together from a list that the arbitration body sends us. If we cannot agree within twenty days, the arbitration body appoints one.',
  legalDisputesListItem2SubListItem3Part2:
    'The arbitration is conducted by an independent arbitration body under its rules for consumers, as this Agreement to Arbitrate changes them. You find the rules and the forms at ',
  legalDisputesListItem2SubListItem3Link1: arbitrationHost,
  legalDisputesListItem2SubListItem3Part3:
    '. If you live outside the United States, its international division is responsible, which you find at ',
  legalDisputesListItem2SubListItem3Link2: internationalArbitrationHost,
  legalDisputesListItem2SubListItem3Part4:
    '. If the rules and this agreement say different things, this agreement holds.',
  legalDisputesListItem2SubListItem3Part5:
    'Whoever wants to begin an arbitration must first send the other side a Notice of Dispute by certified mail. This gives both of us a last opportunity to find a solution, and it is free of charge. You can download the form through ',
  legalDisputesListItem2SubListItem3Link3: 'this link',
  legalDisputesListItem2SubListItem3Part6: `. Please fill it in, sign it, and send it to Velmor, Inc., Attn: Legal Department, Notice of Dispute, ${house}. We send ours to the postal address in your account. The notice has to describe the claim and say what is asked for.`,
  legalDisputesListItem2SubListItem3Part7: `If we cannot settle the claim within thirty days after the notice was received, you or we may begin the arbitration. The form for it stands on the site of the arbitration body, ${arbitrationHost}. Send a copy to the arbitration body at ${arbitrationBody}, and another one to us at the address above. What either side has offered in order to settle the claim is not told to the arbitrator before the award. The copy for us should name the lots or orders that the claim is about, so that we can find the documents that belong to it. Time limits for your claim do not run from the day on which the notice was received until these thirty days are over.`,
  legalDisputesListItem2SubListItem3Part8:
    'The hearing takes place in the county in which you live, or at another place on which we agree. If the claim is worth $10,000 or less, you may choose whether the arbitrator decides from the documents alone, by telephone or video, or after a hearing in person. Hearings in person are held at a time that suits both sides, and each side may be accompanied by an attorney or by another person of trust. If the claim is worth more than $10,000, the rules of the arbitration body say whether there is a hearing.',
  legalDisputesListItem2SubListItem3Part9:
    'The arbitrator decides on the substance of all claims by the applicable law, and respects the privileges that the law recognizes. Awards in earlier arbitrations with other users do not bind the arbitrator, but those between you and us do. The award is final, and any court that has jurisdiction may enforce it. On the request of either side, the arbitrator gives the reasons for an award in writing. You and we keep the arbitration confidential, except for what is needed to prepare it, to enforce an award, or to comply with the law.',
  legalDisputesListItem2SubListItem4: 'Costs of Arbitration',
  legalDisputesListItem2SubListItem4Text:
    'The rules of the arbitration body say who pays its fees. If your claim is worth $10,000 or less, we pay them for you if you ask us to, unless the arbitrator finds that the claim has no basis at all or was brought for an improper purpose. In that case you pay back what the rules would have made you pay. Each side pays for its own attorneys, unless the law gives you a right to have them paid. If you cannot afford your part of the fees, tell the arbitration body and us before you file your claim. We will not ask you to pay our own attorneys, even if we win, unless the law expressly allows it and the arbitrator finds that your claim was made in bad faith.',
  legalDisputesListItem2SubListItem5: 'If a Part Is Invalid',
  legalDisputesListItem2SubListItem5Text:
    'If a court finds that a part of this Agreement to Arbitrate is invalid or cannot be enforced, the other parts still apply. If it finds that the prohibition of class and representative actions is invalid, then this whole Agreement to Arbitrate does not apply to that claim, and a court decides it. Claims that a court has to decide wait until the arbitrator has decided those that belong to an arbitration, unless the court finds that this would be unfair to one of us.',
  legalDisputesListItem2SubListItem6: 'How to Opt Out',
  legalDisputesListItem2SubListItem6Part1: `IF YOU ARE A NEW USER OF VELMOR, YOU CAN REJECT THIS AGREEMENT TO ARBITRATE BY SENDING US A WRITTEN NOTICE BY MAIL. IT MUST BE POSTMARKED NO LATER THAN THIRTY DAYS AFTER THE DAY ON WHICH YOU FIRST ACCEPTED THIS USER AGREEMENT. SEND IT TO VELMOR, INC., ATTN: LEGAL DEPARTMENT, OPT-OUT, ${house.toUpperCase()}.`,
  legalDisputesListItem2SubListItem6Part2:
    'The notice has to contain your name, your postal address, the e-mail address of your account, and your signature. It must say that you do not agree to the Agreement to Arbitrate. This is the only way to opt out. All other parts of this agreement, and of this section, still apply to you, and nothing else changes in how you can use Velmor. One notice is enough for one account. If you have several accounts, or if you bid for a company, please send a notice for each of them. Keep a copy and the proof of mailing, because we cannot confirm every letter. If you opt out, we are not bound by the Agreement to Arbitrate toward you either.',
  legalDisputesListItem2SubListItem7: 'Changes of This Agreement to Arbitrate',
  legalDisputesListItem2SubListItem7Text: `If we change this Agreement to Arbitrate, other than an address or a link in it, the change does not apply to claims that were brought before it took effect. We announce changes at ${siteHost} at least thirty days before they take effect, and by e-mail. If you do not agree to a change, you can close your account within that time, and you are then not bound by it. Closing your account does not end an arbitration that has begun, and it does not free either side from what it owes the other. If you opted out of an earlier version, you do not have to opt out again when we change this one.`,

  legalDisputesListItem3: 'Disputes That Go to Court',
  legalDisputesListItem3Text:
    'Unless we agree otherwise, all claims that are not resolved by arbitration, because you have opted out or because a court has found that they need not be, are decided by a state or federal court at the place where Velmor, Inc. has its registered office. You and we agree that these courts have jurisdiction over us. You and we both give up the right to a trial by jury in such a case, as far as the law allows it. Consumers who live outside the United States keep the protection that the law of their home country gives them and that no contract can take away.',
};
