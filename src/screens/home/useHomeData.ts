import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useContext, useState } from 'react';
import { useLoadWhenShown } from '../../frame/useAfterGap';
import { appI18n, translationKeys } from '../../i18n/i18n';
import type { CommonOperations } from '../../store/connectors/withCommon';
import type { HomeOperations } from '../../store/connectors/withHome';
import { useHomeAuctions } from './auctions/useHomeAuctions';
import { HomeContext } from './HomeContext';
import { useHomeRows } from './rows/useHomeRows';

type Operations = Pick<HomeOperations, 'getLotInfo' | 'getCarouselImages'> &
  Pick<CommonOperations, 'getUserWatchList'>;

/**
 * Loads what Home shows each time that somebody looks at it again. Each part fills in when it
 * arrives, and auctions and lots stay when they can't be loaded again.
 */
export function useHomeData(operations: Operations, isLoggedIn: boolean) {
  const { getLotInfo, getCarouselImages, getUserWatchList } = operations;
  const navigation = useNavigation();
  const [isLoading, setIsLoading] = useState(useContext(HomeContext).isLoadingDefault);
  const { loadAuctions, ...auctions } = useHomeAuctions();
  const rows = useHomeRows(getLotInfo);
  const { loadRows } = rows;

  const loadData = useCallback(async () => {
    // First: few requests travel at once, and the auctions stand at the top.
    const whenAuctionsAreHere = loadAuctions();
    getCarouselImages();
    setIsLoading(false);
    await Promise.all([whenAuctionsAreHere, loadRows()]);
  }, [loadAuctions, getCarouselImages, loadRows]);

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
    ...auctions,
    rows,
    loadData,
    loadAll: () => Promise.all([loadData(), loadUserData()]),
  };
}
