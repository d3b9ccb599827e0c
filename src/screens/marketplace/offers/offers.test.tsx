import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { asFailed } from '../../../api/http/failures';
import { getLots } from '../../../api/lots';
import {
  getSellerLotOffers,
  getUserOffers,
  manageBuyerLotOffer,
  manageSellerLotOffer,
} from '../../../api/orders/offers';
import { useOutcome } from '../../../auth/session/useOutcome';
import { makeLot } from '../../../testing/lots';
import { settle } from '../../../testing/settle';
import { buyer, show } from '../../../testing/show';
import type { AccountOffer, LotOffer, OfferActionResult } from '../../../types/offer';
import { OrvButton } from '../../../ui/orv/OrvButton';
import { hideToast } from '../../../ui/orv/toasts/showToast';
import type { ItemModal } from '../item/ItemModals';
import { OfferModals } from '../item/OfferModals';
import { useWaitForAnswers } from './useWaitForAnswers';
// What is fetched when it is first drawn is there at once.
import './CounterofferModal';
import './ManageOfferModal';

jest.mock('../../../api/account/profile');
jest.mock('../../../api/lots');
jest.mock('../../../api/orders/offers');

const lot = makeLot({
  lot_id: 'L',
  auction_id: 'fixed_price_marketplace',
  current_price: 1000,
  allow_offers: true,
  number_of_pending_offers: 1,
});

const makeOffer = (changes: Partial<AccountOffer> = {}): AccountOffer => ({
  offerId: 'o1',
  lotId: 'L',
  lotPrice: 1000,
  offerPrice: 600,
  offerStatus: 'PENDING',
  status: 'PENDING',
  type: 'OPENING_OFFER',
  offerType: 'OPENING_OFFER',
  createdAt: new Date(Date.now() - 60_000).toISOString(),
  ...changes,
});
const countered = { type: 'COUNTER_BY_SELLER', offerType: 'COUNTER_BY_SELLER' } as const;

const sellerHas = (...offers: LotOffer[]) =>
  jest.mocked(getSellerLotOffers).mockResolvedValue({ offers, total: offers.length, lastItem: '' });

function buyerHas(offers: AccountOffer[], closed: AccountOffer[] = []) {
  jest.mocked(getUserOffers).mockImplementation(async (status, limit) => {
    const all = status === 'closed' ? closed : offers;
    return {
      statusCode: 200,
      offers: all.slice(0, limit),
      totalOutstandingBalance: 0,
      totalAcceptedBalance: 0,
      total: all.length,
      lastEvaluatedKey: '',
    };
  });
}

const reload = jest.fn();

/** The page of a listing, from which the modal is opened again and again. */
function Page({ modal, offerId }: { modal: ItemModal; offerId?: string }) {
  const [opened, open] = useState<ItemModal>();
  const { follow } = useOutcome();
  useWaitForAnswers(false, reload);
  return (
    <>
      <OrvButton title="Open" onPress={() => open(modal)} />
      <OfferModals
        lot={lot}
        opened={opened}
        isInFront
        mostRecentOffer={offerId ? ({ offer_id: offerId } as never) : undefined}
        onClose={() => open(undefined)}
        follow={follow}
      />
    </>
  );
}

const press = async (name: string) => {
  fireEvent.press(await screen.findByText(name));
  await settle();
};

async function openModal(modal: ItemModal, offerId?: string) {
  show(<Page modal={modal} offerId={offerId} />, { user: buyer });
  await press('Open');
}

/** Leaves the answer to the seller open, and gives how to send it. */
function holdAnswer() {
  let reply: (result: OfferActionResult) => void = () => undefined;
  const sent = new Promise<OfferActionResult>((resolve) => {
    reply = resolve;
  });
  jest.mocked(manageSellerLotOffer).mockReturnValue(sent);
  return (result: OfferActionResult) => reply(result);
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(getLots).mockResolvedValue({ statusCode: 200, body: { lots: [lot] } });
  sellerHas(makeOffer());
  buyerHas([makeOffer(countered)]);
});

afterEach(() => act(hideToast));

const accepted = { offerStatus: 'ACCEPTED', status: 'ACCEPTED' } as const;
const unknownOutcome = "We don't know yet whether this went through.";

test.each(['sellerOffers', 'buyerOffers'] as const)(
  '%s: an answer that got lost is followed, also in a window that is opened later',
  async (modal) => {
    jest.useFakeTimers({ advanceTimers: true });
    jest.mocked(manageSellerLotOffer).mockResolvedValue(asFailed({ status: 'failure' }));
    jest.mocked(manageBuyerLotOffer).mockResolvedValue(asFailed({ status: 'failure' }));
    await openModal(modal);
    await press('Respond');
    await press('Accept');
    await press('Send Response');
    screen.getByText(unknownOutcome);
    fireEvent.press(screen.getByLabelText('Close'));
    await press('Open');
    screen.getByText(unknownOutcome);

    sellerHas(makeOffer(accepted));
    buyerHas([], [makeOffer({ ...countered, ...accepted })]);
    await act(() => jest.advanceTimersByTimeAsync(5_000));
    screen.getByText('Listing Sold');
    screen.getByText('$600 Accepted');
    jest.useRealTimers();
  },
);

describe('the seller', () => {
  test.each<[string, string, OfferActionResult, string[]]>([
    ['accepts', 'Accept', { status: 'ACCEPTED' }, ['Listing Sold', '$600 Accepted']],
    ['declines', 'Decline', { status: 'DECLINED' }, ['Response Sent', '$600 Declined']],
    [
      'is refused with a reason',
      'Accept',
      { status: 'failure', message: 'NOT for sale any more' },
      ['Offer Failed', 'Not For Sale Any More'],
    ],
  ])('%s', async (_, answer, reply, texts) => {
    jest.mocked(manageSellerLotOffer).mockResolvedValue(reply);
    await openModal('sellerOffers');
    await press('Respond');
    await press(answer);
    await press('Send Response');
    for (const text of texts) expect(screen.getByText(text)).toBeTruthy();
    expect(manageSellerLotOffer).toHaveBeenCalledWith('L', 'o1', answer.toUpperCase(), 600);
    expect(reload).toHaveBeenCalledTimes(1);
  });

  test('can only decline an offer whose price is missing, and sees why', async () => {
    jest.mocked(manageSellerLotOffer).mockResolvedValue({ status: 'DECLINED' });
    sellerHas(makeOffer({ offerPrice: undefined }));
    await openModal('sellerOffers');
    await press('Respond');
    screen.getByText('The price of this offer is not known');
    for (const answer of ['Accept', 'Counter']) await press(answer);
    await press('Send Response');
    expect(manageSellerLotOffer).not.toHaveBeenCalled();
    await press('Decline');
    await press('Send Response');
    screen.getByText('Declined');
  });

  test('sees an offer without a status, but can not answer it', async () => {
    sellerHas(makeOffer({ status: undefined, offerStatus: undefined }));
    await openModal('sellerOffers');
    await screen.findByText('$600');
    expect(screen.queryByText('Respond')).toBeNull();
  });

  test('counters between the offer and the listed price only', async () => {
    jest.mocked(manageSellerLotOffer).mockResolvedValue({ counter_offer_id: 'o2' });
    await openModal('sellerOffers');
    await press('Respond');
    await press('Counter');
    const field = screen.getByPlaceholderText('Enter Counteroffer');
    for (const [amount, problem] of [
      ['000', 'Please enter a valid offer amount'],
      ['599', 'Please enter an amount between the listing price and current offer.'],
      ['1000', 'Please enter an amount between the listing price and current offer.'],
    ] as const) {
      fireEvent.changeText(field, amount);
      await press('Send Response');
      expect(screen.getByText(problem)).toBeTruthy();
    }
    expect(manageSellerLotOffer).not.toHaveBeenCalled();
    fireEvent.changeText(field, '$750.50');
    await press('Send Response');
    expect(manageSellerLotOffer).toHaveBeenCalledWith('L', 'o1', 'COUNTER', 750.5);
    expect(screen.getByText('$750.50 Counteroffer')).toBeTruthy();
  });

  test('hears of a refusal that comes after the window was closed', async () => {
    const reply = holdAnswer();
    await openModal('sellerOffers');
    await press('Respond');
    await press('Accept');
    await press('Send Response');
    fireEvent.press(screen.getByLabelText('Close'));
    reply({ status: 'failure', message: 'NOT for sale any more' });
    await settle();
    screen.getByText('Offer Failed');
    screen.getByText(/^Not For Sale Any More/);
  });

  test('sees new offers come in, and keeps the one that is being answered', async () => {
    jest.useFakeTimers({ advanceTimers: true });
    await openModal('sellerOffers');
    await screen.findByText('$600');
    sellerHas(makeOffer({ offerPrice: 650 }));
    await act(() => jest.advanceTimersByTimeAsync(15_000));
    await press('Respond');
    sellerHas();
    await act(() => jest.advanceTimersByTimeAsync(15_000));
    screen.getByText('$650');
    jest.useRealTimers();
  });

  test('keeps the pager while another page of offers loads, and when that fails', async () => {
    const offers = Array.from({ length: 13 }, (_, index) => makeOffer({ offerId: `o${index}` }));
    sellerHas(...offers);
    await openModal('sellerOffers');
    const lost = asFailed({ offers: [], total: 0, lastItem: '' });
    jest.mocked(getSellerLotOffers).mockResolvedValue(lost);
    await press('Next');
    await screen.findByTestId('load-failed');
    sellerHas(...offers);
    await press('Previous');
    expect(await screen.findAllByText('Respond')).toHaveLength(12);
  });

  test.each<[string, OfferActionResult, Partial<LotOffer>, now: string, later: string]>([
    ['without a reply has arrived', asFailed({}), accepted, 'Listing Sold', 'Listing Sold'],
    ['without a reply has not arrived', asFailed({}), {}, unknownOutcome, 'Offer Failed'],
    [
      'is refused, but has arrived',
      { status: 'failure' },
      accepted,
      'Listing Sold',
      'Listing Sold',
    ],
    ['is refused without a reason', { status: 'failure' }, {}, 'Offer Failed', 'Offer Failed'],
  ])('is told the truth when an answer %s', async (_, reply, changes, now, later) => {
    jest.useFakeTimers({ advanceTimers: true });
    jest.mocked(manageSellerLotOffer).mockResolvedValue(reply);
    await openModal('sellerOffers');
    await press('Respond');
    await press('Accept');
    sellerHas(makeOffer(changes));
    await press('Send Response');
    screen.getByText(now);
    await act(() => jest.advanceTimersByTimeAsync(61_000));
    screen.getByText(later);
    jest.useRealTimers();
  });

  test('can not answer again in a reopened modal while an answer is under way', async () => {
    const reply = holdAnswer();
    await openModal('sellerOffers');
    await press('Respond');
    await press('Decline');
    await press('Send Response');
    fireEvent.press(screen.getByLabelText('Close'));
    await press('Open');
    expect(await screen.findByRole('button', { name: 'Respond' })).toBeDisabled();

    sellerHas(makeOffer({ offerStatus: 'DECLINED', status: 'DECLINED' }));
    reply({ status: 'DECLINED' });
    await settle();
    screen.getByText('$600 Declined');
    await press('Back to All Offers');
    expect(await screen.findByText('No Offers Found')).toBeTruthy();
    expect(manageSellerLotOffer).toHaveBeenCalledTimes(1);
  });
});

describe('the buyer', () => {
  test('can decline what the seller asks above the listed price, but not accept it', async () => {
    buyerHas([makeOffer({ ...countered, offerPrice: 1200 })]);
    jest.mocked(manageBuyerLotOffer).mockResolvedValue({ status: 'DECLINED' });
    await openModal('buyerOffers');
    await press('Respond');
    await press('Accept');
    await press('Send Response');
    expect(manageBuyerLotOffer).not.toHaveBeenCalled();
    await press('Decline');
    await press('Send Response');
    expect(manageBuyerLotOffer).toHaveBeenCalledWith('L', 'o1', 'DECLINE', 1200);
  });

  test.each(['Accept', 'Counter'])('%s: is told that the offer was declined', async (answer) => {
    jest.mocked(manageBuyerLotOffer).mockResolvedValue({ status: 'DECLINED' });
    await openModal('buyerOffers');
    await press('Respond');
    await press(answer);
    const field = screen.queryByPlaceholderText('Enter Counteroffer');
    if (field) fireEvent.changeText(field, '500');
    await press('Send Response');
    expect(screen.getByText('$600 Declined')).toBeTruthy();
  });

  test('has no counteroffer left after five offers', async () => {
    buyerHas([makeOffer({ ...countered, numberOfBuyerOffersRemaining: 0 })]);
    await openModal('buyerOffers');
    await press('Respond');
    expect(screen.getByText('No Offers Remaining')).toBeTruthy();
    await press('Counter');
    expect(screen.queryByPlaceholderText('Enter Counteroffer')).toBeNull();
  });

  const others = Array.from({ length: 14 }, (_, index) =>
    makeOffer({ offerId: `other-${index}`, lotId: `other-${index}` }),
  );
  const ended = { status: 'DECLINED', offerStatus: 'DECLINED' } as const;
  test.each([
    ['after the first twelve', [...others, makeOffer({ offerPrice: 611 })], []],
    [
      'by its earlier step',
      [makeOffer({ offerId: 'o2', offerPrice: 611, counterOffers: [makeOffer()] })],
      [],
    ],
    [
      'among two that have ended',
      [],
      [makeOffer({ ...ended, offerId: 'o2' }), makeOffer({ ...ended, offerPrice: 611 })],
    ],
  ])('finds an offer %s', async (_, active, closed) => {
    buyerHas(active, closed);
    await openModal('buyerOffers', 'o1');
    expect(await screen.findByText('$611')).toBeTruthy();
  });

  test('hears when the offer can not be loaded, and loads it at a press', async () => {
    jest.mocked(getUserOffers).mockResolvedValueOnce(asFailed({ offers: [], total: 0 } as never));
    await openModal('buyerOffers');
    fireEvent.press(await screen.findByTestId('load-failed'));
    expect(await screen.findByText('$600')).toBeTruthy();
  });
});
