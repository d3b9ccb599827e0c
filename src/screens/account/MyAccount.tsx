/*
 * Turns the route's page name into a path and hands it to `AccountScreens`, with the menu beside
 * it when the window is wide. The redirects run from a hook, apart from the rendering, and without
 * a session only the empty wrapper is rendered.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useIsSessionActive } from '../../auth/session/useIsSessionActive';
import { PageNames } from '../../config/pageNames';
import { ScreenWrapper } from '../../frame/ScreenWrapper';
import { mainColumn } from '../../ui/theme/commonStyles';
import { useParams } from '../../ui/useParams';
import { checkForDesktopWidth } from '../../utils/width';
import { AccountScreens } from './AccountScreens';
import { getAccountPage } from './accountPages';
import { AccountDesktopMenu } from './menu/AccountDesktopMenu';
import { useRedirects } from './useRedirects';
import { useReports } from './useReports';

/** One page of the user's account, in wide windows with the menu beside it. */
export default function MyAccount() {
  const { isLoggedIn } = useIsSessionActive();
  // Read through the hook, so the menu comes and goes as the window is resized.
  const isWide = checkForDesktopWidth(useWindowDimensions().width);
  const params = useParams(PageNames.account);
  const setError = useReports();
  useRedirects(params, isLoggedIn);

  // The menu and the page get the same path, so the marked entry can't differ from what is shown.
  const screen = getAccountPage(params.pageName);
  return (
    <ScreenWrapper pageTitle={PageNames.account}>
      {isLoggedIn ? (
        <View style={[mainColumn, styles.columns]}>
          {isWide ? <AccountDesktopMenu active={screen} /> : null}
          <View style={styles.page}>
            <AccountScreens screen={screen} params={params} setError={setError} />
          </View>
        </View>
      ) : null}
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row' },
  page: { flex: 1 },
});
