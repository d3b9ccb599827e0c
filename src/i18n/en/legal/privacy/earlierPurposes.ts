/** What the notice until 2024 said otherwise about the collection and the use of data. */
export const earlierPurposes = {
  personalDataCollectionIntro:
    'We collect personal data from you when you use our services, when you give it to us, and when you communicate with us.',
  personalDataCollectionWeCollect: 'We collect the following data:',
  personalDataCollectionSubSection1: 'Personal data that you give us',
  personalDataCollectionSubSection1ListItem1:
    'Your name, postal addresses, telephone numbers, and e-mail addresses.',
  personalDataCollectionSubSection1ListItem2: 'Your date of birth, where we need to know your age.',
  personalDataCollectionSubSection1ListItem3: 'What you bid, offer, buy, and sell.',
  personalDataCollectionSubSection1ListItem4:
    'What you tell us about property that you want to sell.',
  personalDataCollectionSubSection1ListItem5:
    'Billing addresses, and the kind and the last digits of your payment cards.',
  personalDataCollectionSubSection1ListItem6: 'Your bank account, if we pay you.',
  personalDataCollectionSubSection1ListItem7:
    'Delivery addresses and instructions for the carrier.',
  personalDataCollectionSubSection1ListItem8: 'Your taxpayer number, if you sell here.',
  personalDataCollectionSubSection1ListItem9: 'Proof of your identity, if we have to check it.',
  personalDataCollectionSubSection1ListItem10: 'What you write or say to us.',
  personalDataCollectionSubSection1ListItem11: 'Anything else that you choose to tell us.',
  personalDataCollectionSubSection2: 'Personal data that we collect automatically',
  personalDataCollectionSubSection2ListItem1: 'Data about your purchases, sales, bids, and offers.',
  personalDataCollectionSubSection2ListItem2:
    'Data about your searches and the lots that you look at.',
  personalDataCollectionSubSection2ListItem3:
    'Your location, as far as it can be told from the address of your device in the network.',
  personalDataCollectionSubSection2ListItem4: 'Data about your device and its connection.',
  personalDataCollectionSubSection2ListItem5: 'Reports of errors in our apps.',
  personalDataCollectionSubSection4ListItem5:
    'our affiliates, if you have an account with one of them and connect it with yours;',
  personalDataCollectionSubSection4Outro:
    'If you give us data about somebody else, please tell this person about it.',

  dataProcessingPurposesPart2: '.',
  dataProcessingPurposesSubSection1ListItem1: 'To open and run your account.',
  dataProcessingPurposesSubSection1ListItem2:
    'To accept bids and offers, and to tell you how they stand.',
  dataProcessingPurposesSubSection1ListItem3: 'To take payments and to pay sellers.',
  dataProcessingPurposesSubSection1ListItem4: 'To ship or to store what you have bought.',
  dataProcessingPurposesSubSection1ListItem5: 'To sell the property that you consign to us.',
  dataProcessingPurposesSubSection1ListItem7Part1:
    'To offer you services together with our affiliates, as described in ',
  dataProcessingPurposesSubSection1ListItem7Link1: '5.1 Data transfers to Affiliates',
  dataProcessingPurposesSubSection1ListItem7Part2: ' and, where they are in another country, in ',
  dataProcessingPurposesSubSection1ListItem7Link2: '5. International Data Transfers',
  dataProcessingPurposesSubSection1ListItem7Part3: '.',
  dataProcessingPurposesSubSection1ListItem8: 'To answer your questions.',
  dataProcessingPurposesSubSection1TransmitDataToListItem1: 'buyers and sellers;',
  dataProcessingPurposesSubSection1TransmitDataToListItem2: 'payment services;',
  dataProcessingPurposesSubSection1TransmitDataToListItem3: 'carriers and warehouses;',
  dataProcessingPurposesSubSection1TransmitDataToListItem4:
    'grading and authentication companies; and',
  dataProcessingPurposesSubSection1TransmitDataToListItem5:
    'companies that run our computers for us.',
  dataProcessingPurposesSubSection2ListItem1: 'To take part in investigations and proceedings.',
  dataProcessingPurposesSubSection2ListItem2: 'To prevent money laundering.',
  dataProcessingPurposesSubSection2ListItem3: 'To calculate and report taxes.',
  dataProcessingPurposesSubSection2ListItem5: 'To keep the records that the law asks for.',
  dataProcessingPurposesSubSection2ListItem6: 'To keep data safe.',
  dataProcessingPurposesSubSection2TransmitDataToListItem1: 'police;',
  dataProcessingPurposesSubSection2TransmitDataToListItem2: 'courts;',
  dataProcessingPurposesSubSection2TransmitDataToListItem6: 'other authorities;',
  dataProcessingPurposesSubSection2TransmitDataToListItem7:
    'people to whom a court has given a right to know; and',
  dataProcessingPurposesSubSection2TransmitDataToListItem8:
    'auditors and attorneys who work for us.',
  dataProcessingPurposesSubSection4ListItem1: 'To protect our users and to find out about fraud.',
  dataProcessingPurposesSubSection4ListItem2: 'To decide how high a bidding limit can be.',
  dataProcessingPurposesSubSection4ListItem3:
    'To contact you about your account, your bids, and your orders.',
  dataProcessingPurposesSubSection4ListItem4: 'To tell you about auctions that could interest you.',
  dataProcessingPurposesSubSection4ListItem5:
    'To arrange our pages so that you find what you are looking for.',
  dataProcessingPurposesSubSection4ListItem6: 'To measure how our pages are used.',
  dataProcessingPurposesSubSection4ListItem7: 'To find and to fix errors.',
  dataProcessingPurposesSubSection4ListItem8: 'To develop new services.',
  dataProcessingPurposesSubSection4ListItem9: 'To check the quality of our customer service.',
  dataProcessingPurposesSubSection4ListItem10: 'To run surveys.',
  dataProcessingPurposesSubSection4ListItem12: 'To do research on markets and prices.',
  dataProcessingPurposesSubSection4ListItem13: 'To settle disputes between buyers and sellers.',
  dataProcessingPurposesSubSection4ListItem14: 'To collect what is owed to us.',
  dataProcessingPurposesSubSection4ListItem15:
    'To make claims and to defend ourselves against others.',
  dataProcessingPurposesSubSection4ListItem16: 'To check whether a piece has been stolen.',
  dataProcessingPurposesSubSection4ListItem17: 'To keep our offices and our warehouses safe.',
  dataProcessingPurposesSubSection4ListItem18: 'To share tasks with our affiliates.',
  dataProcessingPurposesSubSection4ListItem19: 'To prepare the sale of a part of our business.',
  dataProcessingPurposesSubSection4ListItem20: 'To invite you to events.',
  dataProcessingPurposesSubSection4TransmitDataToListItem1: 'our affiliates;',
  dataProcessingPurposesSubSection4TransmitDataToListItem2: 'companies that run our computers;',
  dataProcessingPurposesSubSection4TransmitDataToListItem4:
    'companies that measure how our pages are used;',
  dataProcessingPurposesSubSection4TransmitDataToListItem7: 'experts whom we ask for advice;',
  dataProcessingPurposesSubSection4TransmitDataToListItem8: 'companies that help us with surveys;',
  dataProcessingPurposesSubSection5TransmitDataToListItem1: 'our affiliates;',
  dataProcessingPurposesSubSection5TransmitDataToListItem2: 'advertising networks;',
};
