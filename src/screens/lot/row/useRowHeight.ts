import { useWindowDimensions } from 'react-native';
import { gridItemImageContainer } from '../../../ui/theme/tokens';
import { checkForDesktopWidth } from '../../../utils/width';

/** Of a card: the lot number, the title's lines, the price and the time, with their distances. */
const TEXT_HEIGHT = 118;
const TITLE_LINE = 20;

/** The height of a row of lot cards, known before there are any. It grows with the device's font. */
export function useRowHeight(): number {
  const { width, fontScale } = useWindowDimensions();
  const textHeight = TEXT_HEIGHT + (checkForDesktopWidth(width) ? TITLE_LINE : 0);
  return gridItemImageContainer.desktop.height + textHeight * (fontScale || 1);
}
