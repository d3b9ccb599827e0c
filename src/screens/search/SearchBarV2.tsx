/*
 * Holds the typed text itself and reports it to the caller, who answers through `searchItems`; the
 * list shows once something was typed, while there is text and at least one item. Two timers run
 * beside the state: `pause` delays the report of the text, `hiding` delays the closing of the list
 * after a blur. Both sit in refs, so restarting them causes no render, and both are cancelled on
 * unmount.
 */
import { useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { OrvDataTextId } from '../../config/testIds';
import { OrvIcomoonIcon } from '../../ui/icons/OrvIcomoonIcon';
import { OrvTouchableOpacity } from '../../ui/orv/OrvTouchableOpacity';
import { color, fixedZIndexes } from '../../ui/theme/tokens';
import { SearchField } from './bar/SearchField';
import { type SearchSuggestion, SuggestionList } from './bar/SuggestionList';

interface SearchBarV2Props {
  /** Told of every change of the text; with `useDebounce` only when the typing pauses. */
  autoCompleteSearch: (text: string) => void;
  useDebounce?: boolean;
  searchItems?: readonly SearchSuggestion[];
  /** The submit. */
  onClick: (text: string) => void;
  /** Told when the user clears the field. */
  resetSearch: () => void;
  /** The field takes this text whenever it changes, unless it is empty. */
  defaultValue?: string;
  placeholder?: string;
  /** Without effect: there is one look. */
  pallet?: 'DEFAULT';
  containerStyles?: StyleProp<ViewStyle>;
  inputStyles?: StyleProp<TextStyle>;
  searchIconStyles?: StyleProp<ViewStyle>;
}

const QUIET_TIME = 500;
/** Long enough for a press on a suggestion, which takes the focus out of the field. */
const TIME_TO_HIDE = 300;

/** A search field that suggests what its caller finds while somebody types. */
export function SearchBarV2(props: SearchBarV2Props) {
  const { defaultValue = '', searchItems = [], placeholder } = props;
  const [text, setText] = useState(defaultValue);
  const [isListHidden, setIsListHidden] = useState(true);
  // The default seen last. Comparing with it lets a render with an unchanged default leave the
  // user's typing alone.
  const [followed, setFollowed] = useState(defaultValue);
  // Setting state while rendering makes React render again at once, before the old text can be
  // painted. Recording the new default first is what ends the loop. When "cards" becomes empty,
  // the text stays, but a later "cards" counts as a change and is taken again.
  if (defaultValue !== followed) {
    setFollowed(defaultValue);
    if (defaultValue) setText(defaultValue);
  }

  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  const hiding = useRef<ReturnType<typeof setTimeout>>(undefined);
  // The delayed report reads its callback from here, so it reaches the one of the latest render
  // and not the one from the time of the keystroke.
  const latest = useRef(props);
  // Has no dependency list on purpose: it must run after every render to keep the ref current.
  useEffect(() => {
    latest.current = props;
  });
  // The empty list makes this cleanup run on unmount only. Without it a waiting timer could still
  // call the caller after the field is gone.
  useEffect(
    () => () => {
      clearTimeout(pause.current);
      clearTimeout(hiding.current);
    },
    [],
  );

  const type = (typed: string) => {
    setText(typed);
    setIsListHidden(false);
    // Cancelled in either mode, so a report still waiting from before `useDebounce` was switched
    // off can't follow a newer text.
    clearTimeout(pause.current);
    if (!props.useDebounce) props.autoCompleteSearch(typed);
    else pause.current = setTimeout(() => latest.current.autoCompleteSearch(typed), QUIET_TIME);
  };
  // A repeated blur starts the wait afresh, so there is never more than one hiding timer.
  const hideSoon = () => {
    clearTimeout(hiding.current);
    hiding.current = setTimeout(() => setIsListHidden(true), TIME_TO_HIDE);
  };
  const clear = () => {
    // Clearing 200 ms after the last letter would otherwise let the old text be reported 300 ms
    // later, after the reset.
    clearTimeout(pause.current);
    setText('');
    props.resetSearch();
  };
  // Sends the text as it stands, even when empty, and leaves it in the field.
  const submit = () => props.onClick(text);

  return (
    <View style={[styles.bar, props.containerStyles]}>
      <OrvTouchableOpacity
        onPress={submit}
        accessibilityLabel="Search"
        testID={OrvDataTextId.searchBar.searchIcon}
        style={[styles.button, props.searchIconStyles]}
      >
        <OrvIcomoonIcon name="search" size={18} color={color.lightForeground3} />
      </OrvTouchableOpacity>
      <SearchField
        value={text}
        placeholder={placeholder}
        accessibilityLabel={placeholder}
        onChangeText={type}
        onSubmitEditing={submit}
        onBlur={hideSoon}
        style={props.inputStyles}
      />
      {text || defaultValue ? (
        <OrvTouchableOpacity
          onPress={clear}
          accessibilityLabel="Clear Search"
          testID={OrvDataTextId.searchBar.closeIcon}
          style={styles.button}
        >
          <OrvIcomoonIcon name="close" size={16} color={color.lightForeground3} />
        </OrvTouchableOpacity>
      ) : null}
      {!isListHidden && text && searchItems.length > 0 ? (
        <SuggestionList items={searchItems} />
      ) : null}
    </View>
  );
}

/**
 * Also sets the corner radius: half of it, 24, makes the ends of the bar fully round.
 */
const HEIGHT = 48;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    height: HEIGHT,
    borderWidth: 1,
    borderColor: color.lightStroke1,
    borderRadius: HEIGHT / 2,
    backgroundColor: color.lightBackground2,
    zIndex: fixedZIndexes.popout,
  },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
