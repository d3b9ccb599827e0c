/*
 * Draws the menu button's icon as one filled path, in a 21 by 15 box that matches the default
 * size. The bars are 2 units high and start at 0, 6.5 and 13.
 */
import Svg, { Path } from 'react-native-svg';
import { grays } from '../../../ui/theme/tokens';
import type { MenuIconProps } from './iconProps';

/** Three bars. */
export function BurgerIconSVG({
  SVGFill = grays.iconGray,
  SVGWidth = 21,
  SVGHeight = 15,
}: MenuIconProps) {
  return (
    <Svg width={SVGWidth} height={SVGHeight} viewBox="0 0 21 15">
      <Path
        fill={SVGFill}
        d="M1 0h19a1 1 0 0 1 0 2H1a1 1 0 0 1 0-2Zm0 6.5h19a1 1 0 0 1 0 2H1a1 1 0 0 1 0-2ZM1 13h19a1 1 0 0 1 0 2H1a1 1 0 0 1 0-2Z"
      />
    </Svg>
  );
}
