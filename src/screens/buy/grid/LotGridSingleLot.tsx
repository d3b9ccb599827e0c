/*
 * Turns a lot into the props of a LotItemCard, in list or grid form. The memo spares a redraw only
 * while the parent hands over the same lot object and the same callback.
 */
import { memo, useCallback } from 'react';
import { OrvDataTextId } from '../../../config/testIds';
import type { Lot } from '../../../types/lot';
import { getLotCardProps } from '../../lot/card/getLotCardProps';
import { LotItemCard } from '../../lot/card/LotItemCard';
import type { AddToWatchList } from '../../lot/watch/useWatchList';
import { facetColumnWidth } from '../listingSizes';

interface LotGridSingleLotProps {
  lot: Lot;
  /** Its place on the page, from 0. */
  index: number;
  isListView: boolean;
  addToWatchList: AddToWatchList;
}

/** The card of one lot of a listing. */
export const LotGridSingleLot = memo(function LotGridSingleLot(props: LotGridSingleLotProps) {
  const { lot, index, isListView, addToWatchList } = props;
  // The card reports just an id and a direction; the lot is added here as the third argument.
  const watch = useCallback(
    (lotId: string, add: boolean) => addToWatchList(lotId, add, lot),
    [addToWatchList, lot],
  );
  // At a fixed price, `sold_at` replaces the card's own time stamp.
  const card = getLotCardProps(lot);
  return (
    <LotItemCard
      {...card}
      timeStamp={card.isFixedPrice ? lot.sold_at : card.timeStamp}
      listView={isListView}
      columnWidth={isListView ? facetColumnWidth : undefined}
      setFullWidthGrid
      addToWatchList={watch}
      dataTextIdPrefix={`${OrvDataTextId.buyPage.gridLotItem}-${index + 1}`}
    />
  );
});
