import { vaultInformationPage } from '../../../config/deployment/settings';

/** Shown in a sentence, so without its scheme. */
const vaultInformationAddress = vaultInformationPage.replace(/^https?:\/\//, '');

/**
 * Several entries are parts of a sentence, and their outer spaces matter: `buySuccessHelper` ends
 * in a space and `buySuccessHelper2` starts with one, so that a page name fits between them.
 * `percentFee` starts with the percent sign and expects the number right before it.
 * `tarrowVaultSplitSentence` is the very address inside `tarrowVaultVisitText`; splitting the
 * sentence by it leaves 'Please visit ' and ' for additional details.', so both must keep using
 * the same constant. `numberOfOffers` with an `offersRemaining` of 3 gives '3 of 5'. That 5 is
 * fixed, as is the one in `maxMakeOfferHelper`, so they change together.
 */
export const fixedPrice = {
  acceptedOffer: 'Accepted Offer',
  includes: 'Includes ',
  listed: 'Listed',
  listedPrice: 'Listed Price',
  orderConfirmed: 'Order Confirmed',
  orderInvoiceSent: 'An invoice will be sent to you shortly',
  percentFee: '% Private Sales Fee',
  soldAtListedPrice: 'Sold at Listed Price',
  soldListing: 'Listing Sold',
  soldPrice: 'Sold Price',
  makeOfferLanguage:
    'The price shown is for immediate purchase and any offers below that price can be communicated through “Make Offer.”',
  title: 'Private Sales',
  yourListing: 'Your Listing',
  yourSoldListing: 'Your Sold Listing',
  checkout: {
    buySuccess: 'Your Order Has Been Confirmed',
    buySuccessHelper:
      'Thank you for your purchase. Please complete the payment in Checkout. You can track the status of your order on the ',
    buySuccessHelper2: ' page in your account.',
    tarrowVaultHelperText:
      'Enjoy no shipping costs, secured storage, and no sales tax for orders that remain in the Norda Vault. Early withdrawal and return shipping fees apply.',
    tarrowVaultShippingText: 'Can I get my order shipped to me?',
    tarrowVaultShippingTooltipText:
      "All items sold on Velmor's Marketplace are transferred through the Norda Vault. You can request your item(s) be sent to you from the Norda Vault at any time.",
    tarrowVaultSplitSentence: vaultInformationAddress,
    tarrowVaultVisitText: `Please visit ${vaultInformationAddress} for additional details.`,
    creditCardFee: 'Credit Card Fee',
    declinedOffer: 'Your Declined Offer',
    enterOffer: 'Enter Offer',
    genericErrorDescription: 'Please reload the page or reopen the modal to continue.',
    genericErrorTitle: 'Sorry, Something Went Wrong',
    velmorBalanceText: 'Velmor Balance',
    instantVaultTransfer: 'Instant Vault Transfer',
    makeOfferTitle: 'Make Offer',
    maxMakeOfferHelper: 'You can place a maximum of 5 offers per marketplace listing.',
    noOfferLeftHelper:
      'The seller declined your offer, and you have placed the maximum offers allowed per marketplace listing. You can still buy it now for the listed price.',
    numberOfOffers: '{{offersRemaining}} of 5',
    offer: ' Offer',
    offerDeclined: 'Offer Declined',
    offerDeclinedHelper: 'The seller declined your offer, but you can still make a new offer.',
    offerDisclaimerText:
      'By clicking agree and make offer below, you acknowledge that Velmor Auctions will pre-authorize your payment method for the amount of your offer.',
    offerExpired: 'Offer Expired',
    offerExpires: 'Offer Expires',
    offerRemaining: 'Offers Remaining',
    offers: ' Offers',
    offerSent: 'Offer Sent',
    offerSentHelper:
      'The seller has 24 hours to respond before your offer expires. Your selected payment method will be automatically charged upon offer acceptance.',
    paymentErrorButtonText: 'My Payment & Billing',
    paymentErrorDescription:
      'Your payment method is invalid. Select or add a valid payment method to make offers or purchase the item at its listed price.',
    paymentErrorTitle: 'Cannot Place Order',
    paymentHold:
      'A hold will be placed on your payment method for the offer amount and for any subsequent counteroffers.',
    paymentMethodHelperText:
      'Your selected payment method will be automatically charged upon offer acceptance. No hidden fees.',
    paymentMethodText: 'Payment Method',
    priceChangErrorDescription:
      'The seller has updated the price of this item. Please refresh the page and try again.',
    priceChangErrorTitle: 'Listing price has changed',
    remainingAmountText: 'Remaining Amount',
    reviewOffer: 'Review Offer',
    termsAndConditionAndText: ' and ',
    termsAndConditionText: 'By checking this box you are agreeing to the ',
    termsAndConditionTextForTarrow: 'Norda Vault Terms and Conditions',
    termsAndConditionTextForVelmor: 'Velmor Marketplace Terms and Conditions',
    yourOffer: 'Your Offer',
    purchases: 'Purchases',
    error: {
      noLoginBuyErrorHeading: 'Must be signed in to buy an item',
      noLoginBuyErrorSubheading:
        'Click the button below to sign in or create an account to buy an item',
      noLoginOfferErrorHeading: 'Must be signed in to make an offer',
      noLoginOfferErrorSubheading:
        'Click the button below to sign in or create an account to start making offers',
      nonValidOffer: 'Please enter a valid offer amount',
      noOffer: 'Please enter a offer value',
      numericValue: 'Value must be a number',
      offerBetween: 'Please enter an amount between the listing price and current offer.',
      offerMoreThenListing: 'Please enter an offer below the listed price',
    },
  },
  actions: {
    agreeAndBuy: 'Agree & Buy Now',
    agreeAndMakeOffer: 'Agree & Make Offer',
    buyerCanOnlyAcceptOrDecline:
      'The buyer can only accept or decline your counteroffers. They will not be able to respond with a counteroffer or make any additional offers.',
    buyerNoOffersRemaining: 'Buyer has no offers remaining',
    buyNow: 'Buy it Now',
    makeNewOffer: 'Make New Offer',
    makeOffer: 'Make Offer',
    manageOffer: 'Manage Offer',
    manageOffers: 'Manage Offers',
    noOffersRemaining: 'No Offers Remaining',
    reviewAndConfirm: 'Review & Confirm',
    youCanOnlyAcceptOrDecline:
      "You can only accept or decline the seller's counteroffers. Or, you may buy the item for the listed price.",
  },
};
