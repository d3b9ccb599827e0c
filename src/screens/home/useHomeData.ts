import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useContext, useState } from 'react';
import { type Outcome, toOutcome } from '../../api/http/failures';
import { getAuctionDetails } from '../../api/lots';
import { useLoadWhenShown } from '../../frame/useAfterGap';
import { appI18n, translationKeys } from '../../i18n/i18n';
import type { CommonOperations } from '../../store/connectors/withCommon';
import type { HomeOperations } from '../../store/connectors/withHome';
import type { AuctionList } from '../../types/auction';
import { HomeContext } from './HomeContext';
import { useHomeRows } from './rows/useHomeRows';

type Operations = Pick<HomeOperations, 'getLotInfo' | 'getCarouselImages'> &
  Pick<CommonOperations, 'getUserWatchList'>;

const AUCTIONS_ASKED_FOR = 6;

/**
 * Loads what Home shows each time that somebody looks at it again. Each part fills in when it
 * arrives, and auctions and lots stay when they can't be loaded again.
 */
export function useHomeData(operations: Operations, isLoggedIn: boolean) {
  const { getLotInfo, getCarouselImages, getUserWatchList } = operations;
  const navigation = useNavigation();
  const [isLoading, setIsLoading] = useState(useContext(HomeContext).isLoadingDefault);
  const [auctionList, setAuctionList] = useState<Outcome<AuctionList>>();
  const rows = useHomeRows(getLotInfo);
  const { loadRows } = rows;

  const loadData = useCallback(async () => {
    // First: few requests travel at once, and the auctions stand at the top.
    const auctions = getAuctionDetails('Active', 'asc', AUCTIONS_ASKED_FOR).then((answer) => {
      const next = toOutcome(answer);
      setAuctionList((shown) => (next.ok || !shown ? next : shown));
    });
    getCarouselImages();
    setIsLoading(false);
    await Promise.all([auctions, loadRows()]);
  }, [getCarouselImages, loadRows]);

  const loadUserData = useCallback(async () => {
    // A guest's request would be refused, which signs out.
    if (!isLoggedIn) return;
    await Promise.all([
      getUserWatchList({ responseType: 'Id' }),
      getUserWatchList({ responseType: 'Data' }),
    ]);
  }, [isLoggedIn, getUserWatchList]);

  useLoadWhenShown(loadData);
  useLoadWhenShown(loadUserData);
  useFocusEffect(
    useCallback(() => {
      navigation.setOptions({ title: appI18n.string(translationKeys.SEOMetaData.pageTitles.home) });
    }, [navigation]),
  );

  return {
    isLoading,
    auctions: auctionList?.ok === false ? [] : auctionList?.data.auctions,
    haveAuctionsFailed: auctionList?.ok === false,
    rows,
    loadData,
    loadAll: () => Promise.all([loadData(), loadUserData()]),
  };
}
