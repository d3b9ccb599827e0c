import { OrvIcomoonIcon } from '../../icons/OrvIcomoonIcon';
import { color } from '../../theme/tokens';

const glyphs = { left: 'angle-left', right: 'angle-right' } as const;

/** The arrow of a calendar; without a known direction there is none. */
export function DatePickerArrows({ direction }: { direction?: string }) {
  if (direction !== 'left' && direction !== 'right') return null;
  return <OrvIcomoonIcon name={glyphs[direction]} size={20} color={color.primary500} />;
}
