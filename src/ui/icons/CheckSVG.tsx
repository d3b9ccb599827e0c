import { type ColorValue, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

export interface CheckSVGProps {
  SVGFill: ColorValue;
  SVGWidth?: number;
  SVGHeight?: number;
}

export function CheckSVG({ SVGFill, SVGWidth, SVGHeight }: CheckSVGProps) {
  return (
    <View style={styles.container}>
      <Svg width={SVGWidth || 19} height={SVGHeight || 19} viewBox="0 0 19 19" fill="none">
        <Path
          d="M1 7.5 5.5 12 16.5 1"
          stroke={SVGFill}
          strokeWidth={2}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ container: { marginTop: 8 } });
