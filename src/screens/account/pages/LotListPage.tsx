import { AccountLotListV2 } from '../lists/AccountLotListV2';
import type { AccountPageProps } from './AccountPageProps';
import { lotLists } from './lotLists';

/** One of the lists of the user's own lots. */
export function LotListPage({ screen, params, setError }: AccountPageProps) {
  const setUp = lotLists[screen];
  return setUp ? (
    <AccountLotListV2 {...setUp} tabName={params.tabName} setError={setError} />
  ) : null;
}
