/*
 * Turns the service's facets into the configs that the filter panels draw. The page's
 * configuration sets which facets appear and in what order. The auctions facet is built from the
 * auctions themselves when there are any, with the service's buckets adding just the counts, and
 * the others keep their own buckets. Small predicates on a facet's title decide its control, its
 * header and whether it has values.
 */
import { GlobalFacetsEnum, MarketplaceEnum } from '../../config/facets';
import { pageConfig } from '../../config/pageConfiguration';
import { OrvPageLinks } from '../../config/pageLinks';
import { appI18n, translationKeys } from '../../i18n/i18n';
import type { Auction } from '../../types/auction';
import type { FacetBucket, FacetConfig, FacetViewType, ServiceFacet } from '../../types/search';
import { checkForFacet } from '../../utils/search/buyRoutes';
import { checkIfClosedAuctionIsInExtendedBidding } from '../../utils/search/extendedBidding';
import { AuctionStatus, AuctionTypeOption } from '../enums';

const PAST_AUCTIONS_SHOWN = 10;

export function mapFacetsToViewType(facet: string): FacetViewType {
  if (!shouldAddBucket(facet)) return 'range-picker';
  return facet === GlobalFacetsEnum.sort ? 'radio' : 'checkbox';
}

/** Ranges have no values to choose from. */
export function shouldAddBucket(facet: string): boolean {
  return facet !== GlobalFacetsEnum.price && facet !== GlobalFacetsEnum.year;
}

/**
 * The result is used as shouldHideHeader, so true means a panel without a header.
 */
export function checkIfFacetShowHaveHeader(facet: string): boolean {
  return facet === GlobalFacetsEnum.auctions || facet === GlobalFacetsEnum.allowOffers;
}

/** Ended auctions still count as open while their lots can be in extended bidding. */
function isListed({ status, endTimestamp }: Auction, isSoldOnly: boolean): boolean {
  const isCompleted = status === AuctionStatus.Completed;
  // Among sold items this lists just the completed auctions, and otherwise it lists those not
  // completed (false === false). What remains is a completed auction in the open list, where the
  // time since its end decides.
  if (isSoldOnly || !isCompleted) return isSoldOnly === isCompleted;
  return checkIfClosedAuctionIsInExtendedBidding(status, endTimestamp);
}

/**
 * Compares by character codes, which puts ISO timestamps of one format in order of time without
 * parsing them. A missing text counts as '' and sorts before the others.
 */
function compareTexts(first = '', second = ''): number {
  if (first === second) return 0;
  return first < second ? -1 : 1;
}

function makeAuctionFacet(
  facet: ServiceFacet,
  auctions: readonly Auction[],
  isSoldOnly: boolean,
): FacetConfig {
  // Auctions that the service has no bucket for are still listed, but without a doc_count.
  const counts = new Map(facet.buckets.map(({ key, doc_count }) => [key, doc_count]));
  const direction = isSoldOnly ? -1 : 1;
  // The filter makes a new array, so the sort that follows doesn't reorder the caller's list.
  const buckets = auctions
    .filter((auction) => isListed(auction, isSoldOnly))
    .sort((first, second) => direction * compareTexts(first.endTimestamp, second.endTimestamp))
    .map(({ title, auctionId, auctionType }) => ({
      title,
      key: auctionId,
      type: auctionType || AuctionTypeOption.Unset,
      ...(counts.has(auctionId) && { doc_count: counts.get(auctionId) }),
    }));
  return {
    title: facet.title,
    shouldHideHeader: true,
    type: 'checkbox',
    buckets,
    ...(isSoldOnly && {
      displayLimit: PAST_AUCTIONS_SHOWN,
      footerLink: OrvPageLinks.auctionResults,
      footerText: appI18n.string(
        translationKeys.Auctions.soldItems.soldItemKeys.viewAllPastAuctions,
      ),
    }),
  };
}

function getBucketTitle(facet: string, { key, title }: FacetBucket): string | undefined {
  if (facet === GlobalFacetsEnum.sort) return title;
  if (facet !== GlobalFacetsEnum.allowOffers) return key as string;
  // The key is compared as a number: 0 stands for a fixed price, and other keys read as accepting
  // offers.
  return key === 0 ? MarketplaceEnum.fixedPrice : MarketplaceEnum.acceptsOffers;
}

function makeFacet({ title, buckets }: ServiceFacet): FacetConfig {
  return {
    title,
    shouldHideHeader: checkIfFacetShowHaveHeader(title),
    type: mapFacetsToViewType(title),
    buckets: shouldAddBucket(title)
      ? buckets.map((bucket) => ({ ...bucket, title: getBucketTitle(title, bucket) }))
      : [],
  };
}

/** The facets as the filter panels draw them, in the order in which they are shown. */
export function mapFacetsToConfigTypes(
  facets: readonly ServiceFacet[],
  auctions: readonly Auction[] = [],
  isSoldOnly = false,
): FacetConfig[] {
  // Walking the configured keys, not the facets, gives the panels their order. A facet that isn't
  // configured is dropped, a configured one that is missing adds nothing because flatMap flattens
  // the empty array, and of two with the same title the first wins.
  return pageConfig.auction.facets
    .filter((key) => checkForFacet(key))
    .flatMap((key) => facets.find(({ title }) => title === key) ?? [])
    .map((facet) =>
      facet.title === GlobalFacetsEnum.auctions && auctions.length > 0
        ? makeAuctionFacet(facet, auctions, isSoldOnly)
        : makeFacet(facet),
    );
}
