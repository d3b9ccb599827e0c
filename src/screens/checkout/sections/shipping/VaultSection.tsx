/*
 * Shows the vault as a choice that can be opened, with its terms inside. VaultSection decides
 * whether it can be selected, and hands all its props to VaultTerms, which shows either why the
 * vault is ruled out or the text, the link and the checkbox. Neither keeps state of its own: a
 * press asks the parent for a change, and the new value comes back through areTermsAccepted.
 */
import { StyleSheet, View } from 'react-native';
import { OrvPageLinks } from '../../../../config/pageLinks';
import { appI18n } from '../../../../i18n/i18n';
import { translationKeys } from '../../../../i18n/laterTexts';
import { CheckBox } from '../../../../ui/forms/CheckBox';
import { OrvText } from '../../../../ui/orv/OrvText';
import { OrvTextWithMultipleLinks } from '../../../../ui/orv/sentences/OrvTextWithMultipleLinks';
import { TextLink } from '../../../../ui/orv/sentences/TextLink';
import { color, fontSize } from '../../../../ui/theme/tokens';
import { CheckoutSectionAccordian } from '../../../paying/CheckoutSectionAccordian';

interface VaultSectionProps {
  isActive: boolean;
  onSelectSection: () => void;
  areTermsAccepted: boolean;
  setTermsAccepted: (areAccepted: boolean) => void;
  isLoading: boolean;
  /** The payment runs: nothing can be changed. */
  isLocked: boolean;
  /** Something in the order can't go there. */
  isShipToVaultDisabled: boolean;
}

const keys = translationKeys.checkout.shipping;

/** Sends the order to the partner vault, once its terms are accepted. */
export function VaultSection(props: VaultSectionProps) {
  const { isActive, isLoading, isLocked, isShipToVaultDisabled } = props;
  // Loading and a ruled-out vault both block the click, but only the latter also hides the arrow
  // and greys the text, so a passing calculation doesn't make the section look unavailable.
  return (
    <CheckoutSectionAccordian
      title={appI18n.string(keys.vaultHeading)}
      icon="drop-off-pick-up"
      state={isActive}
      onClick={props.onSelectSection}
      isLocked={isLocked}
      disableClick={isLoading || isShipToVaultDisabled}
      shouldNotShowArrow={isShipToVaultDisabled}
      greyTextWhenDisabled={isShipToVaultDisabled}
    >
      <VaultTerms {...props} />
    </CheckoutSectionAccordian>
  );
}

function VaultTerms(props: VaultSectionProps) {
  const { areTermsAccepted, setTermsAccepted, isLocked } = props;
  // Comes before the terms, so that a vault that can't be used offers no checkbox to accept them.
  if (props.isShipToVaultDisabled) {
    return <OrvText>This order contains at least one item that cannot be vaulted.</OrvText>;
  }
  const { tarrowVaultInfo, tarrowVaultTerms } = OrvPageLinks;
  // The label is put together from three strings, with the middle one as the link. Nothing is
  // added between them, neither on the screen nor in the accessibility label, so any space between
  // them has to come from the translations. The two vaultSeeMore strings, by contrast, are joined
  // with a space.
  const [agree, terms, acknowledge] = [
    appI18n.string(keys.agreeToVault),
    appI18n.string(keys.vaultToC2),
    appI18n.string(keys.acknowledgement),
  ];
  return (
    <View style={styles.body}>
      <OrvText style={styles.text}>{appI18n.string(keys.vaultLine1)}</OrvText>
      <OrvTextWithMultipleLinks
        sentence={`${appI18n.string(keys.vaultSeeMore1)} ${appI18n.string(keys.vaultSeeMore2)}`}
        splitSentence={[
          { text: tarrowVaultInfo, linkData: { link: tarrowVaultInfo, useAnchor: true } },
        ]}
        textStyles={styles.note}
      />
      <CheckBox
        pallet="GRADIENT"
        enabled={areTermsAccepted}
        disablePress
        onPress={() => {
          // Asks for the opposite of what is shown: accepted terms are withdrawn by a second
          // press, and the alert below returns. While the payment runs, a press changes nothing.
          if (!isLocked) setTermsAccepted(!areTermsAccepted);
        }}
        style={styles.terms}
        accessibilityLabel={agree + terms + acknowledge}
        label={
          <OrvText style={styles.text}>
            {agree}
            <TextLink href={tarrowVaultTerms} target="_blank" style={styles.link}>
              {terms}
            </TextLink>
            {acknowledge}
          </OrvText>
        }
      />
      {areTermsAccepted ? null : (
        <OrvText role="alert" style={styles.complaint}>
          {appI18n.string(keys.tocError)}
        </OrvText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: 12 },
  text: { fontSize: fontSize.normal, color: color.lightForeground1 },
  note: { fontSize: fontSize.normal, color: color.lightForeground3 },
  terms: { marginBottom: 0 },
  link: { textDecorationLine: 'underline' },
  complaint: { fontSize: fontSize.normal, color: color.lightError2 },
});
