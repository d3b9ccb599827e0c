/*
 * Draws a divider and a notice on tariffs that ends in a link to the FAQ page, unless a feature
 * flag hides it. It takes no props, so it reads the same whatever the order holds.
 */
import { OrvPageLinks } from '../../../../config/pageLinks';
import { FeatureFlag } from '../../../../flags/featureFlag';
import { useFeatureFlag } from '../../../../flags/useFeatureFlag';
import { appI18n } from '../../../../i18n/i18n';
import { translationKeys } from '../../../../i18n/laterTexts';
import { OrvDivider } from '../../../../ui/orv/OrvDivider';
import { OrvText } from '../../../../ui/orv/OrvText';
import { TextLink } from '../../../../ui/orv/sentences/TextLink';
import { TariffDisclaimerStyles } from '../../../lot/notes/TariffDisclaimer';

const keys = translationKeys.checkout.billingSummary;
const { boldText, linkItem, titleText } = TariffDisclaimerStyles;

/** Tells buyers abroad that duties may come on top of the bill. */
export function TariffDisclaimerOnBill() {
  // The flag works in the negative: switching it on removes the notice, divider included.
  const isHidden = useFeatureFlag(FeatureFlag.notToShowTariffDisclaimer);
  if (isHidden) return null;
  // The numbered texts form one running paragraph, so their order matters. JSX drops the line
  // breaks between them, so any space between two pieces has to come from the translations
  // themselves.
  return (
    <>
      <OrvDivider />
      <OrvText style={titleText}>
        <OrvText style={boldText}>{appI18n.string(keys.tariffDiscliamer1)}</OrvText>
        {appI18n.string(keys.tariffDiscliamer2)}
        <OrvText style={boldText}>{appI18n.string(keys.tariffDiscliamer3)}</OrvText>
        {appI18n.string(keys.tariffDiscliamer4)}
        <OrvText style={boldText}>{appI18n.string(keys.tariffDiscliamer5)}</OrvText>
        {appI18n.string(keys.tariffDiscliamer6)}
        <OrvText style={boldText}>{appI18n.string(keys.tariffDiscliamer7)}</OrvText>
        <TextLink href={OrvPageLinks.faq} style={linkItem}>
          {appI18n.string(keys.tariffDiscliamer8)}
        </TextLink>
      </OrvText>
    </>
  );
}
