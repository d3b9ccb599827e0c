/*
 * Draws the tariff note as one paragraph, put together from six texts with two bold parts and a
 * link to the FAQ page at its end. A feature flag can take the note away, divider included.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { OrvPageLinks } from '../../../config/pageLinks';
import { FeatureFlag } from '../../../flags/featureFlag';
import { useFeatureFlag } from '../../../flags/useFeatureFlag';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import { OrvDivider } from '../../../ui/orv/OrvDivider';
import { OrvText } from '../../../ui/orv/OrvText';
import { TextLink } from '../../../ui/orv/sentences/TextLink';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color, fontFamily, fontSize, fontWeight } from '../../../ui/theme/tokens';

/**
 * The numbered texts are pieces of a running sentence: their order is fixed, and spaces between
 * them have to come from the texts themselves.
 */
const keys = translationKeys.singleLot.bidlotInfo.bidlotInfoKeys;

/** Who pays the duties on what is sent abroad. */
export const TariffDisclaimer = memo(function TariffDisclaimer() {
  // The flag works in the negative: on hides the note, off shows it.
  const isHidden = useFeatureFlag(FeatureFlag.notToShowTariffDisclaimer);
  if (isHidden) return null;
  // Read during rendering because the styles are declared further down. At the top level of the
  // module, this line would run before that `const` has its value and throw. Nesting the texts in
  // one `OrvText` lets them wrap as one paragraph.
  const { titleText, boldText, linkItem } = TariffDisclaimerStyles;
  return (
    <View>
      <OrvDivider />
      <OrvText style={titleText}>
        {appI18n.string(keys.tariffDisclaimer1)}
        <OrvText style={boldText}>{appI18n.string(keys.tariffDisclaimer2)}</OrvText>
        {appI18n.string(keys.tariffDisclaimer3)}
        <OrvText style={boldText}>{appI18n.string(keys.tariffDisclaimer4)}</OrvText>
        {appI18n.string(keys.tariffDisclaimer5)}
        <TextLink href={OrvPageLinks.faq} style={[linkItem, CommonTextStyles.underlineText]}>
          {appI18n.string(keys.tariffDisclaimer6)}
        </TextLink>
      </OrvText>
    </View>
  );
});

/** The checkout has a note of its own in the same style. */
export const TariffDisclaimerStyles = StyleSheet.create({
  titleText: {
    fontSize: fontSize.xSmall,
    fontFamily: fontFamily.AktivGrotesk,
    color: color.lightForeground3,
  },
  boldText: {
    fontSize: fontSize.xSmall,
    fontFamily: fontFamily.AktivGrotesk,
    fontWeight: fontWeight.bold,
  },
  linkItem: {
    fontSize: fontSize.xSmall,
    textDecorationLine: 'underline',
    color: color.primary500,
  },
});
