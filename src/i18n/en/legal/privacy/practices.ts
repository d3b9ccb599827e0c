/**
 * Supplies the English wording for the cookie, data security and other-information sections of the
 * privacy notice. `privacyNotice` spreads these keys into one flat object after `rights`, so a key
 * repeated in a later spread would replace the one here. `oldPrivacyNoticeTill2024` starts from
 * that same object, so an edit here also changes the earlier notice unless a key is overridden
 * there. Sentences with a link are cut into pieces whose edge spaces matter: "for our " +
 * "website" + ". You can also" reads correctly only with that trailing space. `purposes` and
 * `rights` link to "8. Cookies and similar technologies", so the `cookies` title must keep
 * matching them.
 */
export const practices = {
  cookies: 'Cookies and similar technologies',
  cookiesIntro:
    'When you use our services, we and some of the companies that work for us store small files on your device, which are called cookies, or use similar technologies such as pixels, local storage, and identifiers of devices. With them we recognize your device when you come back.',
  cookiesFunctions:
    'Some of these files are erased when you close your browser, and others stay for a time, so that you do not have to sign in again. There are four kinds of them:',
  cookiesListItem1Part1: 'Strictly necessary. ',
  cookiesListItem1Part2:
    'Without them you could not sign in, bid, or pay. They also protect your account. They cannot be switched off.',
  cookiesListItem2Part1: 'Functions. ',
  cookiesListItem2Part2:
    'They remember what you have chosen, such as filters, or pages that you do not want to see again.',
  cookiesListItem3Part1: 'Measurement. ',
  cookiesListItem3Part2:
    'They tell us how many people use a page and where something does not work, so that we can improve it.',
  cookiesListItem4Part1: 'Advertising. ',
  cookiesListItem4Part2:
    'They help us to show you lots that could interest you, here and on other sites, and to find out whether our advertising works.',
  cookiesManagement: 'Managing your cookie preferences',
  cookiesManagementPart1:
    'You can change your choice at any time by an email to our privacy team, whose address you find at the end of this notice. That holds for our apps and for our ',
  cookiesManagementLink1: 'website',
  cookiesManagementPart2:
    '. You can also erase cookies in your browser or tell it to refuse them. Parts of our services may then stop working. On a phone, you can reset its advertising identifier in the settings of the device.',

  dataSecurity: 'Data security',
  dataSecurityText:
    'We protect your data with technical and organizational measures against loss, misuse, and access by people who have no right to it. Connections to our services are encrypted, only employees who need your data for their work can see it, and we check our measures regularly. You can help us: choose a password that you use nowhere else, do not share it with anybody, and tell us at once if something about your account seems wrong to you.',

  otherDataProtection: 'Other important information regarding data protection',
  otherDataProtectionText:
    'This section holds further information about data protection that could be important for you when you use our services.',
  otherDataProtectionSubSection1: 'What happens when you share your data on our pages',
  otherDataProtectionSubSection1Text:
    'Other users can see some of what you do here, for example the number of bids on a lot, or what you write in a listing. We do not show who has bid. Please think about what you write into descriptions and messages, because we cannot control what others do with it.',
  otherDataProtectionSubSection2: 'Your responsibility for the data of others',
  otherDataProtectionSubSection2Text:
    'When you buy from or sell to somebody, you may learn their name and address. You may use this data only to complete the sale, to settle a dispute about it, or for purposes to which the other person has agreed. You are responsible for protecting it, and you must erase it when you no longer need it.',
  otherDataProtectionSubSection3: 'Messages that nobody has asked for',
  otherDataProtectionSubSection3Part1:
    'You may not add other users to a mailing list or send them advertising, not even if you have bought something from them, unless they have agreed to it. This would also break our ',
  otherDataProtectionSubSection3Link1: 'User Agreement',
  otherDataProtectionSubSection3Part2:
    '. If you receive a message of that kind, please forward it to our customer service.',
  otherDataProtectionSubSection4: 'Children',
  otherDataProtectionSubSection4Part1: 'Our services are not meant for children. Our ',
  otherDataProtectionSubSection4Link1: 'User Agreement',
  otherDataProtectionSubSection4Part2:
    ' allows only adults to use them, and we do not knowingly collect data about anybody else. If you find out that a child has given us data, tell us, and we will erase it.',
};
