/*
 * Shows a pill-shaped search field that turns into a card with the results under it when the host
 * sets isOpen. The field stays mounted through the change, as only the styles around it switch, so
 * typing isn't interrupted. Text and open state belong to the host; only the highlight of the
 * frame is kept here. Typing, submitting, clearing and leaving all go up as callbacks and come
 * back as props.
 */
import { useRef, useState } from 'react';
import { StyleSheet, type TextInput, useWindowDimensions, View } from 'react-native';
import { focusNeighbour, staysWithin, watchFocus } from '../../../platform/focus';
import { OutsidePress } from '../../../ui/orv/info/OutsidePress';
import { OrvTouchableOpacity } from '../../../ui/orv/OrvTouchableOpacity';
import { color, fixedZIndexes } from '../../../ui/theme/tokens';
import { SearchPanel } from '../SearchPanel';
import type { SearchTabPanelProps } from '../SearchTabPanel';
import { CloseIconSVG } from './CloseIconSVG';
import { SearchButton } from './SearchButton';
import { SearchField } from './SearchField';

interface WideSearchBarProps {
  text?: string;
  /** The results show, on a card over the page. */
  isOpen: boolean;
  /**
   * Handed on to SearchPanel, with isMobile overridden to false.
   */
  panel: SearchTabPanelProps;
  onType: (text: string) => void;
  onSubmit: () => void;
  onClear: () => void;
  onFocus: () => void;
  /**
   * Reached by Escape, a press outside the open card, a submit from the keyboard and a blur out of
   * the card without text; watchFocus gets it too. One exit can take more than one of these paths.
   */
  onLeave: () => void;
}

export function WideSearchBar(props: WideSearchBarProps) {
  const { text, isOpen, panel, onLeave } = props;
  // Marks the bounds for the arrow keys and for telling whether a blur stays inside.
  const card = useRef<View>(null);
  const field = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  const screenHeight = useWindowDimensions().height;

  // The card keeps its height from answer to answer.
  const height = Math.min(CARD_HEIGHT, screenHeight - CARD_MARGIN);

  // Down passes a step of 1 and Up a step of -1, with the card as the scope.
  const handleKey = (key: string) => {
    if (key === 'Escape') onLeave();
    if (key === 'ArrowDown') focusNeighbour(card.current, 1);
    if (key === 'ArrowUp') focusNeighbour(card.current, -1);
  };

  return (
    <View style={[styles.place, isOpen && styles.above]}>
      {isOpen && <OutsidePress onPress={onLeave} />}
      <View
        ref={card}
        style={[isOpen ? [styles.card, { height }] : styles.pill, isFocused && styles.focused]}
        {...watchFocus({ onKey: handleKey, onLeave })}
      >
        <View
          style={[styles.field, isOpen && styles.ruled]}
          onBlur={(event) => {
            // The highlight belongs to the text field: a blur heard in this row drops it, and only
            // the field's own focus sets it again.
            setIsFocused(false);
            // Without results there is nothing else to leave.
            if (!text && !staysWithin(card.current, event)) onLeave();
          }}
        >
          <SearchField
            ref={field}
            value={text ?? ''}
            onChangeText={props.onType}
            onFocus={() => {
              setIsFocused(true);
              props.onFocus();
            }}
            onSubmitEditing={() => {
              // The keyboard submits and then leaves, whereas the button beside the field only
              // submits.
              props.onSubmit();
              onLeave();
            }}
          />
          {text ? (
            <OrvTouchableOpacity
              onPress={() => {
                props.onClear();
                // The clear button goes once the text is empty, so the focus returns to the field
                // for typing to continue.
                field.current?.focus();
              }}
              accessibilityLabel="Clear Search"
              style={styles.clear}
            >
              <CloseIconSVG SVGFill={color.lightForeground3} SVGWidth={20} SVGHeight={20} />
            </OrvTouchableOpacity>
          ) : null}
          <SearchButton onPress={props.onSubmit} />
        </View>
        {isOpen && <SearchPanel {...panel} isMobile={false} />}
      </View>
    </View>
  );
}

/**
 * Outer height of the closed bar. The field takes 2 less, 46, which leaves room for the border of
 * 1 above and below.
 */
const HEIGHT = 48;
/**
 * An upper limit: a window 500 high gives a card of 500 - 24 = 476, while one 900 high gives the
 * full 600.
 */
const CARD_HEIGHT = 600;
const CARD_MARGIN = 24;

/**
 * The card is positioned absolutely and so leaves the flow; place keeps its fixed height
 * meanwhile, and the page below doesn't move when the results open.
 */
const styles = StyleSheet.create({
  place: { width: '100%', maxWidth: 640, height: HEIGHT },
  above: { zIndex: fixedZIndexes.popout },
  pill: {
    height: HEIGHT,
    borderRadius: HEIGHT / 2,
    borderWidth: 1,
    borderColor: color.lightStroke1,
    backgroundColor: color.lightBackground2,
    overflow: 'hidden',
  },
  card: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: 495,
    borderRadius: HEIGHT / 2,
    borderWidth: 1,
    borderColor: color.lightStroke1,
    backgroundColor: color.lightBackground1,
    overflow: 'hidden',
    boxShadow: '0 8px 28px rgba(0, 0, 0, 0.16)',
  },
  focused: { borderColor: color.primary500 },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    height: HEIGHT - 2,
    paddingLeft: 20,
    paddingRight: 4,
  },
  ruled: { borderBottomWidth: 1, borderBottomColor: color.lightStroke2 },
  clear: { width: 36, height: 44, alignItems: 'center', justifyContent: 'center' },
});
