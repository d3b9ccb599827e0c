import { CommonActions, StackActions, useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import {
  type AuctionFacetGroup,
  facetsForAuctionCalendar,
} from '../../../../config/auctionCalendarFacets';
import { addMonths, today } from '../../../../ui/forms/datePicker/calendarDates';
import { useParams } from '../../../../ui/useParams';
import {
  checkForURLParams,
  checkForValidDate,
  getAuctionPageFacetsForURL,
  onFacetClick,
} from '../../../../utils/search/auctionFacets';

export type AuctionPageName = 'auctionCalendar' | 'auctionResults';

/** What a filter reports: its kind, its key, and a date or whether a box is ticked. */
export type ChangeFacet = (
  type: AuctionFacetGroup['type'],
  key: string,
  value: string | boolean,
) => void;

/** The boxes that are ticked until the route says otherwise. */
const ticked: Record<AuctionPageName, string[]> = {
  auctionCalendar: [],
  auctionResults: ['Completed'],
};

const withValue = (keys: string[], value: string) =>
  Object.fromEntries(keys.map((key) => [key, value]));

/**
 * The filters and the search text of an auction page. Its route holds them, so that a copied address
 * and the way back show the same. With `isInPlace` a changed filter applies to this page, otherwise
 * it opens a new one on top.
 */
export function useAuctionFilters(page: AuctionPageName, isInPlace: boolean) {
  const navigation = useNavigation();
  const params = useParams(page);
  const facetData = useMemo(
    () =>
      checkForURLParams(
        { params: { ...withValue(ticked[page], 'true'), ...params } },
        facetsForAuctionCalendar,
      ),
    [page, params],
  );
  const searchText = String(params.search ?? '');

  const toParams = (groups: AuctionFacetGroup[], search = searchText) => ({
    ...withValue(ticked[page], ''),
    ...getAuctionPageFacetsForURL(groups),
    ...(search && { search }),
  });
  const open = (groups: AuctionFacetGroup[]) =>
    navigation.dispatch(StackActions.push(page, toParams(groups)));
  const replace = (groups: AuctionFacetGroup[], search?: string) =>
    navigation.dispatch(CommonActions.replaceParams(toParams(groups, search)));

  const changeFacet: ChangeFacet = (type, key, value) => {
    if (type === 'calendar' && value && !checkForValidDate(String(value))) return;
    const changed = onFacetClick(facetData, type, key, value);
    if (isInPlace) replace(changed);
    else open(changed);
  };
  return {
    params,
    facetData,
    /** The last day that can be picked, if not today. */
    lastDay: page === 'auctionCalendar' ? addMonths(today(), 12) : undefined,
    searchText,
    changeFacet,
    search: (text: string) => replace(facetData, text),
    /** Opens a page of its own for the filters that are set, and takes this one back to earlier ones. */
    openResults(earlier: object) {
      navigation.dispatch(CommonActions.replaceParams(earlier));
      open(facetData);
    },
  };
}
