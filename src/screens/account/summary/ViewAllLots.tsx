/*
 * Draws the button that opens the whole list a preview was taken from. The title decides both the
 * words on the button and the page name, and the link and the in-app push share that name, so both
 * lead to the same account page.
 */
import { useWindowDimensions, View } from 'react-native';
import { PageNames } from '../../../config/pageNames';
import { OrvButton } from '../../../ui/orv/OrvButton';
import { pushTo } from '../../../ui/orv/useInAppLink';
import { CombineResponsiveStyles } from '../../../ui/theme/responsive';
import { AccountLotListStyles } from '../../ownLists/AccountLotListStyles';
import { getViewAllText } from '../lists/accountListTexts';

const pickStyles = CombineResponsiveStyles(AccountLotListStyles);

/** Leads from a preview to the whole list. */
export function ViewAllLots({ title }: { title: string }) {
  // The width comes from a hook, so the styles are picked anew when the window changes size.
  const styles = pickStyles(useWindowDimensions().width);
  const { viewAllText, viewAllTitle } = getViewAllText(title);
  return (
    <View style={styles.viewMoreContainer}>
      <OrvButton
        title={viewAllText}
        pallet="white"
        isLink
        link={`/${PageNames.account}/${viewAllTitle}`}
        app={pushTo(PageNames.account, { pageName: viewAllTitle })}
        styles={styles.viewMoreButton}
      />
    </View>
  );
}
