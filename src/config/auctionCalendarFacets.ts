import { appI18n } from '../i18n/i18n';
import { translationKeys } from '../i18n/laterTexts';

/** One group of filters of the auction calendar. */
export interface AuctionFacetGroup {
  title: string;
  type: 'calendar' | 'checkbox';
  keys: AuctionFacetKey[];
}

export interface AuctionFacetKey {
  key: string;
  title: string;
  /** A date as text, empty for none, or whether a box is ticked. */
  value: string | boolean;
  minDate?: string;
  maxDate?: string;
}

const keys = translationKeys.Auctions.calendar.auctionCalendarPage.filterFacets;

export const facetsForAuctionCalendar: AuctionFacetGroup[] = [
  {
    title: 'Date',
    type: 'calendar',
    keys: [
      { key: appI18n.string(keys.fromDate), title: 'From', value: '', minDate: '' },
      { key: appI18n.string(keys.toDate), title: 'To', value: '', maxDate: '' },
    ],
  },
  {
    title: 'Auction View',
    type: 'checkbox',
    keys: [
      { key: appI18n.string(keys.activeFilter), title: 'Live', value: false },
      { key: appI18n.string(keys.completeFilter), title: 'Ended', value: false },
    ],
  },
];
