/** For people in California. */
export const california = {
  californiaPrivacyNotice: 'California Privacy Notice',
  californiaPrivacyNoticeEffectiveDate:
    'This California Privacy Notice is effective from February 1, 2025.',
  californiaPrivacyNoticeIntro:
    'This section is for people who live in California. It says which categories of personal information we have collected about them in the last twelve months, and which rights they have.',
  californiaPrivacyNoticeCaliSupersedes:
    'Where this section and the rest of this User Privacy Notice differ, this section holds for people in California.',

  californiaPrivacyNoticeSubSection1: 'Categories of personal information that we collect',
  californiaPrivacyNoticeSubSection1ListItem1: 'Identifiers',
  californiaPrivacyNoticeSubSection1ListItem1SubListItem1:
    'Your name, postal addresses, e-mail addresses, telephone numbers, and the name of your account.',
  californiaPrivacyNoticeSubSection1ListItem1SubListItem2:
    'Identifiers of your device and its address in the network.',
  californiaPrivacyNoticeSubSection1ListItem2: 'Protected characteristics',
  californiaPrivacyNoticeSubSection1ListItem2SubListItem1:
    'Your age, which we learn from your date of birth.',
  californiaPrivacyNoticeSubSection1ListItem3: 'Commercial information',
  californiaPrivacyNoticeSubSection1ListItem3SubListItem1: 'Your bids, offers, and purchases.',
  californiaPrivacyNoticeSubSection1ListItem3SubListItem2:
    'What you sell, and what we pay you for it.',
  californiaPrivacyNoticeSubSection1ListItem3SubListItem3:
    'Lots that you watch and searches that you save.',
  californiaPrivacyNoticeSubSection1ListItem3SubListItem4:
    'Your invoices and how you have paid them.',
  californiaPrivacyNoticeSubSection1ListItem4: 'Activity on the internet',
  californiaPrivacyNoticeSubSection1ListItem4SubListItem1:
    'The pages that you visit, what you search for, and which advertising you open.',
  californiaPrivacyNoticeSubSection1ListItem5: 'Location',
  californiaPrivacyNoticeSubSection1ListItem5SubListItem1:
    'The region in which you are, as far as your connection tells it.',
  californiaPrivacyNoticeSubSection1ListItem5SubListItem2:
    'Your exact location, if you allow it on your device.',
  californiaPrivacyNoticeSubSection1ListItem6: 'Sounds and pictures',
  californiaPrivacyNoticeSubSection1ListItem6SubListItem1:
    'Recordings of calls with our customer service, and of cameras in our offices.',
  californiaPrivacyNoticeSubSection1ListItem7: 'Professional information',
  californiaPrivacyNoticeSubSection1ListItem7SubListItem1:
    'The name of your business, if you buy or sell for it.',
  californiaPrivacyNoticeSubSection1ListItem8: 'Sensitive personal information',
  californiaPrivacyNoticeSubSection1ListItem8SubListItem1:
    'Your taxpayer number and a copy of your identity card, where we need them.',
  californiaPrivacyNoticeSubSection1ListItem8SubListItem2:
    'Your password, which we can neither read nor restore.',
  californiaPrivacyNoticeSubSection1ListItem9: 'Conclusions',
  californiaPrivacyNoticeSubSection1ListItem9SubListItem1:
    'What we conclude from all this, such as which players, teams, or sets you collect.',
  californiaPrivacyNoticeOutroPart1: 'You find examples of all of these categories in ',
  californiaPrivacyNoticeOutroLink1: 'section 3. What personal data we collect and process',
  californiaPrivacyNoticeOutroPart2: '.',

  californiaPrivacyNoticeSubSection2: 'Where the information comes from',
  californiaPrivacyNoticeSubSection2Intro: 'We collect personal information from:',
  californiaPrivacyNoticeSubSection2ListItem1: 'you, when you give it to us;',
  californiaPrivacyNoticeSubSection2ListItem2: 'your devices, when you use our services;',
  californiaPrivacyNoticeSubSection2ListItem3: 'other users who buy from you or sell to you;',
  californiaPrivacyNoticeSubSection2ListItem4: 'Pexa and the companies of its group;',
  californiaPrivacyNoticeSubSection2ListItem5: 'payment services and banks;',
  californiaPrivacyNoticeSubSection2ListItem6: 'carriers and the vault partner;',
  californiaPrivacyNoticeSubSection2ListItem7: 'grading and authentication companies;',
  californiaPrivacyNoticeSubSection2ListItem8:
    'services that check identities and the risk of fraud;',
  californiaPrivacyNoticeSubSection2ListItem9: 'social networks and advertising networks; and',
  californiaPrivacyNoticeSubSection2ListItem10: 'public records.',

  californiaPrivacyNoticeSubSection3: 'Why we collect it, and to whom we disclose it',
  californiaPrivacyNoticeSubSection3PurposePart1:
    'We collect and disclose personal information for the purposes that are listed in ',
  californiaPrivacyNoticeSubSection3PurposeLink1:
    'section 4. Purposes and legal basis for data processing and categories of recipients',
  californiaPrivacyNoticeSubSection3PurposePart2: '.',
  californiaPrivacyNoticeSubSection3TableIntro:
    'In the last twelve months we have disclosed these categories for a business purpose:',
  californiaPrivacyNoticeSubSection3TableColumn1Header: 'Category of personal information',
  californiaPrivacyNoticeSubSection3TableColumn2Header: 'Disclosed to',
  californiaPrivacyNoticeSubSection3TableColumn1Row1ListItem1: 'Identifiers',
  californiaPrivacyNoticeSubSection3TableColumn1Row1ListItem2: 'Protected characteristics',
  californiaPrivacyNoticeSubSection3TableColumn1Row1ListItem3: 'Commercial information',
  californiaPrivacyNoticeSubSection3TableColumn1Row1ListItem4: 'Activity on the internet',
  californiaPrivacyNoticeSubSection3TableColumn1Row1ListItem5: 'Location',
  californiaPrivacyNoticeSubSection3TableColumn1Row1ListItem6: 'Professional information',
  californiaPrivacyNoticeSubSection3TableColumn1Row1ListItem7: 'Sensitive personal information',
  californiaPrivacyNoticeSubSection3TableColumn2Row1ListItem1: 'Companies that work for us',
  californiaPrivacyNoticeSubSection3TableColumn2Row1ListItem2:
    'Pexa and the companies of its group',
  californiaPrivacyNoticeSubSection3TableColumn2Row1ListItem3: 'Payment services and carriers',
  californiaPrivacyNoticeSubSection3TableColumn2Row1ListItem4:
    'Other users, as far as a sale requires it',
  californiaPrivacyNoticeSubSection3TableColumn2Row1ListItem5: 'Authorities and courts',

  californiaPrivacyNoticeSubSection4: 'What we sell or share',
  californiaPrivacyNoticeSubSection4IntroPart1:
    'We do not sell personal information for money. The law of California also speaks of selling and sharing when advertising networks can read information on our pages. In that sense we have sold or shared the categories below in the last twelve months, for the purposes in ',
  californiaPrivacyNoticeSubSection4IntroLink1: 'section 4',
  californiaPrivacyNoticeSubSection4IntroPart2:
    '. We do not knowingly do so with information about people under the age of 16.',
  californiaPrivacyNoticeSubSection4Table1Column1Header: 'Shared for advertising on other sites',
  californiaPrivacyNoticeSubSection4Table1Column2Header: 'Recipients',
  californiaPrivacyNoticeSubSection4Table1Column1Row1ListItem1: 'Identifiers of your device',
  californiaPrivacyNoticeSubSection4Table1Column1Row1ListItem2: 'Activity on the internet',
  californiaPrivacyNoticeSubSection4Table1Column1Row1ListItem3: 'Conclusions',
  californiaPrivacyNoticeSubSection4Table1Column2Row1ListItem1: 'Advertising networks',
  californiaPrivacyNoticeSubSection4Table1Column2Row1ListItem2: 'Social networks',
  californiaPrivacyNoticeSubSection4Table2Column1Header: 'Shared for measurement',
  californiaPrivacyNoticeSubSection4Table2Column2Header: 'Recipients',
  californiaPrivacyNoticeSubSection4Table2Column1Row1ListItem1: 'Identifiers of your device',
  californiaPrivacyNoticeSubSection4Table2Column1Row1ListItem2: 'Activity on the internet',
  californiaPrivacyNoticeSubSection4Table2Column1Row1ListItem3: 'Location',
  californiaPrivacyNoticeSubSection4Table2Column2Row1ListItem1:
    'Companies that measure how pages and advertising are used',

  californiaPrivacyNoticeSubSection5: 'Children',
  californiaPrivacyNoticeSubSection5Part1: 'Our services are for adults, as our ',
  californiaPrivacyNoticeSubSection5Link1: 'User Agreement',
  californiaPrivacyNoticeSubSection5Part2:
    ' says. We do not knowingly collect, sell, or share information about children.',

  californiaPrivacyNoticeSubSection6: 'Privacy rights',
  californiaPrivacyNoticeSubSection6Part1:
    'The law of California gives you rights over your personal information. You can use them twice a year without paying anything.',
  californiaPrivacyNoticeSubSection6Part2:
    'Before we answer, we make sure that a request comes from you. The more sensitive the information is, the more we have to ask. We use what you tell us for this purpose alone.',
  californiaPrivacyNoticeSubSection6Part3:
    'You can name somebody who makes a request for you. That person needs a written permission that you have signed, and we may ask you to confirm it.',
  californiaPrivacyNoticeSubSection6Rights: 'You have the following rights:',
  californiaPrivacyNoticeSubSection6RightsListItem1Part1: 'Right to know. ',
  californiaPrivacyNoticeSubSection6RightsListItem1Part2:
    'You can ask which categories we collect, where they come from, why we collect them, and who receives them.',
  californiaPrivacyNoticeSubSection6RightsListItem2Part1: 'Right to access. ',
  californiaPrivacyNoticeSubSection6RightsListItem2Part2:
    'You can receive the information that we have about you.',
  californiaPrivacyNoticeSubSection6RightsListItem3Part1: 'Right to correct. ',
  californiaPrivacyNoticeSubSection6RightsListItem3Part2:
    'You can have wrong information corrected.',
  californiaPrivacyNoticeSubSection6RightsListItem4Part1: 'Right to delete. ',
  californiaPrivacyNoticeSubSection6RightsListItem4Part2:
    'You can have information erased that you have given us, with the exceptions of the law.',
  californiaPrivacyNoticeSubSection6RightsListItem5Part1: 'Right to opt out. ',
  californiaPrivacyNoticeSubSection6RightsListItem5Part2:
    'You can tell us not to sell or share your information.',
  californiaPrivacyNoticeSubSection6RightsListItem6Part1: 'Right to limit. ',
  californiaPrivacyNoticeSubSection6RightsListItem6Part2:
    'You can limit the use of sensitive information. We already use it only for what the law allows without asking you.',
  californiaPrivacyNoticeSubSection6RightsListItem7Part1: 'Right to fair treatment. ',
  californiaPrivacyNoticeSubSection6RightsListItem7Part2:
    'We do not treat you any worse because you use your rights.',
  californiaPrivacyNoticeSubSection6RightsListItem8Part1: 'Right to ask about direct marketing. ',
  californiaPrivacyNoticeSubSection6RightsListItem8Part2:
    'Once a year, you can ask to whom we have given information for their own advertising.',
  californiaPrivacyNoticeSubSection6ExerciseRights: 'How to exercise your rights',
  californiaPrivacyNoticeSubSection6ExerciseRightsListItem1Part1: 'To ',
  californiaPrivacyNoticeSubSection6ExerciseRightsListItem1Part2: 'know',
  californiaPrivacyNoticeSubSection6ExerciseRightsListItem1Part3: ' about your information, to ',
  californiaPrivacyNoticeSubSection6ExerciseRightsListItem1Part4: 'access',
  californiaPrivacyNoticeSubSection6ExerciseRightsListItem1Part5: ' it, or to ',
  californiaPrivacyNoticeSubSection6ExerciseRightsListItem1Part6: 'correct',
  californiaPrivacyNoticeSubSection6ExerciseRightsListItem1Part7:
    ' it, sign in and open your settings, or contact us by ',
  californiaPrivacyNoticeSubSection6ExerciseRightsListItem1Link1: 'email',
  californiaPrivacyNoticeSubSection6ExerciseRightsListItem1Part8: '.',
  californiaPrivacyNoticeSubSection6ExerciseRightsListItem2Part1: 'To ',
  californiaPrivacyNoticeSubSection6ExerciseRightsListItem2Part2: 'delete',
  californiaPrivacyNoticeSubSection6ExerciseRightsListItem2Part3:
    ' information, use the form for the deletion of accounts on our site, or tell us ',
  californiaPrivacyNoticeSubSection6ExerciseRightsListItem2Link1: 'via email',
  californiaPrivacyNoticeSubSection6ExerciseRightsListItem2Part4: '.',
  californiaPrivacyNoticeSubSection6ExerciseRightsListItem3Part1: 'To ',
  californiaPrivacyNoticeSubSection6ExerciseRightsListItem3Part2: 'opt out of selling and sharing',
  californiaPrivacyNoticeSubSection6ExerciseRightsListItem3Part3:
    ', send our privacy team an email that says ',
  californiaPrivacyNoticeSubSection6ExerciseRightsListItem3Part4: '“Your Privacy Choices”',
  californiaPrivacyNoticeSubSection6ExerciseRightsListItem3Part5:
    '. You find its address at the end of this notice.',
  californiaPrivacyNoticeSubSection6ExerciseRightsListItem3Part6:
    'Some browsers can also tell every site that you object. Our services do not react to this signal, so please write to us in any case. How to switch it on for other sites is explained on the ',
  californiaPrivacyNoticeSubSection6ExerciseRightsListItem3Link1: 'Global Privacy Control website',
  californiaPrivacyNoticeSubSection6ExerciseRightsListItem3Part7: '.',
  californiaPrivacyNoticeSubSection6ExerciseRightsListItem4Part1: 'Time: ',
  californiaPrivacyNoticeSubSection6ExerciseRightsListItem4Part2:
    'we confirm a request within ten business days and answer it within 45 days. If we need longer, we tell you why.',

  californiaPrivacyNoticeSubSection7: 'Do Not Track',
  californiaPrivacyNoticeSubSection7Text:
    'Some browsers can send a signal called “Do Not Track”. There is no common rule for what it means, so we do not react to it. We do not react to the signal of the Global Privacy Control either: please write to us as described above.',
  californiaPrivacyNoticeSubSection8: 'How long we keep it',
  californiaPrivacyNoticeSubSection8Text:
    'We keep each category for as long as you have an account, and after that for as long as the law asks us to, or as we need it to settle a claim. Recordings of calls are erased after a year at the latest.',
};
