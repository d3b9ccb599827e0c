/*
 * Draws an outlined envelope of 32 by 32, hidden from screen readers.
 */
import Svg, { Path, Rect } from 'react-native-svg';
import { color } from '../../ui/theme/tokens';

export function EnvelopeSVG() {
  // Both shapes share these, so that body and flap match.
  const line = { stroke: color.lightForeground1, strokeWidth: 1.5, fill: 'none' };
  return (
    <Svg width={32} height={32} viewBox="0 0 32 32" aria-hidden>
      <Rect x={4} y={7} width={24} height={18} rx={3} {...line} />
      <Path d="M5 9.5 16 18 27 9.5" strokeLinejoin="round" {...line} />
    </Svg>
  );
}
