import { StyleSheet } from 'react-native';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import type { Lot } from '../../../types/lot';
import { OrvDivider } from '../../../ui/orv/OrvDivider';
import { LotList, type LotListProps } from '../../lot/row/LotList';
import { UNDER_1K } from './useHomeRows';

export interface HomeLotRowProps extends Pick<LotListProps, 'addToWatchList'> {
  queryType: string;
  lots?: Lot[];
}

const noLots: Lot[] = [];

/** The lots that the server chose for one of Home's rows. */
export function HomeLotRow({ queryType, lots = noLots, addToWatchList }: HomeLotRowProps) {
  const title =
    queryType === UNDER_1K
      ? appI18n.string(translationKeys.Auctions.sort.sortKeys.underOneThousands)
      : queryType;
  return (
    <>
      <OrvDivider dividerStyles={styles.divider} />
      <LotList title={title} items={lots} addToWatchList={addToWatchList} />
    </>
  );
}

const styles = StyleSheet.create({
  /** Lies on the line that ends the section above, if there is one. */
  divider: { marginTop: -1, marginBottom: 0 },
});
