/*
 * Words the choice of a payment method: balance, card, ACH debit, cryptocurrency, drop-off and
 * bank transfer. The account details for a transfer and the email address for cryptocurrency come
 * from `settings` and are read once, when the module loads. Each of them has to be a string by
 * then: `keysOf` takes anything else for a group, and `Object.entries` throws on undefined or
 * null. The percentages and the $10,000 limit are only words here, so a changed fee needs its text
 * changed as well.
 */
import { settings } from '../../../config/deployment/settings';

/**
 * Placeholders take values that are already formatted: an `applicableBalance` of '$50.00' and a
 * `totalBalance` of '$80.00' give 'Use $50.00 of your $80.00 Velmor balance', and a `month` of 4
 * is shown as 'Exp 4/', without a leading zero. In `wire`, names with `Text` hold the label and
 * their twins the value, except for the beneficiary's name: there `beneficiaryName` is the label
 * and `beneficiaryNameText` the value. The cryptocurrency sentence is built as
 * `emailFirstSentence`, `emailAction`, `emailFinalSentence`, with the spaces in the outer two.
 */
export const payment = {
  mainHeading: 'Select Payment Method',
  balance: {
    useBalance: 'Use {{applicableBalance}} of your {{totalBalance}} Velmor balance',
  },
  credit: {
    expDate: 'Exp {{month}}/{{year}}',
    addNew: 'Add New Payment Method',
    amex: 'American Express',
    billingAddress: 'Billing Address',
    cvcPlaceholder: 'CVC',
    diners: 'Diners Club',
    discover: 'Discover',
    heading: 'Credit Card',
    infoText: 'Credit card transactions incur a 3% payment fee',
    infoTextForOfferAboveTenThousand:
      'Credit card transactions above $10,000 incur a 3% payment fee.',
    jcb: 'JCB',
    mastercard: 'MasterCard',
    newCardSelected: 'Credit card section updated',
    unionPay: 'UnionPay',
    visa: 'Visa',
  },
  debit: {
    achAddedHelperText: 'ACH Debit payments can take up to 5 days to process.',
    achHelperText:
      'ACH Debit payments can take up to 5 days to process. For international bank accounts and manual, bank-initiated ACH and wire payments, select “Bank or Wire Transfer” below.',
    ACHPaymentTime: 'ACH Debit payments can take up to 5 days to process.',
    avoidCCFees:
      'Securely connect your U.S.-based bank account in seconds to pay effortlessly with no payment fees.',
    enterBankDetails: 'Enter bank details',
    heading: 'ACH Debit',
  },
  crypto: {
    cryptoWeAccept:
      'We accept BTC, ETH, or USDC. Cryptocurrency payments incur a 0.5% payment fee.',
    cryptoWeAcceptOnePercentFee:
      'We accept BTC, ETH, or USDC. Cryptocurrency payments incur a 1% payment fee.',
    emailAction: settings.cryptoPaymentsEmail,
    emailFinalSentence: ' to complete your payment.',
    emailFirstSentence: 'After confirming your order, please email ',
    heading: 'Cryptocurrency',
  },
  dropOff: {
    heading: 'Drop off at Velmor',
  },
  wire: {
    heading: 'Bank or Wire Transfer',
    instructions:
      'After confirming your order, please send ACH or wire transfer per instruction below:',
    pickOne: 'Pick One:',
    bankNameText: 'Bank Name:',
    bankName: settings.bankTransfer.bankName,
    bankAddressText: 'Bank Address:',
    bankAddress: settings.bankTransfer.bankAddress,
    bankAddressText2: 'Bank City, State, Zip:',
    bankAddress2: settings.bankTransfer.bankAddress2,
    beneficiaryName: 'Beneficiary Name',
    beneficiaryNameText: settings.bankTransfer.beneficiaryName,
    beneficiaryAddressText: 'Beneficiary Address:',
    beneficiaryAddress: settings.bankTransfer.beneficiaryAddress,
    beneficiaryAddressText2: 'Beneficiary City, State, Zip:',
    beneficiaryAddress2: settings.bankTransfer.beneficiaryAddress2,
    accountIBANText: 'Account #/IBAN #:',
    accountIBAN: settings.bankTransfer.accountIBAN,
    routingForDomesticText: 'Routing # for Domestic ACH',
    routingForDomestic: settings.bankTransfer.routingForDomestic,
    fedABAText: 'Fed ABA # for Domestic Wires:',
    fedABA: settings.bankTransfer.fedABA,
    swiftCodeText: 'SWIFT code for International Wires:',
    swiftCode: settings.bankTransfer.swiftCode,
  },
};
