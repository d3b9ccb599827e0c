import { CombineResponsiveStyles } from '../../../ui/theme/responsive';
import { cardStyles, narrowCardStyles } from './cardStyles';
import { lotRowStyles } from './lotRowStyles';

/** The styles that lot cards and the lists around them share. */
export const LotListStyles = {
  defaultStyle: { ...cardStyles, ...lotRowStyles },
  mobileStyle: { ...narrowCardStyles },
};

export const pickLotListStyles = CombineResponsiveStyles(LotListStyles);
