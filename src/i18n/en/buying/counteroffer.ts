/**
 * Words the exchange of offers between buyer and seller. `acceptResponse`, `counterofferResponse`,
 * `declineResponse` and `invalidResponse` address the seller, and their twins starting with
 * `buyer` address the buyer: the item leaves "your ownership" in one and enters it in the other,
 * so swapping them tells someone the opposite. `counterofferHistory` with a `count` of 3 gives
 * 'Counteroffer History (3)'; without parameters the braces stay visible. The 24 hours, 5 offers,
 * $10,000 and 3% are fixed words that follow no setting. `en` has a `counteroffer` group too, with
 * `openingOffer`; a table added under that name is joined with it, not put in its place.
 */
export const counteroffer = {
  accepted: 'Accepted',
  acceptResponse:
    'Congratulations! You will receive a confirmation email with additional details shortly, and the item will be transferred from your ownership in the Norda Vault.',
  active: 'Active',
  backToAllOffers: 'Back to All Offers',
  buyerAcceptResponse:
    'Congratulations! You will receive a confirmation email with additional details shortly, and the item will be transferred to your ownership in the Norda Vault.',
  buyerCounterResponse:
    'The seller has been notified of your counteroffer! They have 24 hours to respond before it expires. If they accept, you will be automatically charged and the item will be transferred to your ownership in the Norda Vault.',
  buyerDeclineResponse:
    'The seller has been notified of your response. You may make up to 5 offers per listing or purchase the item at the listed price.',
  buyerInvalidResponse:
    'This offer is unfortunately no longer valid due to a payment error. Select or add a valid payment method to make additional offers or purchase the item at its listed price.',
  closed: 'Closed',
  counteroffer: 'Counteroffer',
  counterofferResponse:
    'The buyer has been notified of your counteroffer! They have 24 hours to respond before it expires. If they accept, you will automatically receive an invoice and the item will be transferred from your ownership in the Norda Vault.',
  counterofferHistory: 'Counteroffer History ({{count}})',
  counterReceived: 'Counter Received',
  counterSent: 'Counter Sent',
  declined: 'Declined',
  declineResponse:
    'The buyer has been notified of your response. They may make another offer or buy your item at its listed price.',
  enterCounteroffer: 'Enter Counteroffer',
  errorHeading: 'Sorry, Something Went Wrong',
  errorResponse: 'Please try again or ',
  errorResponseContact: 'contact support ',
  errorResponseEnd: ' if this error continues.',
  failedResponse: 'This offer failed. Please try again.',
  invalidResponse:
    'This offer is unfortunately no longer valid due to a payment error from the buyer.',
  listedPrice: 'Listed Price',
  noOffersFound: 'No Offers Found',
  offerCountered: 'Offer Countered',
  offerFailed: 'Offer Failed',
  offerInvalid: 'Offer Invalid',
  offerIsRequired: 'A counteroffer amount is required',
  buyItNow: 'Buy it Now',
  paymentDetails: 'Payment Details',
  paymentDetailsMessage1:
    'If your originally selected payment method is your Velmor Balance, any additional counteroffer amount over your Velmor Balance will be charged to your default credit card on file.',
  paymentDetailsMessage2: 'Amounts charged to a credit card above $10,000 will incur a 3% fee.',
  paymentsDetailsMessage2NoMin: 'Credit card transactions incur a 3% payment fee.',
  priceUnknown: 'The price of this offer is not known',
  priceUnknownHelper: 'Without it, you can only decline the offer. Please try again later.',
  responseSent: 'Response Sent',
  sendingACounter: 'Sending a Counter',
  sendingACounterMessage1:
    'If an offer or counteroffer is accepted, your previously selected payment method will be automatically charged. After payment is received, the item will be transferred to you in the Norda Vault.',
  sendingACounterMessage2:
    'If you choose to make a counteroffer, a hold will be placed on your selected payment method for the counteroffer amount. Holds are removed automatically if the offer or counteroffer expires or is declined.',
  theySent: 'They Sent',
  thisListingDoesNotHaveAnyOffers: 'This listing does not have any offers.',
  youCanOnlyAcceptOrDecline:
    'You can only accept or decline the sellers counteroffers. Or, you may buy the item for its listed price.',
  youHaveNoOffers: 'No offers remaining',
  yourOpeningOffer: 'Your Opening Offer',
  yourPaymentMethodIsInvalid:
    'Your payment method is invalid. Select or add a valid payment method to make offers or purchase the item at its listed price.',
  youSent: 'You Sent',
};
