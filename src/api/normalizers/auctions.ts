/*
 * Turns raw replies about auctions and carousel banners into lists that callers can walk without
 * checks: where the reply holds no list, they get an empty one. Auctions leave in two forms.
 * Details are renamed field by field through toAuction, while active auctions keep the server's
 * own fields and gain a remaining time.
 */
import dayjs from 'dayjs';
import { OrvPageLinks } from '../../config/pageLinks';
import { getServiceTime } from '../../platform/clock';
import type { Auction, AuctionList, CarouselBanner } from '../../types/auction';
import { getBannerImageUrl } from '../../utils/images';
import { parseTimestamp } from '../../utils/time';
import { asFailed } from '../http/failures';
import { isRecord, type Reply, toRecords, toText } from './reply';

const DEFAULT_EXTENDED_BIDDING_MINUTES = '30';

function toAuction(auction: Reply): Auction {
  // The values aren't checked, so a field the reply lacks is undefined in spite of the cast. The
  // duration falls back with ||, which replaces 0 and '' as well.
  const fields = {
    auctionId: auction.auction_id,
    endTimestamp: auction.end_timestamp,
    startTimestamp: auction.start_timestamp,
    status: auction.status,
    title: toText(auction.title),
    buyerPremium: auction.buyer_premium,
    extendedBiddingDuration: auction.extended_bidding_duration || DEFAULT_EXTENDED_BIDDING_MINUTES,
    description: auction.description,
    primaryImage: auction.primary_image_name,
    auctionSlug: auction.auction_slug,
    auctionType: auction.auction_type,
  };
  return fields as Auction;
}

export function NormalizeAuctionDetailsResponse(data?: unknown): AuctionList {
  const auctions = isRecord(data) ? toRecords(data.auctions) : undefined;
  return auctions ? { auctions: auctions.map(toAuction) } : asFailed({ auctions: [] });
}

export function NormalizeCarouselImages(data?: unknown): {
  statusCode: number;
  data: CarouselBanner[];
} {
  // A reply that holds no list still ends in status 200, with no banners.
  const banners = (toRecords(data) ?? []).map(({ id, url, title }) => ({
    id: id as CarouselBanner['id'],
    url: (url as string | undefined) || OrvPageLinks.buy,
    title: toText(title),
    src: getBannerImageUrl({ bannerId: id as CarouselBanner['id'] }),
  }));
  return { statusCode: 200, data: banners };
}

/** Days (beyond whole months) and hours until an auction's end, such as "2d 5h". */
function getTimeRemaining(end: unknown): string {
  // Each unit is counted from where the larger one stopped. From 1 May 00:00 to 3 June 05:00, one
  // whole month leads to 1 June, then 2 days and 5 hours remain: "2d 5h".
  const endTime = dayjs(parseTimestamp(typeof end === 'string' ? end : undefined));
  const now = dayjs(getServiceTime());
  const nextMonth = now.add(endTime.diff(now, 'month'), 'month');
  const days = endTime.diff(nextMonth, 'day');
  const hours = endTime.diff(nextMonth.add(days, 'day'), 'hour');
  // With less than an hour left both counts are 0, and the text is empty instead of "0d 0h".
  return days || hours ? `${days}d ${hours}h` : '';
}

export function liveAuctionData(auctions: Reply[]): Reply[] {
  return auctions.map((auction) => ({
    ...auction,
    timeRemaining: getTimeRemaining(auction.End_Timestamp),
  }));
}

export function NormalizeActiveAuction(data?: unknown): {
  statusCode: number;
  data: { auctions: Reply[] };
} {
  const auctions = isRecord(data) ? toRecords(data.auctions) : undefined;
  // An empty list is truthy, so having no active auctions is still a 200.
  if (!auctions) return { data: { auctions: [] }, statusCode: 400 };
  return { data: { auctions: liveAuctionData(auctions) }, statusCode: 200 };
}
