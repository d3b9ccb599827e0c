/*
 * Shows the menu in a modal, either the whole list or the drop-down of one entry. The title of the
 * opened entry is the state that picks the level: `getMenuLevel` turns it into rows, a row with a
 * drop-down sets it, and going back clears it. Followed links and closing are handed to the
 * caller, which owns whether the menu is there at all.
 */
import { useEffect, useRef, useState } from 'react';
import { Modal, ScrollView, StyleSheet, View } from 'react-native';
import type { NavPageItem } from '../../../config/navMenus';
import { OrvDataTextId } from '../../../config/testIds';
import { focusOn } from '../../../platform/focus';
import type { UserAccountBadges } from '../../../types/user';
import { OrvText } from '../../../ui/orv/OrvText';
import { OrvTouchableOpacity } from '../../../ui/orv/OrvTouchableOpacity';
import { statusBarSpace } from '../../../ui/theme/statusBarSpace';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color, fixedHeights } from '../../../ui/theme/tokens';
import { ChevronSVG } from '../icons/ChevronSVG';
import { CloseIconSVG } from '../icons/CloseIconSVG';
import { isiOS } from '../isiOS';
import { MobileMenuEntry } from './MobileMenuEntry';
import { findTitleOfPage, getMenuLevel } from './menuLevels';

interface MobileMenuProps {
  /**
   * Compared by identity: a new array, even with equal entries, sends the user back to the whole
   * menu.
   */
  pages: NavPageItem[];
  userBadges?: UserAccountBadges;
  balance?: number;
  /** The page on which the menu is opened. */
  currentPage: string;
  onFollow: (link: string) => void;
  onClose: () => void;
}

const testIds = OrvDataTextId.navBarLinks;

/** The open menu. It covers the screen and lists one level at a time. */
export function MobileMenu(props: MobileMenuProps) {
  const { pages, userBadges, balance, currentPage, onFollow, onClose } = props;
  // `undefined` stands for the whole menu. The function runs on mounting alone, so a later change
  // of `currentPage` doesn't move an open menu.
  const [openTitle, setOpenTitle] = useState(() =>
    isiOS() ? undefined : findTitleOfPage(pages, currentPage),
  );
  const [listedPages, setListedPages] = useState(pages);
  // Setting state while rendering makes React start this component over before its children see
  // the stale title. `listedPages` must be updated along with it, or the condition would stay true
  // and the rendering would loop.
  if (pages !== listedPages) {
    setListedPages(pages);
    setOpenTitle(undefined);
  }

  // The row that was pressed is gone with its level.
  const topButton = useRef<View>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each level begins at its top
  useEffect(() => focusOn(topButton.current), [openTitle]);

  // A title that no page has gives the whole menu. 'Settings' and 'Log Out' come back in `apart`.
  const { entries, apart } = getMenuLevel(pages, openTitle);
  // Shared by the top button and `onRequestClose`, which Android's back button calls. From a
  // sub-menu the first press leads to the whole menu, and the second closes it.
  const goBack = openTitle ? () => setOpenTitle(undefined) : onClose;
  // Both groups end without a line. With five entries and two apart, the rows at indexes 4 and 6
  // count as last; with none apart, the two conditions meet in the same row.
  const rows = [...entries, ...apart];
  return (
    <Modal
      animationType="none"
      presentationStyle="overFullScreen"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={goBack}
      aria-label={openTitle ?? 'Menu'}
    >
      <View style={styles.panel}>
        <View style={styles.top}>
          <OrvTouchableOpacity
            // The way back isn't the cross that takes its place: two quick taps close nothing.
            key={openTitle}
            ref={topButton}
            onPress={goBack}
            accessibilityLabel={openTitle ? 'Back to Menu' : 'Close Menu'}
            testID={openTitle ? testIds.backIcon : testIds.closeIcon}
            style={styles.button}
          >
            {openTitle ? (
              <View style={styles.back}>
                <ChevronSVG SVGWidth={20} SVGHeight={20} />
              </View>
            ) : (
              <CloseIconSVG />
            )}
          </OrvTouchableOpacity>
          {openTitle && (
            <OrvText role="heading" style={styles.title}>
              {openTitle}
            </OrvText>
          )}
        </View>
        <ScrollView contentContainerStyle={styles.list}>
          {rows.map((page, index) => (
            <MobileMenuEntry
              key={`${page.testId}-${page.title}-${page.name}`}
              page={page}
              isLastItem={index === entries.length - 1 || index === rows.length - 1}
              userBadges={userBadges}
              balance={balance}
              onOpenSubMenu={setOpenTitle}
              onFollow={onFollow}
            />
          ))}
        </ScrollView>
      </View>
    </Modal>
  );
}

/**
 * The modal reaches beneath the status bar, so the panel has to leave that space free itself. The
 * turn by 90 degrees makes the downward chevron point left.
 */
const styles = StyleSheet.create({
  panel: { flex: 1, paddingTop: statusBarSpace, backgroundColor: color.lightBackground1 },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    height: fixedHeights.mobileNavBar,
    borderBottomWidth: 1,
    borderBottomColor: color.lightStroke2,
  },
  button: { width: 56, height: '100%', alignItems: 'center', justifyContent: 'center' },
  back: { transform: [{ rotate: '90deg' }] },
  title: { ...CommonTextStyles.body1StrongText, color: color.lightForeground1 },
  list: { paddingHorizontal: 20, paddingBottom: 48 },
});
