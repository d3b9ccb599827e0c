import { StyleSheet, View } from 'react-native';
import { useIsSessionActive } from '../../auth/session/useIsSessionActive';
import { PageNames } from '../../config/pageNames';
import { ScreenWrapper } from '../../frame/ScreenWrapper';
import { SignInBanner } from '../../frame/SignInBanner';
import { useNextScreen } from '../../frame/useNextScreen';
import { mainColumn } from '../../ui/theme/commonStyles';
import { convertNumberToCurrency } from '../../utils/money/currency';
import { MyAccount } from '../nextScreens';
import { MobileAccountNavigation } from './menu/MobileAccountNavigation';

function prepareAccountPages(): Promise<unknown> {
  // The first amount that is written loads the currencies, which takes as long as several rows.
  convertNumberToCurrency(0);
  return MyAccount.prefetch();
}

/** The first screen of the Account tab. Guests are invited to sign in. */
export function AccountMenuScreen() {
  const { isLoggedIn } = useIsSessionActive();
  useNextScreen(prepareAccountPages, isLoggedIn);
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
