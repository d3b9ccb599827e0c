/** What is collected. */
export const collection = {
  personalDataCollection: 'What personal data we collect and process',
  personalDataCollectionIntro:
    'We collect personal data from you when you use our services, when you give it to us, and when you communicate with us. Some of it we need in order to serve you: without a name and an address, for example, we cannot ship what you have bought.',
  personalDataCollectionWeCollect:
    'Depending on how you use our services, we collect the following data:',

  personalDataCollectionSubSection1: 'Personal data that you provide to us',
  personalDataCollectionSubSection1ListItem1:
    'What identifies you, such as your name, postal addresses, telephone numbers, and e-mail addresses, when you open an account or change it later.',
  personalDataCollectionSubSection1ListItem2:
    'Your date of birth, where we have to be sure that you are old enough to use our services.',
  personalDataCollectionSubSection1ListItem3:
    'What you bid, offer, buy, sell, watch, or search for, and what you save for later.',
  personalDataCollectionSubSection1ListItem4:
    'What you tell us about the property that you would like to sell, with its pictures and its history.',
  personalDataCollectionSubSection1ListItem5:
    'What is needed to pay, such as billing addresses and the kind and the last digits of a card. Complete card numbers are held by our payment service and not by us.',
  personalDataCollectionSubSection1ListItem6:
    'What is needed to pay you, such as your bank account, and the payout details that you enter with our payment service.',
  personalDataCollectionSubSection1ListItem7:
    'What is needed to ship, such as delivery addresses, the name of the person who receives a parcel, and instructions for the carrier.',
  personalDataCollectionSubSection1ListItem8:
    'Your taxpayer number and other details that we have to report to the tax authorities, if you sell here.',
  personalDataCollectionSubSection1ListItem9:
    'Proof of your identity or of your means, if you ask for a higher bidding limit or if we have to check who you are.',
  personalDataCollectionSubSection1ListItem10:
    'What you write or say to us in messages, forms, surveys, and telephone calls, which we may record where the law allows it.',
  personalDataCollectionSubSection1ListItem11:
    'Anything else that we have to collect by law, or that you choose to tell us.',

  personalDataCollectionSubSection2:
    'Personal data that we collect automatically when you use our services or open an account',
  personalDataCollectionSubSection2ListItem1:
    'Data that comes from your purchases, sales, bids, and offers, such as their time, their amount, and the lots that they were about.',
  personalDataCollectionSubSection2ListItem2:
    'Data about other things that you do here, such as searches, lots that you have looked at, and links that you have followed.',
  personalDataCollectionSubSection2ListItem3:
    'Your location, as far as it can be told from the address of your device in the network. We use your exact location only if you allow it.',
  personalDataCollectionSubSection2ListItem4:
    'Data about your device and its connection, such as its kind, its identifiers, its operating system, the browser, its language, and the time of your visit.',
  personalDataCollectionSubSection2ListItem5:
    'Reports of errors, which tell us where in our apps something went wrong and what had happened before.',

  personalDataCollectionSubSection3: 'Personal data from cookies and similar technologies',
  personalDataCollectionSubSection3Intro:
    'We use cookies, identifiers of devices, and similar technologies to collect data about the devices with which you reach our services, and about how you use them. This includes:',
  personalDataCollectionSubSection3ListItem1:
    'the pages that you visit and the links on which you click;',
  personalDataCollectionSubSection3ListItem2: 'the address of the page from which you came to us;',
  personalDataCollectionSubSection3ListItem3:
    'the time, the frequency, and the length of your visits;',
  personalDataCollectionSubSection3ListItem4: 'the advertising that you have seen or opened; and',
  personalDataCollectionSubSection3ListItem5:
    'the model, the software, and the settings of your device.',
  personalDataCollectionSubSection3Part1:
    'You find more about these technologies, and about your choices, in section ',
  personalDataCollectionSubSection3Link1: '8. Cookies and similar technologies',
  personalDataCollectionSubSection3Part2: '.',

  personalDataCollectionSubSection4: 'Personal data from other sources',
  personalDataCollectionSubSection4Intro:
    'We also receive data about you from others, and we may combine it with what we have. These sources are:',
  personalDataCollectionSubSection4ListItem1:
    'public records, such as registers of companies, court records, and lists of persons under sanctions;',
  personalDataCollectionSubSection4ListItem2:
    'services that check identities, addresses, and the risk of fraud or of unpaid invoices, as far as the law allows it;',
  personalDataCollectionSubSection4ListItem3:
    'our payment services and your bank, which tell us whether a payment has arrived and why one has failed;',
  personalDataCollectionSubSection4ListItem4Part1:
    'companies that help us to understand whom our advertising reaches. If you live in the United States, the sections ',
  personalDataCollectionSubSection4ListItem4Link1: '11. U.S. Privacy Notice (excluding California)',
  personalDataCollectionSubSection4ListItem4Part2: ' and ',
  personalDataCollectionSubSection4ListItem4Link2: '12. California Privacy Notice',
  personalDataCollectionSubSection4ListItem4Part3: ' tell you how to object;',
  personalDataCollectionSubSection4ListItem5:
    'Pexa and the companies of its group, if you have an account with one of them and connect it with yours;',
  personalDataCollectionSubSection4ListItem6:
    'grading and authentication companies, if you ask us to submit something to them for you; and',
  personalDataCollectionSubSection4ListItem7:
    'other people, for example somebody who recommends us to you, who sells something together with you, or who has a complaint about a sale.',
  personalDataCollectionSubSection4Outro:
    'If you give us data about somebody else, please make sure that this person knows about it and agrees.',

  personalDataCollectionSubSection5: 'Social network data you share with us',
  personalDataCollectionSubSection5Text:
    'If you connect your account with a social network, sign in through one, or write to us there, the network may send us data about you, such as your name, your picture, and your contacts. You decide in the settings of the network what it may share. We use this data to set up your account, to answer you, and to show you what might interest you.',
};
