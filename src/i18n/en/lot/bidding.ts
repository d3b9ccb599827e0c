/*
 * Holds the English wording for placing a bid, from button labels and the legal caution to error
 * messages and the headings of the bid history. The object is built once, when the module loads,
 * and the site's address goes into the caution at that moment. Values that differ from call to
 * call stay in the text as {{name}} and are filled when the text is asked for. singleLot takes the
 * whole object in under bid.bidKeys, so the nesting here is part of each key: moving or renaming
 * an entry changes the path that callers use.
 */
import { settings } from '../../../config/deployment/settings';
import { bidMessage } from './bidMessages';

/**
 * caution1 to caution3 are one sentence in three pieces, so the space that ends caution1 and the
 * comma that opens caution3 must stay. caution4 separates its paragraphs with line breaks and adds
 * /useragreement straight to siteOrigin: an origin that ended in a slash would give two.
 * maxBidLimitSubheading also ends in a space and needs the name of a place after it, such as
 * accountSettings. lowBid has no dollar sign of its own, so the price must come formatted:
 * "$1,000" gives "Please bid at least $1,000". The $19 and the seven days are plain words here, to
 * be edited by hand if the terms change.
 */
export const bidKeys = {
  bidConfirmation: 'Bid Confirmation',
  bidNow: 'Bid Now',
  bidsText: 'Bids',
  bidText: 'Bid',
  buttonText: 'Place Bid',
  caution1:
    'By confirming your bid, you are committing to buy this item if you are the winning bidder and agreeing to the ',
  caution2: 'Velmor User Agreement',
  caution3:
    ', including authorizing us to charge your credit card on file for the full amount due if payment is not received within seven (7) days of the close of the auction.',
  caution4: `\nBy placing a bid you accept the full Velmor User Agreement, which you can read at ${settings.siteOrigin}/useragreement. It applies to every bid and every purchase, and the terms below are only a reminder of its most important points. Please read the agreement before you bid, and do not bid if you do not accept it.\nAll lots are sold “as is”, with all faults, and without any warranty by Velmor other than those that the User Agreement names. Pictures and descriptions are provided to help you judge a lot, and you are responsible for looking at them carefully before you bid. Sales of items that were graded or authenticated by a third party are final: they cannot be returned, exchanged, or refunded because you, or another company, come to a different opinion on their grade, their condition, or their authenticity. Letters and certificates of authenticity are issued by the grading and authentication companies, not by Velmor, and they express the opinion of those companies alone. Any dispute about a grade, a letter, or a certificate is a matter between you and the company that issued it, and you agree not to hold Velmor or the seller of the lot responsible for it.\nThe winning bidder pays the Buyer’s Premium, any taxes that apply, and all fees for shipping, handling, and insurance, which are added to the invoice after the auction has closed. Buyers outside the United States also pay any duties and customs fees of their country. A bid cannot be withdrawn or lowered once it has been placed, and a bid that wins is a binding contract to buy the lot. If payment is not received in time, Velmor may charge your payment method on file, cancel the sale, offer the lot to another bidder, or limit your account, as described in the User Agreement. If you have any question about a lot or about these terms, please contact us before you place your bid.\n`,
  confirmBid: 'Confirm Bid',
  confirmBidVariation: 'Confirm Your Bid',
  customAmount: 'Custom Amount',
  buyersPremiumText: "Note: there is a minimum Buyer's Premium of $19",
  extendedBidding: 'Extended Bidding',
  increaseBid: 'Increase Bid',
  increaseMaxBid: 'Increase Max Bid',
  inputTitle: 'Enter a Bid',
  myBid: 'My Bid',
  orText: 'OR',
  phoneRequired: 'Enter Phone Number',
  placedMaxBids: 'All Bids Placed are Max Bids',
  quickBid: 'Quick Bid',
  smsConsent: 'Receive transactional and marketing SMS',
  smsHeader: 'SMS Notifications',
  smsParagraph: "Get SMS notifications when you've been outbid in extended bidding",
  watch: 'Watch',
  watchText: 'Add to Watch List',
  yourBid: 'Your Max Bid',
  error: {
    bidErrorMessages: {
      accountSettings: 'Account > Settings',
      decimalError: 'Invalid bid, please try again',
      incompleteProfileHeading: 'Please complete your buyer profile',
      incompleteProfileSubheading: 'In order to place bids, please complete your buyer profile',
      incorrect: 'Please enter a valid amount',
      lowBid: 'Please bid at least {{price}}',
      maxBidLimitHeading: 'Insufficient Bidding Power',
      maxBidLimitSubheading:
        'Your account does not have sufficient bidding power remaining for this bid. Please request a credit limit increase or lower your bid. You can view your bidding power in ',
      noBid: 'Please enter a bid',
      noLoginBidHeading: 'Must be signed in to bid',
      noLoginBidSubheading:
        'Click the button below to sign in or create an account to start bidding',
      noLoginWatchlistHeading: 'Must be signed in to watch a lot',
      noLoginWatchlistSubheading:
        'Click the button below to sign in or create an account to start adding lots to your watching list',
      noPaymentHeading: 'Must be Verified in Order to Place Bid!',
      noPaymentSubheading:
        'To place a bid, a payment method must be added under Settings in My Account, as verification.',
      noShippingHeading: 'Must have a shipping address',
      noShippingSubheading:
        'To place a bid, a shipping address must be added under Settings in My Account.',
      signInErrorHeading: 'There was an error with login',
      signInErrorSubheading: 'Please try to sign in again',
    },
  },
  history: {
    title: 'Bid History',
    amount: 'Bid Amount',
    date: 'Bid Date and Time',
    show: 'Show bid history',
  },
  messages: {
    bidMessage: bidMessage,
  },
};
