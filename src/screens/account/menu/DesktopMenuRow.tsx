/*
 * Draws one entry of the side menu and decides what a press on it does. The look is built once as
 * a set of props, and then handed to one of three controls: a button that logs out, a button that
 * opens an address in a new tab, or a link within the app. The layout flag swaps the details: the
 * refreshed menu shows an icon, the former one a subtitle.
 */
import { StackActions } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { AccountMenuItem } from '../../../config/account/menu';
import { RootScreens } from '../../../config/routes';
import { LinkButton } from '../../../ui/orv/LinkButton';
import { OrvText } from '../../../ui/orv/OrvText';
import { OrvTouchableOpacity } from '../../../ui/orv/OrvTouchableOpacity';
import { color, fontSize, fontWeight } from '../../../ui/theme/tokens';
import { GoToURL } from '../../../ui/urlOpener';
import { DesktopMenuExtras } from './DesktopMenuExtras';
import { useMenuLogout } from './useMenuLogout';

interface DesktopMenuRowProps {
  row: AccountMenuItem;
  isActive: boolean;
  isRefreshed: boolean;
}

/** Opens a page of the account, a page of another site, or the way out. */
export function DesktopMenuRow({ row, isActive, isRefreshed }: DesktopMenuRowProps) {
  const { title, link, name, params, Icon } = row;
  // Taken for all rows, though one kind uses it, because a hook must not be called behind a
  // condition.
  const logOut = useMenuLogout();
  // Shared by the three controls below, children included, so that the rows look alike whatever
  // they do.
  const control = {
    accessibilityLabel: title,
    style: [styles.row, isActive && styles.activeRow],
    children: (
      <>
        <View style={styles.texts}>
          <OrvText style={[styles.title, isActive && styles.activeTitle]}>{title}</OrvText>
          {!isRefreshed && row.subtitle ? (
            <OrvText style={styles.subtitle}>{row.subtitle}</OrvText>
          ) : null}
        </View>
        {isRefreshed && Icon ? <Icon /> : null}
        <DesktopMenuExtras pageName={params?.pageName} isRefreshed={isRefreshed} />
      </>
    ),
  };
  // Has to come before the check of params: a logout entry without params would otherwise open its
  // link in a new tab.
  if (name === RootScreens.loginRedirect)
    return <OrvTouchableOpacity {...control} onPress={logOut} />;
  // An entry without params has no screen in the app to go to. GoToURL returns the press handler,
  // so calling it here opens nothing yet.
  if (!params) return <OrvTouchableOpacity {...control} onPress={GoToURL(link, '_blank')} />;
  // The target is given twice: as a destination for the link, and as a push action, which puts a
  // new screen on the stack even if the same route is already there.
  return (
    <LinkButton
      {...control}
      aria-current={isActive ? 'page' : undefined}
      to={{ screen: name, params }}
      action={StackActions.push(name, params)}
    />
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'space-between',
    gap: 8,
    minHeight: 40,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 8,
  },
  activeRow: { backgroundColor: color.lightBackground3 },
  texts: { flexShrink: 1 },
  title: {
    fontSize: fontSize.normal,
    fontWeight: fontWeight.light,
    color: color.lightForeground1,
  },
  activeTitle: { fontWeight: fontWeight.medium },
  subtitle: { fontSize: fontSize.small, color: color.lightForeground3 },
});
