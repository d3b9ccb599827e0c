/*
 * Puts a titled `LotList` into a centred row and hands the lots and the watchlist action on to it
 * unchanged.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { fixedWidth } from '../../../ui/theme/tokens';
import { LotList, type LotListProps } from '../row/LotList';

interface SimilarLotsRowProps extends Pick<LotListProps, 'addToWatchList'> {
  /**
   * Takes its type from the list's `items`, so both change together.
   */
  similarLots: LotListProps['items'];
}

/** A row of lots like the one on the page. */
export const SimilarLotsRow = memo(function SimilarLotsRow(props: SimilarLotsRowProps) {
  return (
    <View style={styles.row}>
      <LotList
        title={appI18n.string(translationKeys.singleLot.similar)}
        items={props.similarLots}
        addToWatchList={props.addToWatchList}
      />
    </View>
  );
});

/**
 * Fills narrow screens and stops growing at the page's maximum width.
 */
const styles = StyleSheet.create({
  row: { alignSelf: 'center', width: '100%', maxWidth: fixedWidth.mainMaxWidthNew },
});
