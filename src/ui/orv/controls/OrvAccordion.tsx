/*
 * Shows a title row whose press flips `isOpen`, with the content below it. The caller's `state`
 * can also set `isOpen`, but only when it differs from the value seen last, so a user's tap
 * survives renders with an unchanged `state`. Both ways end in the same effect, which turns the
 * arrow and reports through `onClick` after the render.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  Animated,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useNativeDriver } from '../../../platform/animation';
import { type IconName, OrvIcomoonIcon } from '../../icons/OrvIcomoonIcon';
import { CombineResponsiveStyles } from '../../theme/responsive';
import { color, fontSize, fontWeight } from '../../theme/tokens';
import { OrvText } from '../OrvText';
import { OrvTouchableOpacity } from '../OrvTouchableOpacity';

interface OrvAccordionProps {
  title?: string;
  icon?: IconName;
  labelAddon?: ReactNode;
  labelAddonStyles?: StyleProp<ViewStyle>;
  titleStyles?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** Opens or closes the section whenever it changes. */
  state?: boolean;
  /** Told of every change, and once at first display. */
  onClick?: () => void;
  /** Also makes `state` count at first display only. */
  shouldNotShowArrow?: boolean;
  /** Doesn't stop taps; together with `greyOutWhenDisabled` it greys the section out. */
  disableClick?: boolean;
  greyOutWhenDisabled?: boolean;
  children?: ReactNode;
}

/** A titled section that a tap opens and closes. */
export function OrvAccordion(props: OrvAccordionProps) {
  const { title, icon, labelAddon, state, onClick, shouldNotShowArrow, children } = props;
  const sheet = pickStyles(useWindowDimensions().width);
  const [isOpen, setIsOpen] = useState(Boolean(state));
  const [followed, setFollowed] = useState(state);
  // Runs during render, so React renders again with the new value before anything is displayed.
  // `followed` moves on even when the change itself is ignored, which ends the repetition and
  // keeps an old change from being applied later. An undefined `state` leaves the section as it
  // is.
  if (state !== followed) {
    setFollowed(state);
    if (state !== undefined && !shouldNotShowArrow) setIsOpen(state);
  }

  /** What is typed in a section stays when it is closed. */
  const [wasOpen, setWasOpen] = useState(isOpen);
  // Never goes back to false: the children are first mounted when the section first opens, and are
  // only hidden with `display: 'none'` after that.
  if (isOpen && !wasOpen) setWasOpen(true);

  const turn = useRef(new Animated.Value(0)).current;
  // Holds the newest props for the effect that depends on `isOpen`. If `onClick` were a dependency
  // there, a caller passing a new function on each render would be told of changes that never
  // happened.
  const latest = useRef({ onClick, shouldNotShowArrow });
  // Has to stay above the next effect: effects run in the order they are declared, so `latest` is
  // already up to date when that one reads it.
  useEffect(() => {
    latest.current = { onClick, shouldNotShowArrow };
  });
  useEffect(() => {
    if (!latest.current.shouldNotShowArrow) {
      Animated.timing(turn, { toValue: isOpen ? 1 : 0, duration: 10, useNativeDriver }).start();
    }
    latest.current.onClick?.();
  }, [isOpen, turn]);

  const grey = props.disableClick && props.greyOutWhenDisabled ? styles.grey : undefined;
  // Closed is 0 and open is 1, so the arrow turns half a circle; halfway, at 0.5, it stands at
  // -90deg.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '-180deg'] });

  return (
    <View style={[sheet.container, grey, props.containerStyle]}>
      <OrvTouchableOpacity
        style={styles.titleRow}
        onPress={() => setIsOpen(!isOpen)}
        ariaState={{ 'aria-expanded': isOpen }}
      >
        {icon ? <OrvIcomoonIcon name={icon} size={fontSize.xxLarge} style={styles.icon} /> : null}
        <OrvText style={[styles.title, props.titleStyles]}>{title}</OrvText>
        {labelAddon ? <View style={props.labelAddonStyles}>{labelAddon}</View> : null}
        {shouldNotShowArrow ? null : (
          <Animated.View style={[styles.arrow, { transform: [{ rotate }] }]}>
            <OrvIcomoonIcon
              name="checkout-chevron-down"
              size={fontSize.small}
              color={color.lightForeground3}
            />
          </Animated.View>
        )}
      </OrvTouchableOpacity>
      {wasOpen ? (
        <View style={[styles.content, grey, !isOpen && styles.closed]}>{children}</View>
      ) : null}
    </View>
  );
}

const pickStyles = CombineResponsiveStyles({
  defaultStyle: StyleSheet.create({ container: { width: '100%', paddingLeft: 16 } }),
  mobileStyle: StyleSheet.create({ container: { paddingLeft: 0 } }),
});

const styles = StyleSheet.create({
  titleRow: { flexDirection: 'row', alignItems: 'center', minHeight: 32 },
  icon: { marginRight: 10 },
  title: { fontSize: fontSize.normal, fontWeight: fontWeight.bold },
  arrow: { marginLeft: 'auto' },
  content: { marginTop: 16 },
  closed: { display: 'none' },
  grey: { backgroundColor: color.darkForeground2 },
});
