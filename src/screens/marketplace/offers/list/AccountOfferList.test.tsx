/*
 * Draws the whole offers page with both service modules mocked, and checks what the user sees. By
 * default the service has one pending offer, "a", and fourteen closed ones. A test that needs
 * another first answer puts it in front with mockResolvedValueOnce, and later calls fall back to
 * the default.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { asFailed } from '../../../../api/http/failures';
import { getLots } from '../../../../api/lots';
import { getUserOffers } from '../../../../api/orders/offers';
import { settle } from '../../../../testing/settle';
import { buyer, show } from '../../../../testing/show';
import type { AccountOffer, AccountOffersResponse } from '../../../../types/offer';
import { OffersPage } from '../../../account/pages/OffersPage';
// What is fetched when it is first drawn is there at once.
import '../ManageOfferModal';
import './AccountOfferList';

// Jest lifts these calls above the imports, so the page already gets the mocked modules when it
// loads.
jest.mock('../../../../api/lots');
jest.mock('../../../../api/orders/offers');
// The factory has to fetch FlatList itself, as it can run before the imports of this module are
// ready.
jest.mock('../../../../ui/List', () => ({ List: jest.requireActual('react-native').FlatList }));

/**
 * Both status fields are set alike, because the rows read offerStatus while the check on links
 * reads status.
 */
const makeOffer = (offerId: string, offerStatus: AccountOffer['offerStatus']): AccountOffer => ({
  offerId,
  lotId: `lot-${offerId}`,
  lotTitle: `Listing ${offerId}`,
  lotPrice: 1000,
  offerPrice: 600,
  offerStatus,
  status: offerStatus,
  type: 'OPENING_OFFER',
  offerType: 'OPENING_OFFER',
  createdAt: new Date().toISOString(),
});

/**
 * `total` may be more than the offers given, as when a page of 10 comes from 14.
 */
const answerWith = (offers: AccountOffer[], total = offers.length): AccountOffersResponse => ({
  statusCode: 200,
  offers,
  totalOutstandingBalance: 600,
  totalAcceptedBalance: 0,
  total,
  lastEvaluatedKey: '',
});

/**
 * The id goes in twice: as a prop for the page, and as a route param that the last test expects to
 * be cleared.
 */
function openPage(offerid?: string) {
  return show(
    <OffersPage screen="/account/offers" setError={() => undefined} params={{ offerid }} />,
    { user: buyer, route: { name: 'account', params: { pageName: 'offers', offerid } } },
  );
}

beforeEach(() => {
  jest.mocked(getLots).mockResolvedValue({ statusCode: 200, body: { lots: [] } });
  // c0 to c9 are accepted and c10 to c13 declined, so the first ten hold no declined offer at all.
  const closed = Array.from({ length: 14 }, (_, index) =>
    makeOffer(`c${index}`, index < 10 ? 'ACCEPTED' : 'DECLINED'),
  );
  jest
    .mocked(getUserOffers)
    .mockImplementation(async (status, limit) =>
      status === 'closed'
        ? answerWith(closed.slice(0, limit), closed.length)
        : answerWith([makeOffer('a', 'PENDING')]),
    );
});

// Only the first call fails; the press on retry reaches the default answer.
test('tells that offers could not be loaded, and loads them at a press', async () => {
  jest.mocked(getUserOffers).mockResolvedValueOnce(asFailed(answerWith([])));
  openPage();
  fireEvent.press(await screen.findByTestId('load-failed'));
  expect(await screen.findByText('Listing a')).toBeTruthy();
  expect(screen.getByText('Offer Pending')).toBeTruthy();
});

test('shows an offer whose state the service does not tell', async () => {
  const { offerStatus: _, status: __, ...offer } = makeOffer('a', 'PENDING');
  jest.mocked(getUserOffers).mockResolvedValueOnce(answerWith([offer as AccountOffer]));
  openPage();
  expect(await screen.findByText('Listing a')).toBeTruthy();
});

// c10 stands in eleventh place. That "a" is gone shows that the open offers don't linger under the
// new tab, and c0 stands for the accepted ones that must stay out.
test('shows what did not win, also when it stands behind ten accepted offers', async () => {
  openPage();
  await screen.findByText('Listing a');
  fireEvent.press(screen.getByText("Didn't Win"));
  expect(await screen.findByText('Listing c10')).toBeTruthy();
  expect(screen.queryByText('Listing a')).toBeNull();
  expect(screen.queryByText('Listing c0')).toBeNull();
});

// After the close the page is left to settle, so that a second opening by the same link would show
// up before the checks.
test('opens the offer that a link names, once', async () => {
  const { navigation } = openPage('a');
  fireEvent.press(await screen.findByLabelText('Close'));
  await settle();
  expect(screen.queryByLabelText('Close')).toBeNull();
  expect(navigation.getCurrentRoute()).toMatchObject({ params: { offerid: undefined } });
});
