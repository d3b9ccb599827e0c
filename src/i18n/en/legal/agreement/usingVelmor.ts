/** What people may do on the site, and what they have to expect there. */
export const usingVelmor = {
  aboutVelmor: 'About Velmor',
  aboutVelmorText:
    'Velmor is an auction house and a marketplace for trading cards, comics, memorabilia, and other collectibles. Most of what you find here belongs to other people, who have asked us to sell it for them. In these sales we act for the seller, and the contract of sale is made between the seller and the buyer. Now and then we sell pieces that belong to us, or in which we have an interest; the page of such a lot says so. We may also lend money to sellers against their property, which does not change how a lot is offered or sold. We look at the property that is sent to us, describe it, photograph it, and store it until it is sold, but we do not own it, and we cannot know everything about where it has been. We are not a party to sales on the marketplace either: the seller of a listing sets its price, decides on offers, and is responsible for what the listing says. Sellers have agreements of their own with us, which say what we do for them and what it costs. Where such an agreement and this one differ, the agreement with the seller holds between the seller and us. Some of our services, such as payments, payouts, deliveries, and the Norda Vault, are provided by other companies. They may ask you to accept terms of their own before you use them, and we tell you where that is the case.',

  usingVelmor: 'Using Velmor',
  usingVelmorIntro:
    'You may use Velmor if you are at least 18 years old and can enter into a binding contract. When you use our site, our apps, and our services, you agree that you will not:',
  usingVelmorListItem1:
    'give a false name, address, or date of birth, or open an account for somebody else without their permission;',
  usingVelmorListItem2:
    'use Velmor if we have closed or suspended your account, or open another account in order to get around that;',
  usingVelmorListItem3:
    'fail to pay for what you have bought, unless we have agreed to cancel the sale;',
  usingVelmorListItem4:
    'bid on your own lots, have others bid on them, or influence a price in any other way that is unfair;',
  usingVelmorListItem5:
    'offer or consign anything that is stolen, forged, or altered, or that you have no right to sell;',
  usingVelmorListItem6:
    'contact buyers or sellers whom you have met here in order to make a sale without us;',
  usingVelmorListItem7:
    'pass your account, or what others have said about you, on to another person without our consent;',
  usingVelmorListItem8:
    'post or send anything that is false, threatening, insulting, or against the law;',
  usingVelmorListItem9:
    'send advertising, chain letters, or other messages that nobody has asked for;',
  usingVelmorListItem10:
    'spread viruses or anything else that could harm Velmor or the property of its users;',
  usingVelmorListItem11:
    'use robots, scrapers, or other automatic means to read our pages or to place bids;',
  usingVelmorListItem12:
    'collect information about other people, such as their names or e-mail addresses, without their consent; or',
  usingVelmorListItem13:
    'copy, change, or publish our pictures and texts, or anybody else’s, without permission.',
  usingVelmorViolation:
    'If we believe that somebody breaks these rules, puts others at risk, or makes us responsible for something that they did, we may limit, suspend, or close their account, remove their bids and their listings, and take technical and legal steps to keep them away. We look at each case, and we tell you the reason unless the law or an investigation forbids it. If you think that we have made a mistake, contact our customer service, and somebody who was not involved in the decision will look at it again. While an account is limited, you can still sign in, see your orders and your balance, and pay what you owe. Bids that are removed for this reason are treated as if they had never been placed, and the price of the lot is set again from those that remain.',
  usingVelmorCancelAccounts:
    'We may close accounts that have not been confirmed, or that nobody has used for a long time. We may also change our services or stop offering some of them. Orders that are open at that time are completed under the terms under which they were made. If you ask us to delete your account, we do so once your orders, sales, and payouts have been completed. We keep only the records that the law requires, as our User Privacy Notice describes. If we close your account, or if you close it yourself, you still have to pay for what you have bought, and you still receive what is owed to you. Property of yours that is with us is returned at your expense once everything that you owe us has been paid. We announce important changes of our services in good time, so that you can decide whether you would like to go on using them. If we stop a service for which you have paid in advance, you receive the unused part of the price back.',

  copyrightInfringement: 'Notices of Copyright Infringement',
  copyrightInfringementIntro:
    'We respect the work of others, and we ask our users to do the same. If you believe that something on Velmor infringes your copyright, send our copyright agent a written notice with:',
  copyrightInfringementListItem1:
    'your signature, on paper or electronic, as the owner of the copyright or as somebody who may act for the owner;',
  copyrightInfringementListItem2: 'a description of the work whose copyright is infringed;',
  copyrightInfringementListItem3:
    'the address of the page on which you have found the material, so that we can find it too;',
  copyrightInfringementListItem4:
    'your name, postal address, telephone number, and e-mail address;',
  copyrightInfringementListItem5:
    'a statement that you believe in good faith that neither the owner of the copyright, nor anybody acting for the owner, nor the law has allowed this use; and',
  copyrightInfringementListItem6:
    'a statement, under penalty of perjury, that the information in your notice is correct and that you are the owner of the copyright or may act for the owner.',
  copyrightInfringementTerminateAccount:
    'We remove material that infringes a copyright, and we tell the person who posted it. We close the accounts of people who do so again and again. If you believe that your material was removed by mistake, you can send our copyright agent a notice that names the material, explains why you may use it, and gives your address and your signature. Please also say that you accept the decision of a court at the place where you live. We pass it on to the person who complained, and we restore the material if that person does not go to court within fourteen business days. Whoever knowingly claims in a notice that material infringes a copyright, although it does not, can be liable for the damage that this causes.',

  content: 'Content',
  contentText:
    'When you give us pictures, texts, or other content, you allow us to use it all over the world, without time limit and without payment, to run Velmor, to sell your property, and to advertise our sales, in any medium that exists now or later. You confirm that you have the right to give it to us and that it is correct. Names, logos, and designs of Velmor are marks of Velmor, Inc., and you may not use them without our written permission. We take care that information on our pages is correct and up to date, but much of it comes from other people, and we cannot promise that it always is. If you sell something here, we may keep its pictures and its description in our archive of past sales after it has been sold, since collectors rely on these records. You may link to our pages and show the pictures of a lot that you have bought or sold yourself. You may not build a catalog, a price guide, or a service of your own from our content, or use it to train software, without our written permission. You can ask us to remove content that you have posted yourself, and we will do so unless we need it for a sale, for our records, or for a dispute. Ratings, comments, and answers that you publish here have to come from your own experience. If you send us ideas for improving Velmor, we may use them without owing you anything.',

  authorizationToContact: 'Authorization to Contact You',
  authorizationToContactPart1:
    'We may call you or send you text messages, also with automatic dialing or recorded voices, at the numbers that you have given us, as described in our ',
  userPrivacyNoticeLinkText: 'User Privacy Notice',
  authorizationToContactPart2:
    '. We do so to tell you about your account, your bids, and your orders, to solve a problem, to settle a dispute, to collect what is owed to us, or for other reasons that this agreement or the law allows. We call or write to advertise only if you have agreed to it, and you can take your consent back at any time as the ',
  authorizationToContactPart3:
    ' explains. You do not have to agree to advertising in order to buy something. Your telephone company may charge you for calls and messages. How often we write depends on what you do here: if you bid on many lots, you will hear from us more often than if you only look around. You can choose the kinds of messages one by one in the settings of your account. Text messages about a lot end when that lot has been sold. If your number changes, please enter the new one soon, so that messages about your bids do not reach a stranger.',
  authorizationToContactPart4:
    'We may pass your telephone numbers on to companies that work for us, such as couriers or payment services, as our ',
  authorizationToContactPart5:
    ' describes. They may contact you only to do what we have asked them to do, and not for purposes of their own. If one of these companies contacts you and you are not sure that it works for us, ask our customer service before you give it any information. We never ask for your password by telephone or by text message.',
  authorizationToContactPart6:
    'To keep up the quality of our service and to protect you and us, we may listen to and record telephone calls with you. Please tell the person on the line if you do not want that. Recordings are kept only as long as we need them, and only people who work on quality, on training, or on a complaint may listen to them.',

  sanctions: 'Sanctions',
  sanctionsIntro:
    'We follow the economic sanctions and the export rules that apply to us. By using Velmor you confirm, for yourself and for everybody for whom you act, that:',
  sanctionsListItem1: 'you are not named on any list of persons with whom we may not do business;',
  sanctionsListItem2: 'you do not live or have your seat in a country to which we may not sell;',
  sanctionsListItem3:
    'no such person or country has an interest in what you buy or sell here, or in the money that you pay with; and',
  sanctionsListItem4:
    'you will not pass anything that you buy here on to such a person or into such a country.',
  sanctionsFooter1:
    'We may ask you for information in order to check this, and we may stop a sale or a payment until we have done so. How we handle what you tell us is described in our ',
  sanctionsFooterLink1: 'User Privacy Notice',
  sanctionsFooter2:
    '. If the law obliges us to block a payment or a piece of property, we can return it only when the authorities allow it. We will tell you about it where we are allowed to, and we will help you to find out which office you can turn to.',
};
