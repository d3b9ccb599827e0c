import { useEffect, useRef } from 'react';
import { Animated } from 'react-native';
import { useNativeDriver } from '../../../platform/animation';
import {
  type IconName,
  OrvIcomoonIcon,
  type OrvIcomoonIconProps,
} from '../../icons/OrvIcomoonIcon';
import { color, fontSize } from '../../theme/tokens';

interface TurningChevronProps {
  /** It points down then, and otherwise to the right. */
  isDown: boolean;
  /** How long each turn takes, in milliseconds. */
  down?: number;
  back?: number;
  icon?: IconName;
  style?: OrvIcomoonIconProps['style'];
}

/** The arrow of a section that opens and closes. */
export function TurningChevron({
  isDown,
  down = 320,
  back = 160,
  icon = 'checkout-chevron-right',
  style,
}: TurningChevronProps) {
  const turn = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    const duration = isDown ? down : back;
    Animated.timing(turn, { toValue: isDown ? 1 : 0, duration, useNativeDriver }).start();
  }, [isDown, down, back, turn]);

  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '90deg'] });
  return (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <OrvIcomoonIcon
        name={icon}
        size={fontSize.small}
        color={color.lightForeground3}
        style={style}
      />
    </Animated.View>
  );
}
