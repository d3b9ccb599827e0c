/*
 * Opens the consignment form with the seller's details filled in, once somebody is signed in and
 * their payment cards have been requested. Until then a loader is shown, and over it guests get a
 * prompt to sign in or go home. Signing in changes `isLoggedIn`, which starts the loading of the
 * cards and then brings up the form.
 */
import { StyleSheet, View } from 'react-native';
import { useAuthProvider } from '../../../auth/session/useAuthProvider';
import { useIsSessionActive } from '../../../auth/session/useIsSessionActive';
import { defaultConsignmentDirector } from '../../../config/contactInfo';
import { settings } from '../../../config/deployment/settings';
import { OrvPageLinks } from '../../../config/pageLinks';
import { SEOPageConfiguration } from '../../../config/seo';
import { useIsInFront } from '../../../frame/useIsInFront';
import { accountOperations } from '../../../store/connectors/withAccount';
import { useAppSelector, useOperations } from '../../../store/hooks';
import { OrvContentLoader } from '../../../ui/orv/loaders/OrvContentLoader';
import { SellPrompt } from '../../../ui/orv/modals/SellPrompt';
import { color } from '../../../ui/theme/tokens';
import { GoToURL } from '../../../ui/urlOpener';
import { toFormQuery } from '../../../utils/formQuery';
import { JotformWrapper } from './JotformWrapper';
import { useLoadForUser } from './useLoadForUser';
import { useSignInOver } from './useSignInOver';

/** The consignment form, for people who are signed in. */
export function SellOnVelmor() {
  const { user } = useAuthProvider();
  const { isLoggedIn } = useIsSessionActive();
  const signIn = useSignInOver(isLoggedIn);
  // Keeps the prompt from lying over another screen, such as the sign-in opened from it, while
  // this one stays mounted below.
  const isInFront = useIsInFront();
  const { fetchUserPaymentCards } = useOperations(accountOperations);
  // The operation is passed as it is, because a function written inline would be new on each
  // render and start the load again each time.
  const isLoading = useLoadForUser(fetchUserPaymentCards);
  // Stays undefined as long as no cards are stored, which is not the same as an empty list;
  // `hasCredit` below depends on the difference.
  const cards = useAppSelector(({ account }) => account.userData?.userCardDetails);

  // Guests never count as loading, so both conditions are needed. The prompt checks `isLoggedIn`
  // again, as a signed-in user waiting for cards must see only the loader.
  if (!isLoggedIn || isLoading) {
    return (
      <View style={styles.waiting}>
        <OrvContentLoader pallet="THREE_DOTS" testID="orv-content-loader" />
        {/* Who doesn't want to sign in has nothing to do here. */}
        <SellPrompt
          isVisible={!isLoggedIn && isInFront}
          onSignIn={signIn}
          closeModal={GoToURL(OrvPageLinks.home)}
        />
      </View>
    );
  }
  // A commission of 8 gives 'Negotiated' with a rate of 8; none, or 0, gives 'Standard' and an
  // empty rate. For `hasCredit`, one stored card gives 'Yes', an empty list 'No', and unknown
  // cards no answer at all. A failed card load still leads here, so the form opens either way.
  return (
    <JotformWrapper
      jotformId={settings.hostedForms.sellOnVelmorFormId}
      pageTitle="Sell on Velmor"
      nativeID="sell-on-velmor"
      helmetTitle={SEOPageConfiguration.sell?.title}
      helmetDescription={SEOPageConfiguration.sell?.description}
      additionalParams={toFormQuery({
        tarrowId: user?.tarrowId,
        consignmentDirector: user?.consignmentDirector || defaultConsignmentDirector,
        sellerCommission: user?.commission ? 'Negotiated' : 'Standard',
        negotiatedRate: user?.commission || '',
        'name[first]': user?.firstName,
        'name[last]': user?.lastName,
        email: user?.email,
        phoneNumber: user?.phoneNumber,
        hasCredit: cards && (cards.length > 0 ? 'Yes' : 'No'),
      })}
    />
  );
}

/**
 * The row direction makes `justifyContent` center the loader horizontally.
 */
const styles = StyleSheet.create({
  waiting: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'center',
    backgroundColor: color.white,
  },
});
