/*
 * Turns a payout status into a badge, an explaining text and, if a feature flag allows it, a link
 * to the payout request page. The status is reduced to complete or not, and that one answer picks
 * the badge's text, its icon and the explanation together, so they can't contradict each other.
 */
import { StyleSheet, View } from 'react-native';
import { OrvPageLinks } from '../../../config/pageLinks';
import { FeatureFlagsEnum } from '../../../flags/featureFlag';
import useDecision from '../../../flags/useDecision';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import { OrvStatusBadge } from '../../../ui/orv/info/OrvStatusBadge';
import { OrvText } from '../../../ui/orv/OrvText';
import { color, fontSize } from '../../../ui/theme/tokens';
import { GoToURL } from '../../../ui/urlOpener';
import { TextAction } from './TextAction';

const keys = translationKeys.Account.userProfilePage.userProfilePageKeys;

/** Tells a seller whether they can be paid yet, and of other ways to be. */
export function SellerPayoutSummary({ status }: { status: string }) {
  // Decides about the last line alone. The badge and the explanation are shown whatever the flag
  // says.
  const showsPayouts = useDecision(FeatureFlagsEnum.switchBalanceToPayouts).decision.enabled;
  // The comparison is exact. 'complete' gives the checkmark and the texts for a finished account;
  // any other string, 'Complete' included, gives the error icon and the texts for one still to be
  // set up.
  const isComplete = status === 'complete';
  return (
    <View style={styles.block}>
      <OrvStatusBadge
        mainText={appI18n.string(keys.sellerPayoutAccount)}
        status={appI18n.string(isComplete ? keys.sellerPayoutComplete : keys.sellerPayoutSetup)}
        icon={isComplete ? 'Checkmark-Circle-1' : 'Error-Circle-1'}
      />
      <OrvText style={styles.text}>
        {appI18n.string(isComplete ? keys.sellerPayoutText : keys.sellerPayoutIncompleteText)}
      </OrvText>
      {showsPayouts ? (
        <View style={styles.line}>
          <OrvText style={styles.text}>{appI18n.string(keys.otherPayoutMethods)}</OrvText>
          <TextAction
            text={appI18n.string(keys.otherPayoutMethodsLink)}
            onPress={GoToURL(OrvPageLinks.payoutRequest, '_blank')}
          />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { width: '100%', gap: 8 },
  line: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  text: { fontSize: fontSize.normal, color: color.lightForeground3 },
});
