import Svg, { Path, Rect } from 'react-native-svg';
import { color } from '../../../ui/theme/tokens';

/** A switch with a tick and a cross: both choices are free. */
export function PrivacyChoicesSVG() {
  return (
    <Svg width={28} height={14} viewBox="0 0 28 14" fill="none" aria-hidden>
      <Rect x={0.75} y={0.75} width={26.5} height={12.5} rx={6.25} stroke={color.blue} />
      <Path d="M16 .75h5a6.25 6.25 0 0 1 0 12.5h-8z" fill={color.blue} />
      <Path d="m5.5 7 2 2L11 4.5" stroke={color.blue} strokeWidth={1.5} />
      <Path d="m17.5 4.5 5 5m0-5-5 5" stroke={color.white} strokeWidth={1.5} />
    </Svg>
  );
}
