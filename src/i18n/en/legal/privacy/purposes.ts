/** What the data is used for, and who receives it. */
export const purposes = {
  dataProcessingPurposes:
    'Purposes and legal basis for data processing and categories of recipients',
  dataProcessingPurposesPart1:
    'We process your data for the purposes below. Each of them rests on one of the legal grounds that the headings name. The first one is the contract between you and us, which is our ',
  dataProcessingPurposesLink1: 'User Agreement',
  dataProcessingPurposesPart2:
    '. We never sell your name or your address to anybody who would like to advertise to you.',

  dataProcessingPurposesSubSection1:
    'We process your personal data in order to fulfill our contract with you and to provide our services:',
  dataProcessingPurposesSubSection1ListItem1:
    'To open and run your account, to sign you in, and to show you what you have bid on, bought, and sold.',
  dataProcessingPurposesSubSection1ListItem2:
    'To accept bids and offers, to decide who has won a lot, and to tell you when you have been outbid.',
  dataProcessingPurposesSubSection1ListItem3:
    'To write invoices, to take payments, and to pay sellers.',
  dataProcessingPurposesSubSection1ListItem4:
    'To ship what you have bought, to store it, or to send it to the vault, and to let you follow it on its way.',
  dataProcessingPurposesSubSection1ListItem5:
    'To examine, photograph, describe, and sell the property that you consign to us.',
  dataProcessingPurposesSubSection1ListItem6Part1: 'To make sure that everybody keeps to our ',
  dataProcessingPurposesSubSection1ListItem6Link1: 'User Agreement',
  dataProcessingPurposesSubSection1ListItem6Part2: ' and to the conditions of a sale.',
  dataProcessingPurposesSubSection1ListItem7Part1:
    'To offer you services together with Pexa, such as signing in with one account for both, as described in ',
  dataProcessingPurposesSubSection1ListItem7Link1: '5.1 Data transfers to Pexa Affiliates',
  dataProcessingPurposesSubSection1ListItem7Part2: '.',
  dataProcessingPurposesSubSection1ListItem7Link2: '',
  dataProcessingPurposesSubSection1ListItem7Part3: '',
  dataProcessingPurposesSubSection1ListItem8:
    'To answer your questions and to help you when something has gone wrong.',
  dataProcessingPurposesSubSection1TransmitDataTo:
    'For these purposes we may transmit your data to:',
  dataProcessingPurposesSubSection1TransmitDataToListItem1:
    'other users, as far as a sale between you and them requires it;',
  dataProcessingPurposesSubSection1TransmitDataToListItem2: 'payment services and banks;',
  dataProcessingPurposesSubSection1TransmitDataToListItem3:
    'carriers, warehouses, and insurance companies;',
  dataProcessingPurposesSubSection1TransmitDataToListItem4:
    'grading and authentication companies, and the vault partner; and',
  dataProcessingPurposesSubSection1TransmitDataToListItem5:
    'companies that run our computers and our customer service for us.',

  dataProcessingPurposesSubSection2:
    'We process your personal data in order to comply with the law:',
  dataProcessingPurposesSubSection2ListItem1:
    'To take part in investigations and proceedings of authorities and courts, in particular to detect, to pursue, and to prevent illegal acts.',
  dataProcessingPurposesSubSection2ListItem2:
    'To prevent money laundering, and to keep to economic sanctions.',
  dataProcessingPurposesSubSection2ListItem3:
    'To calculate and report taxes, and to send sellers the tax forms that they need.',
  dataProcessingPurposesSubSection2ListItem4: 'To answer your requests about your data.',
  dataProcessingPurposesSubSection2ListItem5:
    'To keep invoices and other records for as long as the law asks us to.',
  dataProcessingPurposesSubSection2ListItem6:
    'To keep data safe, and to inform you and the authorities if it has been lost or stolen.',
  dataProcessingPurposesSubSection2TransmitDataTo:
    'Where the law obliges us to, we may transmit your data to:',
  dataProcessingPurposesSubSection2TransmitDataToListItem1: 'police and public prosecutors;',
  dataProcessingPurposesSubSection2TransmitDataToListItem2: 'courts and arbitrators;',
  dataProcessingPurposesSubSection2TransmitDataToListItem3: 'tax authorities;',
  dataProcessingPurposesSubSection2TransmitDataToListItem4: 'customs offices;',
  dataProcessingPurposesSubSection2TransmitDataToListItem5: 'data protection authorities;',
  dataProcessingPurposesSubSection2TransmitDataToListItem6:
    'authorities that watch over markets and payments;',
  dataProcessingPurposesSubSection2TransmitDataToListItem7:
    'people who claim that their rights have been violated, if a law or a court gives them a right to know; and',
  dataProcessingPurposesSubSection2TransmitDataToListItem8:
    'auditors, tax advisers, and attorneys who work for us.',

  dataProcessingPurposesSubSection3:
    'We process your personal data in order to protect your vital interests, or those of another person:',
  dataProcessingPurposesSubSection3ListItem1:
    'To prevent, to detect, or to stop acts that could harm somebody’s life or health.',
  dataProcessingPurposesSubSection3TransmitDataTo: 'For this purpose we may transmit your data to:',
  dataProcessingPurposesSubSection3TransmitDataToListItem1: 'police;',
  dataProcessingPurposesSubSection3TransmitDataToListItem2: 'rescue services;',
  dataProcessingPurposesSubSection3TransmitDataToListItem3: 'carriers; and',
  dataProcessingPurposesSubSection3TransmitDataToListItem4:
    'other people who have to know in order to help.',

  dataProcessingPurposesSubSection4:
    'We process your personal data where it is necessary for our legitimate interests, or for those of others, and where your own interests do not weigh more:',
  dataProcessingPurposesSubSection4ListItem1:
    'To protect our users, and to find out about fraud, misuse of accounts, and bids that are not meant seriously.',
  dataProcessingPurposesSubSection4ListItem2:
    'To decide how high a bidding limit can be, and to keep losses from unpaid invoices small.',
  dataProcessingPurposesSubSection4ListItem3:
    'To contact you by e-mail, telephone, text message, or in the app about your account, your bids, and your orders.',
  dataProcessingPurposesSubSection4ListItem4:
    'To tell you about auctions and lots that could interest you, where the law does not ask for your consent.',
  dataProcessingPurposesSubSection4ListItem5:
    'To arrange our pages so that you find what you are looking for, for example by showing lots that are similar to those you have watched.',
  dataProcessingPurposesSubSection4ListItem6:
    'To measure how our pages are used and how well our advertising works.',
  dataProcessingPurposesSubSection4ListItem7:
    'To find errors, to fix them, and to make our services faster.',
  dataProcessingPurposesSubSection4ListItem8: 'To develop new services and to test them.',
  dataProcessingPurposesSubSection4ListItem9:
    'To check the quality of our customer service and to train the people who work there.',
  dataProcessingPurposesSubSection4ListItem10:
    'To run surveys, and to read what people write about us in public.',
  dataProcessingPurposesSubSection4ListItem11:
    'To publish the prices that lots have brought, without the names of those who bought them.',
  dataProcessingPurposesSubSection4ListItem12:
    'To do research on markets and prices, with data that has been made anonymous wherever that is possible.',
  dataProcessingPurposesSubSection4ListItem13:
    'To settle disputes between buyers and sellers, and complaints about lots.',
  dataProcessingPurposesSubSection4ListItem14:
    'To collect what is owed to us, and to sell unpaid lots again.',
  dataProcessingPurposesSubSection4ListItem15:
    'To make claims, to enforce them, and to defend ourselves against those of others.',
  dataProcessingPurposesSubSection4ListItem16:
    'To check whether a piece has been stolen, forged, or sold here before.',
  dataProcessingPurposesSubSection4ListItem17:
    'To keep our offices, our warehouses, and the property in them safe, also with cameras.',
  dataProcessingPurposesSubSection4ListItem18:
    'To share tasks within our group of companies, such as accounting or the care of computers.',
  dataProcessingPurposesSubSection4ListItem19:
    'To prepare and carry out the sale of a part of our business, or its merger with another one.',
  dataProcessingPurposesSubSection4ListItem20:
    'To invite you to events, and to look after you there.',
  dataProcessingPurposesSubSection4TransmitDataTo:
    'For these purposes we may transmit your data to:',
  dataProcessingPurposesSubSection4TransmitDataToListItem1: 'Pexa and the companies of its group;',
  dataProcessingPurposesSubSection4TransmitDataToListItem2:
    'companies that run our computers, our telephones, and our archives;',
  dataProcessingPurposesSubSection4TransmitDataToListItem3:
    'companies that send e-mails and text messages for us;',
  dataProcessingPurposesSubSection4TransmitDataToListItem4:
    'companies that measure how our pages and our advertising are used;',
  dataProcessingPurposesSubSection4TransmitDataToListItem5:
    'services that check identities and the risk of fraud;',
  dataProcessingPurposesSubSection4TransmitDataToListItem6:
    'credit agencies and collection agencies;',
  dataProcessingPurposesSubSection4TransmitDataToListItem7:
    'registers of stolen property, and experts whom we ask for advice;',
  dataProcessingPurposesSubSection4TransmitDataToListItem8:
    'companies that help us with surveys and with customer service;',
  dataProcessingPurposesSubSection4TransmitDataToListItem9:
    'attorneys, auditors, and insurance companies; and',
  dataProcessingPurposesSubSection4TransmitDataToListItem10:
    'companies that would like to buy a part of our business, as far as they have to know.',
  dataProcessingPurposesSubSection4TransmitDataToObjectPart1:
    'You can object to this at any time, for reasons that come from your own situation, and to advertising without any reason. You find out how in the sections ',
  dataProcessingPurposesSubSection4TransmitDataToObjectLink1: '7. Rights as a data subject',
  dataProcessingPurposesSubSection4TransmitDataToObjectPart2: ' and ',
  dataProcessingPurposesSubSection4TransmitDataToObjectLink2: '8. Cookies and similar technologies',
  dataProcessingPurposesSubSection4TransmitDataToObjectPart3: '.',

  dataProcessingPurposesSubSection5: 'With your consent, we process your personal data:',
  dataProcessingPurposesSubSection5ListItem1Part1:
    'To set cookies that are not strictly necessary, and to read what they have stored, as described in section ',
  dataProcessingPurposesSubSection5ListItem1Link1: '8. Cookies and similar technologies',
  dataProcessingPurposesSubSection5ListItem1Part2: '.',
  dataProcessingPurposesSubSection5ListItem2:
    'To send you advertising by text message or telephone, and by e-mail where the law asks for your consent.',
  dataProcessingPurposesSubSection5ListItem3:
    'To use your exact location, your camera, or your pictures in our app, when you allow it on your device.',
  dataProcessingPurposesSubSection5WithdrawPart1:
    'You can withdraw your consent at any time. What was done until then stays lawful. You find out how in the sections ',
  dataProcessingPurposesSubSection5WithdrawLink1: '7. Rights as a data subject',
  dataProcessingPurposesSubSection5WithdrawPart2: ' and ',
  dataProcessingPurposesSubSection5WithdrawLink2: '8. Cookies and similar technologies',
  dataProcessingPurposesSubSection5WithdrawPart3: '.',
  dataProcessingPurposesSubSection5TransmitDataTo:
    'If you have agreed to it, we may transmit your data to:',
  dataProcessingPurposesSubSection5TransmitDataToListItem1: 'Pexa and the companies of its group;',
  dataProcessingPurposesSubSection5TransmitDataToListItem2:
    'advertising networks and social networks;',
  dataProcessingPurposesSubSection5TransmitDataToListItem3:
    'companies that send e-mails and text messages for us;',
  dataProcessingPurposesSubSection5TransmitDataToListItem4:
    'companies that measure how our pages are used; and',
  dataProcessingPurposesSubSection5TransmitDataToListItem5:
    'other people or companies that you have named when you agreed.',
};
