import { GradientBar } from '../../ui/GradientBar';
import { OrvText } from '../../ui/orv/OrvText';
import { checkForDesktopWidth } from '../../utils/width';
import { pickLotListStyles } from '../lot/card/LotListStyles';
import type { StatusStrip } from './statusStrips';
import { useRowWidth } from './useRowWidth';

/** Lies over a picture: as a band with its text, or in narrow windows as a bare bar at its side. */
export function AccountLotGradient({ title, gradient }: StatusStrip) {
  const width = useRowWidth();
  const styles = pickLotListStyles(width);
  return (
    <GradientBar gradient={gradient} style={styles.outbidContainer} testID="status-strip">
      {checkForDesktopWidth(width) ? <OrvText style={styles.bidText}>{title}</OrvText> : null}
    </GradientBar>
  );
}
