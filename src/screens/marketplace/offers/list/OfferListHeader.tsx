/*
 * Stacks the page title, the sum of the open offers and the tabs given as children. The sum has
 * three cases: once known it is shown, while it is unknown and loading its room is kept free, and
 * if loading ends without it the block is left out. The tabs stand outside that block and are
 * there in each case.
 */
import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { KeptRoom } from '../../../../frame/KeptRoom';
import { appI18n, translationKeys } from '../../../../i18n/i18n';
import { CombineResponsiveStyles } from '../../../../ui/theme/responsive';
import { AccountLotListStyles } from '../../../ownLists/AccountLotListStyles';
import { AccountPageTitle } from '../../../ownLists/AccountPageTitle';
import { BiddingTotalItem } from '../../../ownLists/BiddingTotalItem';

interface OfferListHeaderProps {
  title: string;
  /** What all open offers come to, once it is known. */
  total?: number;
  /**
   * Matters only until there is a total: a known one stays in view during a reload.
   */
  isLoading: boolean;
  /** The tabs. */
  children: ReactNode;
}

const { totalOutstandingOffers, pendingOffersOnly } = translationKeys.Account.summary.offersTotal;

const pickStyles = CombineResponsiveStyles(AccountLotListStyles);

/** What stands above the user's offers and scrolls with them. */
export function OfferListHeader({ title, total, isLoading, children }: OfferListHeaderProps) {
  const styles = pickStyles(useWindowDimensions().width);
  // The total is compared with undefined, so a sum of 0 is shown as a sum and not taken for a
  // missing one.
  return (
    <>
      <AccountPageTitle title={title} />
      {total !== undefined || isLoading ? (
        <KeptRoom name="offers total" isLoading={total === undefined} usualHeight={94}>
          {total === undefined ? null : (
            <View style={styles.summaryContainer}>
              <BiddingTotalItem
                title={appI18n.string(totalOutstandingOffers)}
                total={total}
                premium={appI18n.string(translationKeys.singleLot.noBuyPremium)}
                description={appI18n.string(pendingOffersOnly)}
              />
            </View>
          )}
        </KeptRoom>
      ) : null}
      {children}
    </>
  );
}
