/**
 * Words what can go wrong in checkout, from an address or a card to an order that can no longer be
 * paid. `en` holds the table inside `checkout`, so the full key is
 * `checkout.errorFields.cardDeclined`, not `errorFields.cardDeclined`. No text takes a
 * placeholder, so details of a failure cannot be passed in. `invalidAddress` asks for a corrected
 * entry, whereas `internationalError` sends the buyer to support, so the two are not
 * interchangeable.
 */
export const errorFields = {
  agreeToVaultAccountRequirement: 'Please agree to the Vault account requirement.',
  agreeToVaultTerms: 'Please agree to the Vault Terms and Conditions.',
  badRequest: 'There was a problem with checkout. Please try again later or contact us.',
  cardDeclined:
    'Your payment method was declined. Please try again or contact your financial institution.',
  cardsNotLoaded: "Your cards couldn't be loaded. Please try again.",
  enterValidAddress: 'Please enter a valid address',
  genericIssue: 'Something went wrong, please refresh and try again.',
  internationalError: 'Invalid address. Please contact us for help with international shipping.',
  invalidAddress: 'Invalid address. Please edit your entry or contact us for further assistance.',
  invalidOrder:
    'This order is no longer available for payment or assigned to a different account. You can track the status of your orders on the Orders page in your account.',
  noACH: 'No ACH account linked',
  noCC: 'No Credit Card Selected',
  noPayment: 'No payment method selected',
  notThrough: "This payment didn't go through. Please try again.",
  noTin: 'Please fill out the 1099K form to use your balance towards a purchase.',
  paymentError: 'Payment failed. Please check your payment details or try another method.',
  shippingError: 'Invalid zip code. Please enter your 5 or 9 digit zip code',
};
