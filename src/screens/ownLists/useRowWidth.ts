import { useWindowDimensions } from 'react-native';
import { getRowLayoutWidth } from '../../utils/width';

/** How wide the menu is that stands beside the account's pages in wide windows. */
export const MENU_WIDTH = 248;

/** The window width for which the rows of the account's lists are laid out, and what stands above them. */
export function useRowWidth(): number {
  return getRowLayoutWidth(useWindowDimensions().width, MENU_WIDTH);
}
