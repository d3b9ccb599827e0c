/*
 * Shows the checkbox for the purchase terms, with links to both sets of terms below it. The
 * sentence and the link titles are built from the same two strings, so they can't drift apart.
 * Whether the box is ticked is up to the caller, which passes the state and the toggle.
 */
import { StyleSheet, View } from 'react-native';
import { OrvPageLinks } from '../../../config/pageLinks';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import { CheckBox } from '../../../ui/forms/CheckBox';
import { TextLink } from '../../../ui/orv/sentences/TextLink';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color, fontSize } from '../../../ui/theme/tokens';

const { checkout } = translationKeys.fixedPrice;
/**
 * Looked up once when the module loads, as are the other texts here, so rendering doesn't
 * translate them again.
 */
const vaultTerms = appI18n.string(checkout.termsAndConditionTextForTarrow);
const marketplaceTerms = appI18n.string(checkout.termsAndConditionTextForVelmor);
/**
 * Joined without separators: the spaces between the parts have to be in the translations
 * themselves.
 */
const agreement = [
  appI18n.string(checkout.termsAndConditionText),
  vaultTerms,
  appI18n.string(checkout.termsAndConditionAndText),
  marketplaceTerms,
  '.',
].join('');

/**
 * The address also serves as the React key, so no two entries may share one.
 */
const links = [
  { title: vaultTerms, address: OrvPageLinks.tarrowVaultTerms },
  { title: marketplaceTerms, address: OrvPageLinks.velmorVaultTerms },
];

/** The terms that a buyer agrees to. */
export function PurchaseTerms({ isChecked, toggle }: { isChecked: boolean; toggle: () => void }) {
  return (
    <>
      <CheckBox
        pallet="GRADIENT"
        enabled={isChecked}
        disablePress
        onPress={toggle}
        label={agreement}
      />
      <View style={styles.links}>
        {links.map(({ title, address }) => (
          <TextLink
            key={address}
            href={address}
            target="_blank"
            style={[CommonTextStyles.underlineText, styles.link]}
          >
            {title}
          </TextLink>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  links: { alignItems: 'flex-start', gap: 8 },
  link: { fontSize: fontSize.small, color: color.lightForeground1 },
});
