/*
 * Draws one toast as a row: an optional icon, one or two lines of text, and a cross that calls
 * `hide`. It keeps no state and no timer, so the caller decides when a toast comes and goes. The
 * visible lines and the spoken label are made from the same props, the label by way of
 * `getSpokenText`, so both tell the same.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { generateTestID } from '../../theme/testIds';
import { color, fontFamily, fontSize, fontWeight } from '../../theme/tokens';
import { OrvText } from '../OrvText';
import { OrvTouchableOpacity } from '../OrvTouchableOpacity';
import { getSpokenText } from './showToast';

export interface ToastCardProps {
  text1: string;
  /**
   * An empty string counts as none: no second line is drawn, and the spoken text is `text1` alone.
   */
  text2?: string;
  hide: () => void;
}

interface ToastLookProps extends ToastCardProps {
  /**
   * Lands on the text part, beside the spoken label, and not on the whole card. The cross keeps a
   * label of its own.
   */
  testID: string;
  backgroundColor: string;
  leadingIcon?: ReactNode;
  /**
   * Comes after the card's own style for the second line, so it wins where both set the same
   * thing.
   */
  text2Style?: StyleProp<TextStyle>;
}

/** Bids that were placed together can name more lots than fit on a screen. */
const MOST_LINES = 10;

/** What toasts of every kind share: a rounded card with a text and a cross. */
export function ToastCard(props: ToastLookProps) {
  const { text1, text2, text2Style, hide, testID, backgroundColor, leadingIcon } = props;
  return (
    <View style={[styles.card, { backgroundColor }]}>
      {leadingIcon}
      <View
        style={styles.content}
        {...generateTestID(testID)}
        accessibilityLabel={getSpokenText(props)}
      >
        <OrvText style={styles.firstLine}>{text1}</OrvText>
        {text2 ? (
          <OrvText numberOfLines={MOST_LINES} style={[styles.secondLine, text2Style]}>
            {text2}
          </OrvText>
        ) : null}
      </View>
      <OrvTouchableOpacity
        onPress={hide}
        style={styles.close}
        accessibilityLabel={appI18n.string(translationKeys.accessibility.closeToaster)}
      >
        <Svg width={20} height={20} viewBox="0 0 20 20" fill="none">
          <Path
            d="M5 5l10 10M15 5L5 15"
            stroke={color.white}
            strokeWidth={1.75}
            strokeLinecap="round"
          />
        </Svg>
      </OrvTouchableOpacity>
    </View>
  );
}

/**
 * `close` pads the cross, 20 wide, by 14 on each side and takes the same room back with a negative
 * margin: the touch area is 48 wide, while the layout counts 20.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '90%',
    maxWidth: 560,
    marginHorizontal: 10,
    paddingHorizontal: 16,
    paddingVertical: 18,
    borderRadius: 16,
    elevation: 3,
    boxShadow: '0 4px 40px rgba(0, 0, 0, 0.2)',
  },
  content: { flex: 1, paddingHorizontal: 16 },
  close: { padding: 14, margin: -14 },
  firstLine: {
    color: color.white,
    fontFamily: fontFamily.AreaNormal,
    fontSize: fontSize.medium,
    fontWeight: fontWeight.bolder,
  },
  secondLine: { color: color.lightStroke1, fontSize: fontSize.small, marginTop: 2 },
});
