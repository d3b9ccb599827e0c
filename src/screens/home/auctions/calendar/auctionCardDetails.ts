/*
 * Turns an auction into what its card shows: dated rows, a button and the route behind it. The
 * status picks one of three shapes, and the rows are built from whichever times can be read.
 */
import dayjs from 'dayjs';
import { appI18n } from '../../../../i18n/i18n';
import { translationKeys } from '../../../../i18n/laterTexts';
import type { Auction } from '../../../../types/auction';
import type { BuyRouteParams } from '../../../../types/routes';
import type { OrvButtonPallet } from '../../../../ui/orv/OrvButton.pallets';
import { parseTimestamp } from '../../../../utils/time';

interface AuctionCardDetails {
  /**
   * The start goes before the end. Empty if neither can be read.
   */
  dates: { label: string; date: string }[];
  buttonTitle: string;
  pallet: OrvButtonPallet;
  /** Leads to the auction's lots. */
  route: BuyRouteParams;
}

const labels = translationKeys.Auctions.calendar.auctionCalendarPage;
const { viewAuction, previewAuction, viewResults } = translationKeys.ActionItems;

/** "Thu, 12/17/2026, 04:05 pm" in the device's time zone. */
export function formatAuctionCalendarDate(timestamp?: string): string {
  // A missing or unreadable timestamp comes back as NaN, and the empty string returned for it
  // makes `row` leave the date out.
  const moment = parseTimestamp(timestamp);
  return Number.isNaN(moment) ? '' : dayjs(moment).format('ddd, MM/DD/YYYY, hh:mm a');
}

/** What a card tells of an auction in its state, and where it leads. */
export function getAuctionCardDetails(auction: Auction): AuctionCardDetails {
  const { auctionId, status } = auction;
  /** No row where the date isn't known. */
  const row = (labelKey: string, timestamp?: string) => {
    const date = formatAuctionCalendarDate(timestamp);
    // A list of one or none, so that the callers can spread it without a check.
    return date ? [{ label: appI18n.string(labelKey), date }] : [];
  };
  const closing = row(labels.extendedBiddingStarts, auction.endTimestamp);
  const route = { Auctions: auctionId };
  if (status === 'Active') {
    return { dates: closing, buttonTitle: appI18n.string(viewAuction), pallet: 'black', route };
  }
  if (status === 'Preview') {
    return {
      dates: [...row(labels.auctionStarts, auction.startTimestamp), ...closing],
      buttonTitle: appI18n.string(previewAuction),
      pallet: 'white',
      route,
    };
  }
  // Whatever is neither live nor in preview ends up here, `Extended_Bidding` included. Only
  // `Completed` adds `show_only`, whose space is already encoded as %20.
  return {
    dates: [
      ...row(labels.auctionStart, auction.startTimestamp),
      ...row(labels.auctionEnds, auction.endTimestamp),
    ],
    buttonTitle: appI18n.string(viewResults),
    pallet: 'white',
    route: status === 'Completed' ? { ...route, show_only: 'Sold%20Items' } : route,
  };
}
