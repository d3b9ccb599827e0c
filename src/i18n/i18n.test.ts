/*
 * Checks how texts are looked up and filled, how texts added later join the shared store, and how
 * amounts of money are written. The keys come from laterTexts, whose import adds the later texts
 * to the store behind appI18n, so the cases can use both sets. The tests share that store, and
 * what one of them adds stays there for those after it.
 */
import { I18nHelper } from './I18nHelper';
import { appI18n, textStore } from './i18n';
import { translationKeys } from './laterTexts';

const auctionInfo = translationKeys.Auctions.details.auctionDetails;

// Besides plain texts, the cases hold the edges of filling. A price with "$&" and "$'" must come
// out unchanged, although JavaScript's replace gives these signs a meaning in a replacement
// string. Zero is a value and is printed, while undefined leaves nothing. A key that leads to no
// text comes back as it is.
describe('string', () => {
  test.each([
    [translationKeys.updateApp.heading, undefined, 'Welcome Back'],
    [translationKeys.singleLot.lotNumber, { lotNumber: 12 }, 'Lot #12'],
    [translationKeys.checkout.payment.credit.expDate, { month: 4, year: 2027 }, 'Exp 4/2027'],
    [translationKeys.fixedPrice.checkout.numberOfOffers, { offersRemaining: 0 }, '0 of 5'],
    [
      translationKeys.singleLot.bid.bidKeys.error.bidErrorMessages.lowBid,
      { price: "$1,000 $& $'" },
      "Please bid at least $1,000 $& $'",
    ],
    [
      auctionInfo.extendedBiddingNotes,
      { duration: 30, endTime: '9 PM' },
      'NOTE: This only occurs if a higher bid is placed by another bidder. After 30 minutes of no new bids, the lot closes and a winner is declared.',
    ],
    [translationKeys.singleLot.lotNumber, { lotNumber: undefined }, 'Lot #'],
    ['no.such.key', undefined, 'no.such.key'],
    ['Account.balance', undefined, 'Account.balance'],
  ])('%s with %j', (key, params, text) => {
    expect(appI18n.string(key, params)).toBe(text);
  });

  test('fills a placeholder wherever it stands', () => {
    const text = appI18n.string(auctionInfo.extendedBiddingWeeklyInfo, { duration: 30 });
    // The text names the duration twice, so filling just the first place would fail here.
    expect(text.match(/30/g)).toHaveLength(2);
    expect(text).not.toContain('{{');
  });

  test('gives a text, whatever it is asked for', () => {
    // The cast lets undefined past the type check; the answer is an empty text, not an error.
    expect(appI18n.string(undefined as unknown as string)).toBe('');
  });
});

test('texts added later are known to every helper, and leave the keys handed out before alone', () => {
  const pageI18n = new I18nHelper(textStore);
  const pageKeys = pageI18n.addTranslations({
    en: { page: { title: 'Terms', note: '' }, buttons: { buttonKeys: { agree: 'I Agree' } } },
  });

  expect(appI18n.string(pageKeys.page.title)).toBe('Terms');
  // An empty text counts as found; otherwise the key itself would be returned.
  expect(appI18n.string(pageKeys.page.note)).toBe('');
  expect(appI18n.string(pageKeys.buttons.buttonKeys.agree)).toBe('I Agree');
  // Adding "agree" to buttonKeys must merge into the group, not replace it, or "continue" would be
  // lost.
  expect(pageI18n.string(pageKeys.buttons.buttonKeys.continue)).toBe('Continue');
  expect(translationKeys).not.toHaveProperty('page');
});

test.each([
  [0, 2, '$0.00'],
  [1234.5, 2, '$1,234.50'],
  [10000, 0, '$10,000'],
  [-5, 2, '-$5.00'],
])('%p dollars with %p digits read %s', (amount, digits, text) => {
  // Equal minimum and maximum fix the number of decimals: 1234.5 with two digits is padded to
  // "$1,234.50".
  const fraction = { minimumFractionDigits: digits, maximumFractionDigits: digits };
  expect(appI18n.currency(amount, 'USD', fraction)).toBe(text);
});
