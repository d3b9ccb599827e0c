import type { AccountRouteParams } from '../../../types/routes';
import type { SetError } from '../useReports';

/** What each page of the account is given. It selects its data and operations by itself. */
export interface AccountPageProps {
  /** The path of the page. */
  screen: string;
  /** Tells the user how something went; it stays the same function. */
  setError: SetError;
  /** What the account screen was opened with: the tab, and a lot or an offer to open. */
  params: AccountRouteParams;
}
