/*
 * Renders the text about other ways to be paid out, with a link to the payout request page in it.
 * The switchBalanceToPayouts flag picks the form: when off, introduction and note run on in a
 * single text; when on, the introduction is a text of its own and can be left out.
 */
import { OrvPageLinks } from '../../../config/pageLinks';
import { FeatureFlagsEnum } from '../../../flags/featureFlag';
import useDecision from '../../../flags/useDecision';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import { OrvText } from '../../../ui/orv/OrvText';
import { TextLink } from '../../../ui/orv/sentences/TextLink';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { withdrawalStyles as styles } from './withdrawalStyles';

const { otherPayoutMethods, otherPayoutMethodsLink } =
  translationKeys.Account.userProfilePage.userProfilePageKeys;
const { stripePartnerWire, stripePartnerClickHere } = translationKeys.Account.balance.modal;
/**
 * Keeps the words on either side of it on one line; the escape tells it from a plain space.
 */
const NO_BREAK_SPACE = '\u00a0';

function PayoutRequestLink({ textKey }: { textKey: string }) {
  return (
    <TextLink
      href={OrvPageLinks.payoutRequest}
      target="_blank"
      style={CommonTextStyles.underlineText}
    >
      {appI18n.string(textKey)}
    </TextLink>
  );
}

/** How payouts work, and where to ask for another kind. */
export function OtherPayoutMethods({ introduction }: { introduction?: string }) {
  const showsPayouts = useDecision(FeatureFlagsEnum.switchBalanceToPayouts).decision.enabled;
  // This form needs an introduction, as it is joined on unchecked. WithdrawACHModal passes none,
  // but renders this only with the flag on.
  if (!showsPayouts) {
    return (
      <OrvText style={styles.text}>
        {introduction + NO_BREAK_SPACE + appI18n.string(stripePartnerWire)}
        <PayoutRequestLink textKey={stripePartnerClickHere} />.
      </OrvText>
    );
  }
  return (
    <>
      {introduction ? <OrvText style={styles.text}>{introduction}</OrvText> : null}
      <OrvText style={styles.text}>
        {appI18n.string(otherPayoutMethods) + NO_BREAK_SPACE}
        <PayoutRequestLink textKey={otherPayoutMethodsLink} />
      </OrvText>
    </>
  );
}
