/** Where data goes, how long it stays, and what people can ask for. */
export const rights = {
  internationalDataTransfers: 'International data transfers',
  internationalDataTransfersText:
    'We work in the United States, and some of the companies that help us work in other countries. Your data may therefore be processed in countries whose laws protect it less than those of the country in which you live. We then protect it with contracts and technical measures.',
  internationalDataTransfersSubSection1: 'Data transfers to Pexa Affiliates',
  internationalDataTransfersSubSection1Part1:
    'Companies of the Pexa group exchange data under common rules, which bind all of them and which data protection authorities have approved. You find these rules in the ',
  internationalDataTransfersSubSection1Link1: 'Pexa Privacy Center',
  internationalDataTransfersSubSection1Part2: '.',
  internationalDataTransfersSubSection2: 'Other international data transfers',
  internationalDataTransfersSubSection2Part1:
    'Other companies to which we transmit data are named by their kind in section ',
  internationalDataTransfersSubSection2Link1:
    '4. Purposes and legal basis for data processing and categories of recipients',
  internationalDataTransfersSubSection2Part2:
    '. If one of them works in a country without sufficient protection, we have agreed with it on standard clauses that oblige it to protect your data as we do.',
  internationalDataTransfersSubSection2Part3:
    'If you would like to see these clauses, write to us, and we will send you a copy. We may leave out what is confidential between that company and us.',

  storageDurationAndErasure: 'Storage duration and erasure',
  storageDurationAndErasurePart1:
    'We keep your data for as long as we need it for the purposes in section ',
  storageDurationAndErasureLink1:
    '4. Purposes and legal basis for data processing and categories of recipients',
  storageDurationAndErasurePart2:
    '. As a rule, this is as long as you have an account. After you have closed it, we erase your data or make it anonymous, except for what we have to keep, such as invoices and tax records, and what we still need to settle a dispute or to collect a debt. This data is locked and used for nothing else.',

  dataSubjectRights: 'Rights as a data subject',
  dataSubjectRightsPart1:
    'You have rights over your data, and some of them depend on where you live. This section is for everybody. If you live in the United States, you find more in ',
  dataSubjectRightsLink1: '11. U.S. Privacy Notice (excluding California)',
  dataSubjectRightsPart2: ' or in ',
  dataSubjectRightsLink2: '12. California Privacy Notice',
  dataSubjectRightsPart3: '.',

  dataSubjectRightsSubSection1: 'Privacy rights',
  dataSubjectRightsSubSection1Intro: 'As far as the law that applies to you provides for it:',
  dataSubjectRightsSubSection1ListItem1Part1: 'You have the right to ',
  dataSubjectRightsSubSection1ListItem1Part2: 'withdraw your consent',
  dataSubjectRightsSubSection1ListItem1Part3: ' at any time. We then stop what you had agreed to.',
  dataSubjectRightsSubSection1ListItem2Part1: 'You have the right to ',
  dataSubjectRightsSubSection1ListItem2Part2: 'see your data',
  dataSubjectRightsSubSection1ListItem2Part3:
    ', and to be told what we use it for, where it comes from, who receives it, and how long we keep it.',
  dataSubjectRightsSubSection1ListItem3Part1: 'You have the right to ',
  dataSubjectRightsSubSection1ListItem3Part2: 'have your data corrected',
  dataSubjectRightsSubSection1ListItem3Part3: ' or completed if it is wrong or incomplete.',
  dataSubjectRightsSubSection1ListItem4Part1: 'You have the right to ',
  dataSubjectRightsSubSection1ListItem4Part2: 'have your data erased',
  dataSubjectRightsSubSection1ListItem4Part3:
    ', unless we have to keep it by law or need it to settle a claim.',
  dataSubjectRightsSubSection1ListItem5Part1: 'You have the right to ',
  dataSubjectRightsSubSection1ListItem5Part2: 'limit the use of your data',
  dataSubjectRightsSubSection1ListItem5Part3: ' if:',
  dataSubjectRightsSubSection1ListItem5SubListItem1:
    'you doubt that it is correct, until we have checked it;',
  dataSubjectRightsSubSection1ListItem5SubListItem2:
    'we may not use it, but you do not want it to be erased;',
  dataSubjectRightsSubSection1ListItem5SubListItem3:
    'we no longer need it, but you do, in order to settle a claim; or',
  dataSubjectRightsSubSection1ListItem5SubListItem4:
    'you have objected to its use, until it is clear whose interests weigh more.',
  dataSubjectRightsSubSection1ListItem6Part1: 'You have the right to ',
  dataSubjectRightsSubSection1ListItem6Part2: 'take your data with you',
  dataSubjectRightsSubSection1ListItem6Part3:
    '. We give you what you have told us in a common format, or send it to another company where that is possible.',
  dataSubjectRightsSubSection1ListItem7Part1: 'You have the right to ',
  dataSubjectRightsSubSection1ListItem7Part2: 'complain to an authority',
  dataSubjectRightsSubSection1ListItem7Part3:
    ' for data protection, for example in the place in which you live. We would be glad if you talked to us first.',
  dataSubjectRightsSubSection1ObjectPart1:
    'Where we rely on our legitimate interests, you also have the ',
  dataSubjectRightsSubSection1ObjectPart2: 'right to object',
  dataSubjectRightsSubSection1ObjectPart3:
    ' to the use of your data for reasons that come from your own situation. We then stop, unless we have reasons that weigh more than yours. If you object to advertising, we stop in any case.',

  dataSubjectRightsSubSection2: 'Exercising your privacy rights and managing your settings',
  dataSubjectRightsSubSection2Part1:
    'You can see and change much of your data in the settings of your account. For everything else, contact us by ',
  dataSubjectRightsSubSection2Link1: 'email',
  dataSubjectRightsSubSection2Part2: ', or write to one of the addresses in section ',
  dataSubjectRightsSubSection2Link1_1: '2. Controller and data protection representatives',
  dataSubjectRightsSubSection2Part2_1:
    'If you would like to close your account and have your data erased, use the form on our site or tell us ',
  dataSubjectRightsSubSection2Link2: 'via email',
  dataSubjectRightsSubSection2Part3:
    '. Please settle open orders first, because we cannot close an account before they are completed.',
  dataSubjectRightsSubSection2Part4:
    'We may ask you for more information in order to be sure that a request comes from you. We answer within one month. If a request is difficult, it may take two months longer, and we tell you so. Your requests are free, unless somebody makes the same one again and again.',

  dataSubjectRightsSubSection3: 'Managing your communication preferences',
  dataSubjectRightsSubSection3Part1:
    'You choose in the settings of your account which e-mails, text messages, and notifications you would like to receive. Every advertising e-mail has a link at its end with which you can unsubscribe, and you can stop text messages by answering STOP.',
  dataSubjectRightsSubSection3Part2:
    'Some messages belong to our services, such as invoices, answers to your questions, and news about a lot on which you have bid. You receive them for as long as you have an account.',
  dataSubjectRightsSubSection3Part3:
    'How you can choose which advertising you see on our pages and elsewhere is described in section ',
  dataSubjectRightsSubSection3Link1: '8. Cookies and similar technologies',
  dataSubjectRightsSubSection3Part4: '.',
};
