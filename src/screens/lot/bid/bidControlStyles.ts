import { color, fontSize, fontWeight } from '../../../ui/theme/tokens';

/** The heading of a group of bidding controls. */
export const bidLabel = {
  marginBottom: 4,
  fontSize: fontSize.normal,
  fontWeight: fontWeight.medium,
  color: color.lightForeground1,
} as const;
