import { CombineResponsiveStyles } from '../../../ui/theme/responsive';
import { accountRowStyles, narrowAccountRowStyles } from './accountRowStyles';
import { cardStyles, narrowCardStyles } from './cardStyles';
import { lotRowStyles } from './lotRowStyles';

/** The styles that lot cards and the lists around them share. */
export const LotListStyles = {
  defaultStyle: { ...cardStyles, ...lotRowStyles, ...accountRowStyles },
  mobileStyle: { ...narrowCardStyles, ...narrowAccountRowStyles },
};

export const pickLotListStyles = CombineResponsiveStyles(LotListStyles);
