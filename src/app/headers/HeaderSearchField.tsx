/*
 * Shows the header's search pill, keeps what is typed in the store and starts the searches for it.
 * While focused it shows the stored text, otherwise the words of the page in front if it was given
 * them. On focus the two are brought into line, and a search is sent only when its answer is
 * missing or failed. Submitting and clearing are left to the parent.
 */
import type { RefObject } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { SearchField } from '../../screens/search/bar/SearchField';
import { useTypeAhead } from '../../screens/search/useTypeAhead';
import { searchOperations } from '../../store/connectors/withSearch';
import { useAppSelector, useAppStore, useOperations } from '../../store/hooks';
import { OrvIcomoonIcon } from '../../ui/icons/OrvIcomoonIcon';
import { OrvTouchableOpacity } from '../../ui/orv/OrvTouchableOpacity';
import { color } from '../../ui/theme/tokens';
import { searchPill } from './searchPill';

interface HeaderSearchFieldProps {
  /**
   * Belongs to the parent, which focuses and blurs the field through it. The magnifier here uses
   * it too.
   */
  ref: RefObject<TextInput | null>;
  /** Those of the results in front. They show except while somebody types. */
  words?: string;
  showOnly?: string;
  onSubmit: () => void;
  onClear: () => void;
}

/** Searches while the user types. The results show over the screen below. */
export function HeaderSearchField(props: HeaderSearchFieldProps) {
  const { ref, words, showOnly, onSubmit, onClear } = props;
  const store = useAppStore();
  const operations = useOperations(searchOperations);
  const { saveSearch, resetSearch, setIsSearchInputFocused } = operations;
  const typed = useAppSelector(({ shop }) => shop.userSearch);
  const isFocused = useAppSelector(({ search }) => Boolean(search.isSearchInputFocused));
  // Only `undefined` falls back to the typed text. With "coin" typed and the field at rest,
  // `words` of '' shows an empty field, while `undefined` shows "coin".
  const query = isFocused ? typed : (words ?? typed);
  const { search } = useTypeAhead(operations, showOnly);

  // Also used by `focus` to take over the words of the page. An emptied field resets the stored
  // search instead of saving '', and the empty text is still passed to `search`.
  const type = (text: string) => {
    if (text) saveSearch(text);
    else resetSearch();
    search(text);
  };
  const focus = () => {
    setIsSearchInputFocused(true);
    // `query` is the value from the render before the focus. If the page showed "coin" while
    // "stamp" was stored, "coin" is stored and searched now, or the text would jump to "stamp"
    // once focused.
    if (query !== typed) return type(query);
    // Read at the moment of focus rather than selected, so new results don't redraw the field.
    const { searchData, marketplaceSearchData } = store.getState().search;
    const isUnanswered = !searchData && !marketplaceSearchData;
    // The network may be back.
    const hasFailed = searchData?.showError || marketplaceSearchData?.showError;
    // Either answer is enough to count as answered, but a failure in either one repeats the
    // search. An empty text is never searched from here.
    if (query && (isUnanswered || hasFailed)) search(query);
  };

  return (
    <View style={[searchPill.frame, isFocused && searchPill.focused]}>
      <OrvTouchableOpacity
        onPress={() => ref.current?.focus()}
        focusable={false}
        aria-hidden
        style={searchPill.icon}
      >
        <OrvIcomoonIcon name="search" size={18} color={color.lightForeground3} />
      </OrvTouchableOpacity>
      <SearchField
        ref={ref}
        value={query}
        onChangeText={type}
        onFocus={focus}
        onSubmitEditing={onSubmit}
        keyboardType="ascii-capable"
        enablesReturnKeyAutomatically
      />
      {isFocused && query ? (
        <OrvTouchableOpacity
          onPress={onClear}
          accessibilityLabel="Clear Search"
          style={styles.clear}
        >
          <OrvIcomoonIcon name="close-circle" size={18} color={color.lightForeground3} />
        </OrvTouchableOpacity>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  clear: { width: 44, height: '100%', alignItems: 'center', justifyContent: 'center' },
});
