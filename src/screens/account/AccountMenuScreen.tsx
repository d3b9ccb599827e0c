import { StyleSheet, View } from 'react-native';
import { useIsSessionActive } from '../../auth/session/useIsSessionActive';
import { PageNames } from '../../config/pageNames';
import { ScreenWrapper } from '../../frame/ScreenWrapper';
import { useNextScreen } from '../../frame/useNextScreen';
import { mainColumn } from '../../ui/theme/commonStyles';
import { SignInBanner } from '../home/banners/SignInBanner';
import { MyAccount } from '../nextScreens';
import { MobileAccountNavigation } from './menu/MobileAccountNavigation';

/** The first screen of the Account tab. Guests are invited to sign in. */
export function AccountMenuScreen() {
  const { isLoggedIn } = useIsSessionActive();
  useNextScreen(MyAccount.prefetch, isLoggedIn);
  return (
    <ScreenWrapper pageTitle={PageNames.accountMenu} isScrollViewEnabled={!isLoggedIn}>
      {isLoggedIn ? (
        <MobileAccountNavigation />
      ) : (
        <View style={[mainColumn, styles.invitation]}>
          <SignInBanner isLoggedIn={false} isFullscreen />
        </View>
      )}
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({ invitation: { flexGrow: 1 } });
