/*
 * Gives OrvButton the same destination in two forms: the address of the purchases page as its
 * link, and a push of the account screen, opened at purchases, as its in-app way. A change of
 * destination has to be made in both.
 */
import { useWindowDimensions, View } from 'react-native';
import { OrvPageLinks } from '../../../config/pageLinks';
import { PageNames } from '../../../config/pageNames';
import { AccountScreensEnums } from '../../../config/routes';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { OrvButton } from '../../../ui/orv/OrvButton';
import { pushTo } from '../../../ui/orv/useInAppLink';
import { CombineResponsiveStyles } from '../../../ui/theme/responsive';
import { AccountLotListStyles } from '../../ownLists/AccountLotListStyles';

const pickStyles = CombineResponsiveStyles(AccountLotListStyles);
/**
 * It depends on no props, so one value made on loading serves every render.
 */
const purchases = pushTo(PageNames.account, { pageName: AccountScreensEnums.purchases });

/** Leads from a preview of the orders to all of them. */
export function ViewAllOrders() {
  const styles = pickStyles(useWindowDimensions().width);
  return (
    <View style={styles.viewMoreContainer}>
      <OrvButton
        title={appI18n.string(translationKeys.Account.lotInfo.viewAll)}
        pallet="white"
        isLink
        link={OrvPageLinks.accountPurchases}
        app={purchases}
        styles={styles.viewMoreButton}
      />
    </View>
  );
}
