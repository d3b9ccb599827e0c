/*
 * Shows either a round search button or, once widened, a row with the text field, a submit button
 * and a close button, with the results below while there is text. Only the widening is kept here;
 * the text, the results and whether they are open belong to the host, which hears of changes
 * through the callbacks. A press away from the Search tab changes nothing here but navigates to
 * that tab and asks it to open its bar.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { AppTabScreenNames } from '../../../config/pageLinks';
import { PageNames } from '../../../config/pageNames';
import { RootScreens } from '../../../config/routes';
import { OrvDataTextId } from '../../../config/testIds';
import { OrvIcomoonIcon } from '../../../ui/icons/OrvIcomoonIcon';
import { OrvTouchableOpacity } from '../../../ui/orv/OrvTouchableOpacity';
import { color } from '../../../ui/theme/tokens';
import type { PageOpener } from '../../../utils/search/submitSearch';
import { formatTestId } from '../../../utils/testIds';
import { SearchPanel } from '../SearchPanel';
import type { SearchTabPanelProps } from '../SearchTabPanel';
import { CloseIconSVG } from './CloseIconSVG';
import { SearchButton } from './SearchButton';
import { SearchField } from './SearchField';

interface MobileSearchBarProps {
  text?: string;
  /**
   * The search handed to the Buy page when the keyboard submits; the field itself shows text.
   */
  userSearch: string;
  /**
   * Not enough by itself: the results also need a text that isn't empty.
   */
  isOpen: boolean;
  isSearchTab?: boolean;
  /**
   * Spread into SearchPanel before isMobile, so the value set here wins over one in this object.
   */
  panel: SearchTabPanelProps;
  onType: (text: string) => void;
  onSubmit: () => void;
  onLeave: () => void;
  /**
   * Hears true on widening and false on the close button, but isn't called on mounting.
   */
  onWiden: (isWidened: boolean) => void;
}

/**
 * Adds navigate, for reaching the Search tab, to the push with which the field opens the Buy page.
 */
type Navigation = PageOpener & { navigate: (name: string, params: object) => void };

/** A search button. On the Search tab it widens into a field, elsewhere it leads to that tab. */
export function MobileSearchBar(props: MobileSearchBarProps) {
  const { text, userSearch, isSearchTab, onLeave, onWiden } = props;
  const [isWidened, setIsWidened] = useState(false);
  const width = useRef(new Animated.Value(0)).current;
  const navigation = useNavigation<Navigation>();

  // Each widening starts again from 0. The cleanup stops a spring still running when the bar
  // closes or unmounts.
  useEffect(() => {
    if (!isWidened) return;
    width.setValue(0);
    // The native driver can't animate width, a layout property, so this has to run in JavaScript.
    const growth = Animated.spring(width, { toValue: 100, useNativeDriver: false });
    growth.start();
    return () => growth.stop();
  }, [isWidened, width]);

  const widen = (isWide: boolean) => {
    setIsWidened(isWide);
    onWiden(isWide);
  };

  // All hooks stand above this return, so that both states call them in the same order.
  if (!isWidened) {
    return (
      <OrvTouchableOpacity
        onPress={() => {
          if (isSearchTab) widen(true);
          else
            navigation.navigate(AppTabScreenNames.Search, {
              screen: PageNames.search,
              params: { openSearchBar: true },
              // Back to the page where it is open already.
              pop: true,
            });
        }}
        accessibilityLabel="Search"
        testID={formatTestId(OrvDataTextId.searchBar.searchIcon)}
        style={styles.button}
      >
        <OrvIcomoonIcon name="search" size={22} color={color.lightForeground1} />
      </OrvTouchableOpacity>
    );
  }

  // Turns the number into a share of the parent's width: 50 gives "50%". The range isn't clamped,
  // so a spring that overshoots 100 carries the width briefly past "100%".
  const share = width.interpolate({ inputRange: [0, 100], outputRange: ['0%', '100%'] });
  return (
    <Animated.View style={{ width: share }}>
      <View style={styles.field}>
        <SearchField
          autoFocus
          value={text ?? ''}
          onChangeText={props.onType}
          onKeyPress={({ nativeEvent }) => {
            if (nativeEvent.key === 'Escape') onLeave();
          }}
          onSubmitEditing={() => {
            // A text of spaces only trims to nothing and opens the page without parameters.
            // Otherwise the search goes on as typed, outer spaces included.
            navigation.push(
              RootScreens.buy,
              userSearch.trim() ? { search: userSearch } : undefined,
            );
            onLeave();
          }}
        />
        <SearchButton onPress={props.onSubmit} />
        <OrvTouchableOpacity
          onPress={() => widen(false)}
          accessibilityLabel="Close Search"
          testID={formatTestId(OrvDataTextId.searchBar.closeIcon)}
          style={styles.button}
        >
          <CloseIconSVG SVGFill={color.lightForeground3} SVGWidth={20} SVGHeight={20} />
        </OrvTouchableOpacity>
      </View>
      {props.isOpen && text ? (
        <View style={styles.results}>
          <SearchPanel {...props.panel} isMobile />
        </View>
      ) : null}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  results: { height: 480 },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    paddingLeft: 16,
    borderRadius: 24,
    backgroundColor: color.lightBackground3,
  },
});
