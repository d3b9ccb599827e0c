/*
 * Draws a heading and the links below it that suit the current session. A row with a link becomes
 * an anchor, and one without becomes a button that runs its callback. Both components and the
 * footer's own last column take their styles from `pickFooterStyles`, so a change there shows in
 * all of them.
 */
import { Fragment } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useIsSessionActive } from '../../../auth/session/useIsSessionActive';
import { OrvAnchorButton } from '../../../ui/orv/OrvAnchorButton';
import { OrvText } from '../../../ui/orv/OrvText';
import { OrvTouchableOpacity } from '../../../ui/orv/OrvTouchableOpacity';
import { CombineResponsiveStyles } from '../../../ui/theme/responsive';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color } from '../../../ui/theme/tokens';
import { GoToURL } from '../../../ui/urlOpener';
import { checkForDesktopWidth } from '../../../utils/width';
import type { FooterLink } from './footerPages';

/** Some links of the footer under their heading. */
export function FooterColumn({ title, links }: { title: string; links: FooterLink[] }) {
  const { width } = useWindowDimensions();
  const styles = pickFooterStyles(width);
  const { isLoggedIn } = useIsSessionActive();
  // A row without `auth` takes the session's own value as its default and so always passes. For a
  // signed-in user `auth: false` is dropped ('Sign In or Create Account') and `auth: true` stays
  // ('My Account').
  const shown = links.filter(({ auth = isLoggedIn }) => auth === isLoggedIn);
  // `index` counts the rows that are left after the filter, so a bar on narrow windows stands
  // between two visible rows and never before the first. Names serve as keys and must differ
  // within a column.
  return (
    <View style={styles.column}>
      <OrvText role="heading" style={[CommonTextStyles.body2StrongText, styles.text]}>
        {title}
      </OrvText>
      <View style={styles.links}>
        {shown.map((row, index) => (
          <Fragment key={row.name}>
            {index > 0 && !checkForDesktopWidth(width) && <OrvText style={styles.text}>|</OrvText>}
            <FooterRow {...row} />
          </Fragment>
        ))}
      </View>
    </View>
  );
}

function FooterRow({ name, link, blank, callback, Icon }: FooterLink) {
  const styles = pickFooterStyles(useWindowDimensions().width);
  const text = <OrvText style={[CommonTextStyles.body4Text, styles.text]}>{name}</OrvText>;
  // A link wins over a callback if a row has both. `Icon` is drawn only in the branch below, so it
  // has no effect on a row with a link.
  if (link) {
    return (
      <OrvAnchorButton
        href={link}
        callBack={GoToURL(link, blank ? '_blank' : undefined)}
        accessibilityLabel={name}
        style={styles.link}
      >
        {text}
      </OrvAnchorButton>
    );
  }
  return (
    <OrvTouchableOpacity onPress={callback} style={styles.link}>
      {text}
      {Icon && <Icon />}
    </OrvTouchableOpacity>
  );
}

/**
 * Runs once when the module loads. The components above may use it because they read it only when
 * they render.
 */
export const pickFooterStyles = CombineResponsiveStyles({
  defaultStyle: StyleSheet.create({
    column: { gap: 12 },
    links: { gap: 4 },
    link: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 6 },
    text: { color: color.lightBackground1 },
  }),
  mobileStyle: StyleSheet.create({
    column: { alignItems: 'center' },
    links: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'center',
      columnGap: 10,
    },
    link: { minHeight: 44 },
  }),
});
