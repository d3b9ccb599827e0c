/*
 * Shows the user's picture, or a drawn head and shoulders when the path is the word none. Inverted
 * colours and the notification dot belong to the drawn figure alone.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { OrvImage } from '../../../ui/orv/OrvImage';
import { color } from '../../../ui/theme/tokens';
import { NotificationDot } from '../badges/NotificationDot';

interface AvatarProps {
  /** The address of the user's picture, or "none". */
  userAvatarImgPath: string;
  invertSVGFIll?: boolean;
  SVGWidth?: number;
  SVGHeight?: number;
  hasNotification?: boolean;
}

export function Avatar(props: AvatarProps) {
  const { userAvatarImgPath, invertSVGFIll, SVGWidth = 40, SVGHeight = 40 } = props;
  // The picture returns early at the fixed 40 by 40 of its style, so SVGWidth and SVGHeight don't
  // touch it.
  if (userAvatarImgPath !== 'none') {
    return <OrvImage src={userAvatarImgPath} style={styles.picture} />;
  }
  // The viewBox stays 40 by 40, so other sizes scale the figure: an SVGWidth and SVGHeight of 20
  // halve it.
  return (
    <View>
      <Svg width={SVGWidth} height={SVGHeight} viewBox="0 0 40 40">
        <Circle
          cx={20}
          cy={20}
          r={20}
          fill={invertSVGFIll ? color.lightStroke2 : color.lightBackground2}
        />
        <Path
          d="M20 19.5a5 5 0 1 0 0-10 5 5 0 0 0 0 10Zm0 2.5c-5.2 0-9.5 2.6-9.5 6v2h19v-2c0-3.4-4.3-6-9.5-6Z"
          fill={invertSVGFIll ? color.lightForeground2 : color.darkForeground2}
        />
      </Svg>
      {props.hasNotification && <NotificationDot style={styles.dot} />}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: 40, height: 40, borderRadius: 20 },
  dot: { position: 'absolute', top: 0, right: 0 },
});
