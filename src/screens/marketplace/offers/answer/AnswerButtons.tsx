/*
 * Draws one button for each action in `looks`, side by side on wide windows and stacked on others.
 * The choice isn't kept here: the parent passes `selected`, gets presses through `onSelect` and
 * changes the prop. Colours and icons come from the table, so the drawing code is the same for all
 * actions.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { appI18n, translationKeys } from '../../../../i18n/i18n';
import type { OfferAction } from '../../../../types/offer';
import { OrvIcomoonIcon } from '../../../../ui/icons/OrvIcomoonIcon';
import { OrvText } from '../../../../ui/orv/OrvText';
import { OrvTouchableOpacity } from '../../../../ui/orv/OrvTouchableOpacity';
import { color, fontSize, fontWeight } from '../../../../ui/theme/tokens';
import { checkForDesktopWidth } from '../../../../utils/width';
import { CounterSVG } from './CounterSVG';

interface AnswerButtonsProps {
  /**
   * Undefined until something is chosen, and then no button is marked.
   */
  selected?: OfferAction;
  onSelect: (action: OfferAction) => void;
  /**
   * These actions stay visible but grey, and can't be pressed.
   */
  disabled: OfferAction[];
}

interface Look {
  title: string;
  /**
   * Takes its colour as an argument, as a disabled button draws the same icon in grey.
   */
  drawIcon: (shade: string) => ReactNode;
  shade: string;
  /**
   * Seen only behind the selected button.
   */
  background: string;
}

const { accept, decline, counter } = translationKeys.buttons.buttonKeys;

/**
 * The order of the keys is the order of the buttons. The mapped type demands a look for every
 * action, so a new one can't be forgotten.
 */
const looks: { [action in OfferAction]: Look } = {
  ACCEPT: {
    title: appI18n.string(accept),
    drawIcon: (shade) => <OrvIcomoonIcon name="Checkmark-Circle-1" size={24} color={shade} />,
    shade: color.lightSuccess2,
    background: color.lightSuccess25,
  },
  DECLINE: {
    title: appI18n.string(decline),
    drawIcon: (shade) => <OrvIcomoonIcon name="Dismiss-Circle-1" size={24} color={shade} />,
    shade: color.lightError2,
    background: color.lightError3,
  },
  COUNTER: {
    title: appI18n.string(counter),
    // `CounterSVG` has a fixed size and takes only a colour, unlike the icons above.
    drawIcon: (shade) => <CounterSVG fill={shade} />,
    shade: color.primary500,
    background: color.primary25,
  },
};

/** What can be said to an offer. */
export function AnswerButtons({ selected, onSelect, disabled }: AnswerButtonsProps) {
  // Read through a hook, so the layout follows when the window is resized or turned.
  const isWide = checkForDesktopWidth(useWindowDimensions().width);
  return (
    <View style={[styles.buttons, isWide && styles.row]}>
      {(Object.keys(looks) as OfferAction[]).map((action) => {
        const { title, drawIcon, shade, background } = looks[action];
        // At most one action can match, though the buttons are announced as checkboxes.
        const isSelected = action === selected;
        const isDisabled = disabled.includes(action);
        // Pressing the selected button calls `onSelect` again with the same action; what that
        // means is up to the parent. Later styles win, so a button both selected and disabled
        // keeps the coloured border but has a grey title.
        return (
          <OrvTouchableOpacity
            key={action}
            accessibilityRole="checkbox"
            accessibilityLabel={title}
            accessibilityState={{ checked: isSelected, disabled: isDisabled }}
            disabled={isDisabled}
            onPress={() => onSelect(action)}
            style={[
              styles.button,
              isWide && styles.wide,
              isSelected && { borderColor: shade, backgroundColor: background },
            ]}
          >
            {drawIcon(isDisabled ? color.darkForeground2 : shade)}
            <OrvText
              style={[
                styles.title,
                isSelected && { color: shade },
                isDisabled && { color: color.darkForeground2 },
              ]}
            >
              {title}
            </OrvText>
          </OrvTouchableOpacity>
        );
      })}
    </View>
  );
}

/**
 * `wide` gives the buttons equal shares of the row, however long their titles are. It is left out
 * when they are stacked, where `flex` would act on the height.
 */
const styles = StyleSheet.create({
  buttons: { gap: 8 },
  row: { flexDirection: 'row' },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 52,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: color.lightStroke1,
  },
  wide: { flex: 1 },
  title: {
    fontSize: fontSize.xxNormal,
    fontWeight: fontWeight.bold,
    color: color.lightForeground1,
  },
});
