/*
 * Builds a pressable with the role of a link out of the shared control styles and colour tables of
 * its own. The address is used twice: `getWebAddress` makes the `href` of it, and `GoToURL` the
 * handler for a press. Size and shape come from the shared tables, the size by the width of the
 * window, and a disabled link swaps its colours for the shared disabled look.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { OrvText } from '../orv/OrvText';
import { OrvTouchableOpacity } from '../orv/OrvTouchableOpacity';
import { fontFamily, v2FontSizes } from '../theme/tokens';
import { GoToURL, getWebAddress } from '../urlOpener';
import { controlStyles, shapes, sizesFor } from './controlStyles';

export interface QuorLinkProps {
  title: string;
  url: string;
  accessibilityLabel?: string;
  /**
   * One key for three tables: background, title and border.
   */
  color: keyof typeof backgrounds;
  shape: 'fullCircle' | 'circle' | 'rounded' | 'square' | 'default';
  /**
   * 'full' is as wide as the parent but has a fixed height of 49, unlike the 'full' of
   * `QuorButton`, which takes the height of its parent, too.
   */
  size: 'small' | 'medium' | 'large' | 'full';
  /**
   * Stays when the link is disabled, since only the background and the title change then.
   */
  withBorder?: boolean;
  disabled?: boolean;
  iconLeading?: ReactNode;
  iconTrailing?: ReactNode;
}

/** A link in the shape of a button, which always opens outside the app. */
export function QuorLink(props: QuorLinkProps) {
  const { color, disabled } = props;
  const sizes = sizesFor(useWindowDimensions().width);
  return (
    <OrvTouchableOpacity
      accessible
      role="link"
      accessibilityLabel={props.accessibilityLabel}
      disabled={disabled}
      href={getWebAddress(props.url)}
      onPress={GoToURL(props.url, '_blank')}
      style={[
        controlStyles.base,
        props.withBorder && borders[color],
        props.size === 'full' ? styles.full : sizes[props.size],
        shapes[props.shape],
        disabled ? controlStyles.disabled : backgrounds[color],
      ]}
    >
      {props.iconLeading}
      <View style={controlStyles.titleHolder}>
        <OrvText style={[styles.title, disabled ? controlStyles.disabledTitle : titles[color]]}>
          {props.title}
        </OrvText>
      </View>
      {props.iconTrailing}
    </OrvTouchableOpacity>
  );
}

/**
 * The keys are those of `QuorButton`, but not all the colours: 'red' is a red ground with a white
 * title here, and a red title on a light ground there.
 */
const backgrounds = StyleSheet.create({
  red: { backgroundColor: '#DA2D20' },
  black: { backgroundColor: '#000000' },
  white: { backgroundColor: '#FFFFFF' },
  gray: { backgroundColor: '#FAFAFA' },
  empty: { backgroundColor: 'transparent' },
});

const titles = StyleSheet.create({
  red: { color: '#FFFFFF' },
  black: { color: '#FFFFFF' },
  white: { color: '#000000' },
  gray: { color: '#48494A' },
  empty: { color: '#000000' },
});

/**
 * Sets only the colour. 'empty' has an entry without one because the table is read with the same
 * keys as `backgrounds`.
 */
const borders = StyleSheet.create({
  red: { borderColor: '#DA2D20' },
  black: { borderColor: '#000000' },
  white: { borderColor: '#000000' },
  gray: { borderColor: '#48494A' },
  empty: {},
});

const styles = StyleSheet.create({
  full: { width: '100%', height: 49 },
  title: { fontFamily: fontFamily.AreaNormal, fontSize: v2FontSizes.xSmall },
});
