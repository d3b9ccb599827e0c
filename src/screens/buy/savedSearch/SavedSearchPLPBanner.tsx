/*
 * Draws a panel with two texts and a button that opens the save dialog. useSaveSearchDialog
 * supplies both the way to open the dialog and the element to render, so that element has to stay
 * in the tree for a press to show anything. A saved record decides the button's title, icon and
 * disabled state, while the window width decides its colours and the layout.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import type { SavedSearch } from '../../../types/savedSearch';
import { CheckSVG } from '../../../ui/icons/CheckSVG';
import { OrvText } from '../../../ui/orv/OrvText';
import { QuorButton } from '../../../ui/quor/QuorButton';
import { CombineResponsiveStyles } from '../../../ui/theme/responsive';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color } from '../../../ui/theme/tokens';
import { BookmarkSVG } from './BookmarkSVG';
import { useSaveSearchDialog } from './useSaveSearchDialog';

interface SavedSearchPLPBannerProps {
  previouslySavedData?: SavedSearch;
  /**
   * SaveSearchModal calls this with the record after a save, and with undefined after a deletion,
   * which enables the button again.
   */
  setPreviouslySavedData: (saved?: SavedSearch) => void;
  /** The typed text of the search. */
  searchQuery?: string;
  /** Loads the user again, so that the editor knows the current phone number. */
  refreshUserData: () => void;
}

/** Narrower windows have a black button. */
const NARROW = 758;

const { search } = translationKeys;

/** Ends a listing that has no more lots: its search can be saved. */
export function SavedSearchPLPBanner(props: SavedSearchPLPBannerProps) {
  const { previouslySavedData, setPreviouslySavedData, searchQuery, refreshUserData } = props;
  const { width } = useWindowDimensions();
  const sheet = pickStyles(width);
  // The bound itself counts as wide: 757 is narrow, 758 is not. This test sets the button's look,
  // whereas pickStyles decides the layout on its own.
  const isNarrow = width < NARROW;
  const { open, dialog, isLoggedIn } = useSaveSearchDialog({
    previouslySavedData,
    setPreviouslySavedData,
    searchTerm: searchQuery,
  });

  // A guest has no user data to load again, but open still runs, since the dialog is what asks
  // guests to sign in.
  const press = () => {
    if (isLoggedIn) refreshUserData();
    open();
  };
  const size = isNarrow ? 14 : 16;
  const look = { SVGWidth: size, SVGHeight: size };
  // The bookmark has to stand out from the button: white on black when narrow, black on white
  // otherwise.
  const fill = isNarrow ? color.white : color.black;
  // The accessibility label stays the same when the title changes to the saved text, so the button
  // is found by one name in both states.
  return (
    <View style={styles.section}>
      <View style={[styles.panel, sheet.panel]}>
        <View style={sheet.texts}>
          <OrvText role="heading" style={[CommonTextStyles.subtitle2Text, sheet.text]}>
            {appI18n.string(search.bannerHeader)}
          </OrvText>
          <OrvText style={[CommonTextStyles.body2Text, sheet.text]}>
            {appI18n.string(search.bannerText)}
          </OrvText>
        </View>
        <View style={sheet.button}>
          <QuorButton
            title={appI18n.string(previouslySavedData ? search.searchSaved : search.saveSearch)}
            accessibilityLabel={appI18n.string(search.saveSearch)}
            color={isNarrow ? 'black' : 'white'}
            shape="pill"
            size="smallMedium"
            fontSize="small"
            withBorder
            disabled={previouslySavedData !== undefined}
            iconLeading={
              previouslySavedData ? (
                <CheckSVG {...look} SVGFill={color.lightForeground3} />
              ) : (
                <BookmarkSVG {...look} SVGFill={fill} />
              )
            }
            onPress={press}
          />
        </View>
      </View>
      {dialog}
    </View>
  );
}

/**
 * The default sheet names all four keys that the render reads, three of them empty, and the other
 * two sheets fill in what differs.
 */
const pickStyles = CombineResponsiveStyles({
  defaultStyle: StyleSheet.create({
    panel: { flexDirection: 'row', justifyContent: 'space-between' },
    texts: {},
    text: {},
    button: {},
  }),
  mobileStyle: StyleSheet.create({
    panel: { flexDirection: 'column', justifyContent: 'center' },
    text: { textAlign: 'center' },
    button: { width: 150, marginTop: 25 },
  }),
  desktopStyle: StyleSheet.create({ texts: { flex: 1, marginRight: 16 } }),
});

const styles = StyleSheet.create({
  section: { padding: 16, borderTopWidth: 1, borderTopColor: color.lightStroke2 },
  panel: {
    alignItems: 'center',
    padding: 24,
    borderRadius: 8,
    backgroundColor: color.lightBackground2,
  },
});
