import { settings } from '../../../config/deployment/settings';

/** Keys ending in `VPayouts` are shown while balances are presented as payouts. */
export const balance = {
  downloadCSV: 'Download CSV',
  edit: 'Edit',
  title: 'Balance',
  withdraw: 'Withdraw',
  withdrawVPayouts: 'Payout Method',
  currentBalance: {
    title: 'Available Balance:',
    titleVPayouts: 'Available',
    helperText: 'Available for purchases or withdrawal',
    v2HelperText: 'Available for withdrawal:',
    helperTextVPayouts: 'Net of unpaid orders',
  },
  errors: {
    blockedFunds: 'You are currently unable to use or withdraw funds in your balance',
    blockedFundsVPayouts: 'You are currently unable to use or receive your payouts',
    blockedWithdrawal: 'You are currently unable to withdraw some or all funds from your balance',
    blockedWithdrawalVPayouts: 'You have one or more unpaid orders',
    blockedFundsExplain:
      'Due to IRS requirements, marketplaces are obligated to issue a Form 1099-K to US sellers whose sales meet or exceed $600 in a calendar year. As your sales on Velmor have met or exceeded $600, you are required to provide us with the required information ',
    blockedFundsExplain2: 'here',
    blockedFundsExplain3:
      ' before you can withdraw or use the funds in your balance. For more information, visit our FAQ page: ',
    blockedFundsExplain3VPayouts:
      ' before you can receive your payouts. For more information, visit our FAQ page: ',
    blockedFundsExplain4: `${settings.siteOrigin}/faq`,
    blockedWithdrawalExplain:
      'You have one or more unpaid orders. Please complete payment in order to withdraw the full amount of your balance.',
    blockedWithdrawalExplainVPayouts:
      'Please complete payment in order to receive the full amount of your payouts.',
    csvDownload: 'Unable to download CSV.',
    generic: 'Something went wrong. Please refresh and try again.',
    insufficientBalance: 'Cannot withdraw more than your available balance.',
    invalidAmount: 'Please enter a valid amount.',
    pdfDownload: 'Unable to generate PDF.',
    unpaidOrders:
      'Unpaid orders must be settled prior to requesting a withdrawal. Please visit the Orders page.',
  },
  modal: {
    available: 'available',
    confirm: 'Confirm Withdrawal',
    continue: 'Continue',
    enterAmount: 'Enter Withdrawal Amount',
    getPaid: 'Get Paid by Velmor',
    requestWire: 'Request Wire',
    requestWithdraw: 'Request Withdrawal',
    setup: 'Set Up Stripe Payouts',
    stripePartnerAbbrv:
      'Velmor partners with Stripe for secure payouts. Simply enter an amount below to receive your payout via Stripe.',
    stripePartnerClickHere: 'click here',
    stripePartnerExplain:
      'Velmor partners with Stripe for secure payouts. To get paid faster, set up your Stripe payout account. Available for U.S-based bank accounts only.',
    stripePartnerWire: 'To request a payout via wire ',
    success: 'Success',
    successExplain:
      'You have succesfully confirmed a withdrawal of your balance using Stripe Payouts.',
  },
  pendingBalance: {
    title: 'Pending Balance',
    titleVPayouts: 'Pending',
    helperText: 'Awaiting payment from the buyer',
  },
};
