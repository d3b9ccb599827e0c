import type { ComponentProps } from 'react';
import {
  type AccessibilityProps,
  type AccessibilityRole,
  StyleSheet,
  TouchableOpacity,
  View,
} from 'react-native';
import { anchorProps } from '../../platform/anchors';
import { pressedBySpace } from '../../platform/focus';
import { useOwnPress } from './useOwnPress';

export interface OrvTouchableOpacityProps extends ComponentProps<typeof TouchableOpacity> {
  /** Further accessibility properties, such as `aria-checked`. */
  ariaState?: AccessibilityProps;
  /** The address that a press leads to, for the browser; the press itself is the app's. */
  href?: string;
  /** What a press does, where that changes: see `useOwnPress`. */
  meaning?: string;
  removeTransitionDuration?: boolean;
  setHover?: (isHovered: boolean) => void;
  onMouseEnter?: () => void;
  onMouseLeave?: () => void;
}

const doNothing = () => {};

/** The app's pressable. It dims while pressed and has no hover states. */
export function OrvTouchableOpacity({
  ariaState,
  href,
  meaning,
  role,
  accessibilityRole,
  accessibilityState,
  removeTransitionDuration,
  setHover,
  onMouseEnter,
  onMouseLeave,
  onPress,
  children,
  ...rest
}: OrvTouchableOpacityProps) {
  const press = useOwnPress(rest.disabled ? doNothing : onPress, meaning);
  // The phone's pressable knows roles by this name only.
  const knownRole = accessibilityRole ?? (role as AccessibilityRole) ?? 'button';
  return (
    <TouchableOpacity
      activeOpacity={0.6}
      {...(knownRole !== 'button' && knownRole !== 'link' && pressedBySpace)}
      {...ariaProps(accessibilityState)}
      {...rest}
      {...ariaState}
      {...anchorProps(rest.disabled ? undefined : href, press)}
      accessibilityRole={knownRole}
    >
      {children}
      {/* A button that is off hears no taps itself. A phone tells of touches, a browser of pointers. */}
      {rest.disabled && knownRole === 'button' ? (
        <View
          collapsable={false}
          onTouchEnd={press}
          onPointerUp={press as (event: unknown) => void}
          style={StyleSheet.absoluteFill}
        />
      ) : null}
    </TouchableOpacity>
  );
}

/** Browsers know the states only by these names; the phone takes either. */
function ariaProps(state: AccessibilityProps['accessibilityState']): AccessibilityProps {
  if (!state) return {};
  return {
    'aria-busy': state.busy,
    'aria-checked': state.checked,
    'aria-disabled': state.disabled,
    'aria-expanded': state.expanded,
    'aria-selected': state.selected,
  };
}
