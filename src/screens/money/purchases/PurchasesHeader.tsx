/*
 * Turns the summary of purchases into up to three blurbs and sets them between the page title and
 * the filter tabs. The figures are gathered in an array, those that are zero or missing are
 * filtered out, and the rest is drawn. Title and tabs don't wait for the summary; only the room of
 * the blurbs is marked as loading.
 */
import { useWindowDimensions, View } from 'react-native';
import type { FilterOption } from '../../../config/options';
import { KeptRoom } from '../../../frame/KeptRoom';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import type { PurchasesSummary } from '../../../types/account';
import { CombineResponsiveStyles } from '../../../ui/theme/responsive';
import { CENTS, convertNumberToCurrency } from '../../../utils/money/currency';
import { AccountFilter } from '../../ownLists/AccountFilter';
import { AccountLotListStyles } from '../../ownLists/AccountLotListStyles';
import { AccountPageTitle } from '../../ownLists/AccountPageTitle';
import { OrvSummaryBlurb } from './OrvSummaryBlurb';

interface PurchasesHeaderProps {
  title: string;
  /** Missing while it is awaited. */
  summary?: PurchasesSummary;
  /**
   * This and the next two go on to AccountFilter unread.
   */
  filters: FilterOption[];
  activeFilter?: FilterOption;
  filterClick: (filter: FilterOption) => void;
}

const { Purchases } = translationKeys;

const pickStyles = CombineResponsiveStyles(AccountLotListStyles);

/** Stands above both lists of the page: its title, what is still to pay, and the tabs. */
export function PurchasesHeader({ title, summary, ...tabs }: PurchasesHeaderProps) {
  const styles = pickStyles(useWindowDimensions().width);
  // While there is no summary all three are undefined, so no blurb gets through the filter.
  const { totalAmountDue, numberUnpaidItems, numberUnpaidOrders } = summary ?? {};
  // The filter has to see the bare figures: an amount of 0 is left unformatted by `&&`, and counts
  // become strings only when drawn, since a text such as '0' would pass. With 0 due, 2 items and 1
  // order, two blurbs remain; with three zeros, not even their container is drawn.
  const blurbs = [
    {
      title: appI18n.string(Purchases.totalAmountDue),
      boldNumber: totalAmountDue && convertNumberToCurrency(totalAmountDue, CENTS),
    },
    { title: appI18n.string(Purchases.unpaidItems), boldNumber: numberUnpaidItems },
    { title: appI18n.string(Purchases.unpaidOrders), boldNumber: numberUnpaidOrders },
  ].filter(({ boldNumber }) => boldNumber);
  return (
    <>
      <AccountPageTitle title={title} />
      <KeptRoom name="purchases summary" isLoading={!summary} usualHeight={0}>
        {blurbs.length > 0 ? (
          <View style={styles.summaryContainer}>
            {blurbs.map((blurb) => (
              <OrvSummaryBlurb
                key={blurb.title}
                title={blurb.title}
                boldNumber={String(blurb.boldNumber)}
              />
            ))}
          </View>
        ) : null}
      </KeptRoom>
      <AccountFilter {...tabs} />
    </>
  );
}
