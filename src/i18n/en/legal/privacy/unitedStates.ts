/** For people in the United States outside California. */
export const unitedStates = {
  usPrivacyNotice: 'U.S. Privacy Notice (excluding California)',
  usPrivacyNoticePart1:
    'This section is for people who live in the United States, and it adds to the rest of this User Privacy Notice.',
  usPrivacyNoticePart2: 'If you live in California, please read ',
  usPrivacyNoticeLink1: '12. California Privacy Notice',
  usPrivacyNoticePart3: ' in place of this section.',
  usPrivacyNoticePart4:
    'Some states give the people who live there rights over their personal data. We offer the same rights to everybody in the United States, wherever that is possible.',
  usPrivacyNoticePart5:
    'This section does not apply to data that has been made anonymous, that is publicly available, or that belongs to people who deal with us only for a company.',

  usPrivacyNoticeSubSection1: 'Categories of personal data that we collect',
  usPrivacyNoticeSubSection1Part1: 'The data that we collect about you is listed in ',
  usPrivacyNoticeSubSection1Link1: 'section 3. What personal data we collect and process',
  usPrivacyNoticeSubSection1Part2:
    '. Some of it can be sensitive, such as your taxpayer number, a copy of an identity card, or your exact location. We use sensitive data only for what you have given it to us for.',
  usPrivacyNoticeSubSection2: 'Why we collect it',
  usPrivacyNoticeSubSection2Part1: 'What we use your data for is listed in ',
  usPrivacyNoticeSubSection2Link1:
    'section 4. Purposes and legal basis for data processing and categories of recipients',
  usPrivacyNoticeSubSection2Part2:
    '. We do not use it for anything that you would not expect without telling you first.',
  usPrivacyNoticeSubSection3: 'With whom we share it',
  usPrivacyNoticeSubSection3Part1: 'All of the data named in ',
  usPrivacyNoticeSubSection3Link1: 'section 3',
  usPrivacyNoticeSubSection3Part2: ' may be shared with the recipients that are named in ',
  usPrivacyNoticeSubSection3Link2: 'section 4',
  usPrivacyNoticeSubSection3Part3: ', as far as they need it for the purpose in question.',
  usPrivacyNoticeSubSection3Part4:
    'We do not sell your data for money. We do let advertising networks read identifiers of your device and learn which of our pages you have visited, so that we can show you advertising on other sites. Some states call this a sale or targeted advertising, and you can object to it.',

  usPrivacyNoticeSubSection4: 'Your Privacy Rights',
  usPrivacyNoticeSubSection4Intro:
    'You have the rights below. We will not treat you any worse because you use them, and you keep your account, your bids, and your prices.',
  usPrivacyNoticeSubSection4Verify:
    'Before we answer a request, we make sure that it comes from you. As a rule it is enough to sign in, or to answer an e-mail that we send to the address in your account. Somebody else can make a request for you if you give that person a signed permission.',
  usPrivacyNoticeSubSection4Rights: 'You have the following rights:',
  usPrivacyNoticeSubSection4ListItem1Part1: 'Right to know. ',
  usPrivacyNoticeSubSection4ListItem1Part2:
    'You can ask whether we process data about you, and see it.',
  usPrivacyNoticeSubSection4ListItem2Part1: 'Right to a copy. ',
  usPrivacyNoticeSubSection4ListItem2Part2:
    'You can receive your data in a common format that you can use elsewhere.',
  usPrivacyNoticeSubSection4ListItem3Part1: 'Right to correct. ',
  usPrivacyNoticeSubSection4ListItem3Part2: 'You can have wrong data corrected.',
  usPrivacyNoticeSubSection4ListItem4Part1: 'Right to delete. ',
  usPrivacyNoticeSubSection4ListItem4Part2: 'You can have data erased that we do not have to keep.',
  usPrivacyNoticeSubSection4ListItem5Part1: 'Right to opt out of advertising. ',
  usPrivacyNoticeSubSection4ListItem5Part2:
    'You can object to targeted advertising and to anything that your state calls a sale of data.',
  usPrivacyNoticeSubSection4ListItem6Part1: 'Right to opt out of profiling. ',
  usPrivacyNoticeSubSection4ListItem6Part2:
    'You can object to decisions that a computer makes by itself and that are important for you.',
  usPrivacyNoticeSubSection4ListItem7Part1: 'Right to appeal. ',
  usPrivacyNoticeSubSection4ListItem7Part2:
    'If we decline a request, you can ask us to look at it again.',
  usPrivacyNoticeExerciseRights: 'How to exercise your rights',
  usPrivacyNoticeExerciseRightsListItem1Part1: 'To ',
  usPrivacyNoticeExerciseRightsListItem1Part2: 'see',
  usPrivacyNoticeExerciseRightsListItem1Part3: ' your data or to receive a ',
  usPrivacyNoticeExerciseRightsListItem1Part4: 'copy',
  usPrivacyNoticeExerciseRightsListItem1Part5:
    ' of it, sign in and open your settings, or contact us by ',
  usPrivacyNoticeExerciseRightsListItem1Link1: 'email',
  usPrivacyNoticeExerciseRightsListItem1Part6: '.',
  usPrivacyNoticeExerciseRightsListItem2Part1: 'To ',
  usPrivacyNoticeExerciseRightsListItem2Part2: 'correct or delete',
  usPrivacyNoticeExerciseRightsListItem2Part3:
    ' data, change it in your settings, use the form for the deletion of accounts, or tell us ',
  usPrivacyNoticeExerciseRightsListItem2Link1: 'via email',
  usPrivacyNoticeExerciseRightsListItem2Part4: '.',
  usPrivacyNoticeExerciseRightsListItem3Part1: 'To ',
  usPrivacyNoticeExerciseRightsListItem3Part2: 'opt out of targeted advertising',
  usPrivacyNoticeExerciseRightsListItem3Part3: ', send our privacy team an email that says ',
  usPrivacyNoticeExerciseRightsListItem3Part4: '“Your Privacy Choices”',
  usPrivacyNoticeExerciseRightsListItem3Part5: '. You find its address at the end of this notice.',
  usPrivacyNoticeExerciseRightsListItem3Part6:
    'Some browsers can also tell every site that you object. Our services do not react to this signal, so please write to us in any case. How to switch it on for other sites is explained on the ',
  usPrivacyNoticeExerciseRightsListItem3Link1: 'Global Privacy Control website',
  usPrivacyNoticeExerciseRightsListItem3Part7: '.',
  usPrivacyNoticeExerciseRightsListItem4Part1: 'Sensitive data: ',
  usPrivacyNoticeExerciseRightsListItem4Part2:
    'you can switch off the use of your exact location on your device at any time.',
  usPrivacyNoticeExerciseRightsListItem5Part1: 'Appeals: ',
  usPrivacyNoticeExerciseRightsListItem5Part2:
    'if you do not agree with our answer, tell us why within sixty days by ',
  usPrivacyNoticeExerciseRightsListItem5Link1: 'email',
  usPrivacyNoticeExerciseRightsListItem5Part3:
    '. Somebody else will then decide, and tell you to whom you can complain if the answer stays the same.',
};
