/** What the notice until 2024 said otherwise about the rights over one's data. */
export const earlierRights = {
  internationalDataTransfers: 'International Data Transfers',
  internationalDataTransfersText:
    'We work in the United States, and some of the companies that help us work in other countries. Your data may therefore be processed outside the country in which you live.',
  internationalDataTransfersSubSection1: 'Data transfers to Affiliates',
  internationalDataTransfersSubSection1Part1:
    'Our affiliates exchange data under common rules, which bind all of them. You find these rules in the ',
  internationalDataTransfersSubSection2Part3:
    'If you would like to see these clauses, write to us, and we will send you a copy.',
  storageDurationAndErasurePart2:
    '. As a rule, this is as long as you have an account. After you have closed it, we erase your data, except for what we have to keep by law.',

  dataSubjectRightsSubSection1ListItem1Part3: ' at any time.',
  dataSubjectRightsSubSection1ListItem2Part3: ', and to be told what we use it for.',
  dataSubjectRightsSubSection1ListItem3Part3: ' if it is wrong.',
  dataSubjectRightsSubSection1ListItem4Part3: ', unless we have to keep it by law.',
  dataSubjectRightsSubSection1ListItem6Part3: '. We give it to you in a common format.',
  dataSubjectRightsSubSection1ListItem7Part3: ' for data protection.',
  dataSubjectRightsSubSection2Part2:
    ', or write to the postal address at the beginning of this notice. If you would like to close your account and have your data erased, tell us by ',
  dataSubjectRightsSubSection2Link1_1: '',
  dataSubjectRightsSubSection2Part2_1: '',
  dataSubjectRightsSubSection2Link2: 'email',
  dataSubjectRightsSubSection2Part3: ' as well.',
  dataSubjectRightsSubSection2Part4:
    'We may ask you for more information in order to be sure that a request comes from you. We answer within one month.',
  dataSubjectRightsSubSection3Part1:
    'Every advertising e-mail has a link at its end with which you can unsubscribe, and you can stop text messages by answering STOP.',

  cookiesIntro:
    'When you use our services, we and some of the companies that work for us store small files on your device, which are called cookies.',
  cookiesFunctions: 'There are four kinds of these files:',
  cookiesListItem1Part2: 'Without them you could not sign in, bid, or pay.',
  cookiesListItem2Part2: 'They remember what you have chosen.',
  cookiesListItem3Part2: 'They tell us how many people use a page.',
  cookiesListItem4Part2: 'They help us to show you lots that could interest you.',
  cookiesManagementPart2: '. You can also erase cookies in your browser or tell it to refuse them.',
  dataSecurityText:
    'We protect your data with technical and organizational measures against loss, misuse, and access by people who have no right to it.',
  otherDataProtectionSubSection1Text:
    'Other users can see some of what you do here, for example what you write in a listing. Please think about what you write, because we cannot control what others do with it.',

  usPrivacyNoticePart4:
    'Some states give the people who live there rights over their personal data. This section describes them.',
  usPrivacyNoticeSubSection1Part2: '.',
  usPrivacyNoticeSubSection2Part2: '.',
  usPrivacyNoticeSubSection3Part4:
    'We do not sell your data for money. We do let advertising networks read identifiers of your device, and you can object to it.',
  usPrivacyNoticeSubSection4ListItem2Part2: 'You can receive your data in a common format.',
  usPrivacyNoticeSubSection4Intro:
    'You have the rights below, and we will not treat you any worse because you use them.',
  usPrivacyNoticeSubSection4Verify:
    'Before we answer a request, we make sure that it comes from you. As a rule it is enough to sign in.',
  usPrivacyNoticeExerciseRightsListItem5Part2:
    'if you do not agree with our answer, tell us why by ',

  californiaPrivacyNoticeEffectiveDate:
    'This California Privacy Notice is effective from March 1, 2024.',
  californiaPrivacyNoticeSubSection1ListItem1SubListItem1:
    'Your name, postal addresses, e-mail addresses, and telephone numbers.',
  californiaPrivacyNoticeSubSection1ListItem3SubListItem2: 'What you sell.',
  californiaPrivacyNoticeSubSection1ListItem3SubListItem3: 'Lots that you watch.',
  californiaPrivacyNoticeSubSection1ListItem3SubListItem4: 'Your invoices.',
  californiaPrivacyNoticeSubSection1ListItem4SubListItem1:
    'The pages that you visit and what you search for.',
  californiaPrivacyNoticeSubSection1ListItem6SubListItem1:
    'Recordings of calls with our customer service.',
  californiaPrivacyNoticeSubSection2ListItem4: 'our affiliates;',
  californiaPrivacyNoticeSubSection2ListItem6: 'carriers;',
  californiaPrivacyNoticeSubSection2ListItem9: 'advertising networks; and',
  californiaPrivacyNoticeSubSection3TableColumn2Row1ListItem2: 'Our affiliates',
  californiaPrivacyNoticeSubSection6Part2:
    'Before we answer, we make sure that a request comes from you.',
  californiaPrivacyNoticeSubSection6Part3:
    'You can name somebody who makes a request for you. That person needs a written permission that you have signed.',
  californiaPrivacyNoticeSubSection7Text:
    'Some browsers can send a signal called “Do Not Track”. There is no common rule for what it means, so we do not react to it.',
  californiaPrivacyNoticeSubSection8Text:
    'We keep each category for as long as you have an account, and after that for as long as the law asks us to.',
};
