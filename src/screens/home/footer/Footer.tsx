import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { VELMOR_PRODUCTION_URL } from '../../../config/pageLinks';
import { FeatureFlagsEnum } from '../../../flags/featureFlag';
import useDecision from '../../../flags/useDecision';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { OrvIcomoonIcon } from '../../../ui/icons/OrvIcomoonIcon';
import { BrandLogo } from '../../../ui/orv/BrandLogo';
import { LinkButton } from '../../../ui/orv/LinkButton';
import { OrvAnchorButton } from '../../../ui/orv/OrvAnchorButton';
import { OrvText } from '../../../ui/orv/OrvText';
import { pushTo } from '../../../ui/orv/useInAppLink';
import { mainColumn } from '../../../ui/theme/commonStyles';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color } from '../../../ui/theme/tokens';
import { GoToURL } from '../../../ui/urlOpener';
import { checkForDesktopWidth } from '../../../utils/width';
import { FooterColumn, pickFooterStyles } from './FooterColumn';
import { type FooterLink, footerPages, socialPages } from './footerPages';

const texts = translationKeys.Footer;

/** The foot of a web page: links to the other pages, and who stands behind them. */
export const Footer = memo(function Footer() {
  // The footer takes no props, so `memo` keeps it from being drawn again with its parent. This
  // hook still draws it again when the window changes its size.
  const { width } = useWindowDimensions();
  const isOldSiteGone = useDecision(FeatureFlagsEnum.removeLegacySiteReferences).decision.enabled;
  // Looks for the old site's address anywhere in the link, so `/past-results` and `/old-login` on
  // that site both go once the flag is on. Rows without a link stay, as `link?.includes` gives
  // undefined for them. The Legal links don't pass through here.
  const withoutOldSite = (links: FooterLink[]) =>
    links.filter(({ link }) => !(isOldSiteGone && link?.includes(VELMOR_PRODUCTION_URL)));
  // The fourth column isn't a `FooterColumn`, so it borrows this style to line up with the others
  // at every width.
  const { column } = pickFooterStyles(width);
  // An icon's name in `socialPages` is its key, its glyph and its accessibility label at once, so
  // a name may stand in that list only once.
  return (
    <View role="contentinfo" style={styles.footer}>
      <View style={[styles.columns, checkForDesktopWidth(width) && styles.sideBySide]}>
        <FooterColumn
          title={appI18n.string(texts.feature)}
          links={withoutOldSite(footerPages.Features)}
        />
        <FooterColumn title={appI18n.string(texts.legal)} links={footerPages.Legal} />
        <FooterColumn
          title={appI18n.string(texts.company)}
          links={withoutOldSite(footerPages.Company)}
        />
        <View style={column}>
          <OrvText role="heading" style={[CommonTextStyles.body2StrongText, styles.text]}>
            {appI18n.string(texts.followUs)}
          </OrvText>
          <View style={styles.icons}>
            {socialPages.map(([icon, address]) => (
              <OrvAnchorButton
                key={icon}
                href={address}
                callBack={GoToURL(address, '_blank')}
                accessibilityLabel={icon}
                style={styles.icon}
              >
                <OrvIcomoonIcon name={icon} size={20} color={color.lightBackground1} />
              </OrvAnchorButton>
            ))}
          </View>
          <LinkButton
            {...pushTo('home', undefined)}
            accessibilityLabel={appI18n.string(translationKeys.accessibility.homePageLogo)}
            style={styles.logo}
          >
            <BrandLogo SVGFill={color.lightBackground1} />
          </LinkButton>
        </View>
      </View>
      <OrvText style={[CommonTextStyles.caption4Text, styles.notice]}>
        {`©${appI18n.string(texts.copyright)}`}
      </OrvText>
    </View>
  );
});

/**
 * A glyph of 20 in the middle of a 44 wide touch area has 12 free on either side. The margin of
 * -12 takes that back, so that the first glyph starts at the column's edge.
 */
const styles = StyleSheet.create({
  footer: { width: '100%', padding: 24, gap: 24, backgroundColor: color.tarrowBlack },
  columns: { ...mainColumn, gap: 24 },
  sideBySide: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  text: { color: color.lightBackground1 },
  icons: { flexDirection: 'row', marginLeft: -12 },
  icon: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  logo: { width: 120, height: 38 },
  notice: { textAlign: 'center', color: color.darkForeground2 },
});
