import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useContext, useState } from 'react';
import { hasFailed } from '../../api/http/failures';
import { getAuctionDetails } from '../../api/lots';
import { useLoadWhenShown } from '../../frame/useAfterGap';
import { appI18n, translationKeys } from '../../i18n/i18n';
import type { CommonOperations } from '../../store/connectors/withCommon';
import type { HomeOperations } from '../../store/connectors/withHome';
import type { Auction } from '../../types/auction';
import { HomeContext } from './HomeContext';
import { useHomeRows } from './rows/useHomeRows';

type Operations = Pick<HomeOperations, 'getLotInfo' | 'getCarouselImages'> &
  Pick<CommonOperations, 'getUserWatchList'>;

const AUCTIONS_ASKED_FOR = 6;

/**
 * Loads what Home shows each time that somebody looks at it again. Each part fills in when it arrives, and
 * auctions and lots stay when they can't be loaded again.
 */
export function useHomeData(operations: Operations, isLoggedIn: boolean) {
  const { getLotInfo, getCarouselImages, getUserWatchList } = operations;
  const navigation = useNavigation();
  const [isLoading, setIsLoading] = useState(useContext(HomeContext).isLoadingDefault);
  const [auctions, setAuctions] = useState<Auction[]>();
  const rows = useHomeRows(getLotInfo);
  const { loadRows } = rows;

  const loadData = useCallback(() => {
    getCarouselImages();
    getAuctionDetails('Active', 'asc', AUCTIONS_ASKED_FOR).then((answer) =>
      setAuctions((shown) => (hasFailed(answer) && shown) || answer.auctions),
    );
    loadRows();
    setIsLoading(false);
  }, [getCarouselImages, loadRows]);

  const loadUserData = useCallback(() => {
    // A guest's request would be refused, which signs out.
    if (!isLoggedIn) return;
    getUserWatchList({ responseType: 'Id' });
    getUserWatchList({ responseType: 'Data' });
  }, [isLoggedIn, getUserWatchList]);

  useLoadWhenShown(loadData);
  useLoadWhenShown(loadUserData);
  useFocusEffect(
    useCallback(() => {
      navigation.setOptions({ title: appI18n.string(translationKeys.SEOMetaData.pageTitles.home) });
    }, [navigation]),
  );

  return { isLoading, auctions, rows, loadData };
}
