import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

export interface NewTabSVGProps {
  SVGWidth?: number;
  SVGHeight?: number;
  containerStyle?: StyleProp<ViewStyle>;
  /** Menu icons share their properties. This one has a fixed colour and no picture. */
  SVGFill?: string;
  userAvatarImgPath?: string;
}

/** Marks a menu entry that leads out of the app. */
export function NewTabSVG({ SVGWidth = 14, SVGHeight = 14, containerStyle }: NewTabSVGProps) {
  return (
    <View style={containerStyle}>
      <Svg width={SVGWidth} height={SVGHeight} viewBox="0 0 14 14" fill="none">
        <Path
          d="M6 2.5H3A1.5 1.5 0 0 0 1.5 4v7A1.5 1.5 0 0 0 3 12.5h7a1.5 1.5 0 0 0 1.5-1.5V8M8.5 1.5h4v4M12.5 1.5 6.5 7.5"
          stroke="#6C6E6F"
          strokeWidth={1.25}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    </View>
  );
}
