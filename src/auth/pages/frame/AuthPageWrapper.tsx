/*
 * Puts the header and the children of a page into the app's scrolling screen wrapper. `authPage`
 * and `setAuthPage` go on to the header, while the wrapper's title is that of the sign-in route
 * whichever page is shown. `keepFocusOnPress` sits on the content alone: it handles mouse presses
 * that bubble up from the children, not those in the header.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenWrapper } from '../../../frame/ScreenWrapper';
import { appHeaderStyles } from '../../../ui/theme/appHeaderStyles';
import { color } from '../../../ui/theme/tokens';
import { AUTH_ROUTES, type AuthPageProps } from '../routes';
import { AuthHeader } from './AuthHeader';
import { keepFocusOnPress } from './keepFocusOnPress';

/** The frame of every sign-in page. */
export function AuthPageWrapper(props: AuthPageProps & { children?: ReactNode }) {
  const { authPage, setAuthPage, children } = props;
  return (
    <View style={[appHeaderStyles.appHeaderSafeArea, styles.screen]}>
      <ScreenWrapper pageTitle={AUTH_ROUTES.SIGN_IN} isLoading={false} isScrollViewEnabled>
        <AuthHeader authPage={authPage} setAuthPage={setAuthPage} />
        <View style={styles.content} role="main" {...keepFocusOnPress}>
          {children}
        </View>
      </ScreenWrapper>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.lightBackground1 },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    paddingBottom: 32,
    backgroundColor: color.white,
  },
});
