/*
 * Draws a button from preset colours, shapes and sizes, with room for an icon on either side of
 * the title. The style is a list in which a later entry wins: base, border, size, shape, colour. A
 * disabled or loading button gets a list of its own, without border and colour. `memo` saves a
 * redraw only while the props are identical, so a handler, icon or style object made anew in each
 * render of the parent undoes it.
 */
import { memo, type ReactNode } from 'react';
import {
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Loader } from '../orv/Loader';
import { OrvText } from '../orv/OrvText';
import { OrvTouchableOpacity } from '../orv/OrvTouchableOpacity';
import { v2FontSizes } from '../theme/tokens';
import { controlStyles, type QuorSize, shapes, sizesFor } from './controlStyles';

export interface QuorButtonProps {
  /**
   * Without a title the middle stays empty, even while loading, since the loader is drawn only
   * together with one.
   */
  title?: string;
  /**
   * Picks the background and the colour of the title by the same key.
   */
  color: keyof typeof backgrounds;
  shape: keyof typeof shapes;
  /**
   * 'full' fills the parent and 'custom' takes `customSizeStyles`. The others are looked up in a
   * table made for the current width of the window.
   */
  size: QuorSize | 'full' | 'custom';
  fontSize?: keyof typeof titleSizes;
  /** The size of a "custom" button. */
  customSizeStyles?: StyleProp<ViewStyle>;
  /**
   * Without effect while the button is disabled or loading.
   */
  withBorder?: boolean;
  disabled?: boolean;
  /**
   * Turns presses off as well, so the work that is under way can't be started a second time from
   * here.
   */
  isLoading?: boolean;
  iconLeading?: ReactNode;
  iconTrailing?: ReactNode;
  onPress?: (event: GestureResponderEvent) => void;
  accessibilityLabel?: string;
}

export const QuorButton = memo(function QuorButton(props: QuorButtonProps) {
  const { title, color, shape, size, fontSize = 'xSmall', isLoading } = props;
  const sizes = sizesFor(useWindowDimensions().width);
  const sizeStyle =
    size === 'custom' ? props.customSizeStyles : size === 'full' ? styles.full : sizes[size];
  const isInert = Boolean(props.disabled || isLoading);

  return (
    <OrvTouchableOpacity
      accessible
      accessibilityLabel={props.accessibilityLabel}
      aria-busy={isLoading}
      disabled={isInert}
      onPress={props.onPress}
      style={
        isInert
          ? [controlStyles.base, sizeStyle, shapes[shape], controlStyles.disabled]
          : [
              controlStyles.base,
              props.withBorder && styles.border,
              sizeStyle,
              shapes[shape],
              backgrounds[color],
            ]
      }
    >
      <View>{props.iconLeading}</View>
      <View style={controlStyles.titleHolder}>
        {title && isLoading && <Loader title={title} />}
        {title && !isLoading && (
          <OrvText
            numberOfLines={1}
            // The sizes of these buttons are fixed.
            maxFontSizeMultiplier={1.3}
            style={
              isInert ? controlStyles.disabledTitle : [titleColors[color], titleSizes[fontSize]]
            }
          >
            {title}
          </OrvText>
        )}
      </View>
      <View>{props.iconTrailing}</View>
    </OrvTouchableOpacity>
  );
});

/**
 * 'red' and 'gray' have the same background and differ in the title alone. A new key needs its
 * entry in `titleColors`, too.
 */
const backgrounds = StyleSheet.create({
  red: { backgroundColor: '#FAFAFA' },
  black: { backgroundColor: '#000000' },
  white: { backgroundColor: '#FFFFFF' },
  gray: { backgroundColor: '#FAFAFA' },
  empty: { backgroundColor: 'transparent' },
});

const titleColors = StyleSheet.create({
  red: { color: '#DA2D20' },
  black: { color: '#FFFFFF' },
  white: { color: '#000000' },
  gray: { color: '#48494A' },
  empty: { color: '#000000' },
});

const titleSizes = StyleSheet.create({
  xxxSmall: { fontSize: v2FontSizes.xxxSmall, marginVertical: 4, marginRight: 20 },
  xSmall: { fontSize: v2FontSizes.xSmall },
  small: { fontSize: v2FontSizes.small },
});

/**
 * The height of `full` is a share of the parent's, so the parent needs a height of its own.
 */
const styles = StyleSheet.create({
  border: { borderWidth: 1, borderColor: '#EAEAEA' },
  full: { width: '100%', height: '100%' },
});
