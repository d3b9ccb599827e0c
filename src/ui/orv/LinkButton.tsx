import type { StyleProp, ViewStyle } from 'react-native';
import { OrvTouchableOpacity, type OrvTouchableOpacityProps } from './OrvTouchableOpacity';
import { type InAppLink, useInAppLink } from './useInAppLink';

export interface LinkButtonProps
  extends InAppLink,
    Omit<OrvTouchableOpacityProps, 'href' | 'onPress' | 'role' | 'accessibilityRole'> {
  /** Runs before the navigation. */
  callBack?: () => void;
  /** Applies when there is no `style`. */
  viewStyle?: StyleProp<ViewStyle>;
}

/** Shows another page of the app. */
export function LinkButton({ to, action, callBack, viewStyle, style, ...rest }: LinkButtonProps) {
  const { href, follow } = useInAppLink({ to, action }, callBack);
  return (
    <OrvTouchableOpacity
      role="link"
      href={href}
      onPress={follow}
      {...rest}
      style={style ?? viewStyle}
    />
  );
}
