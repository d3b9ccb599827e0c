import { type BadgeSize, WordBadge } from '../../../ui/WordBadge';

const gold = ['#976E1C', '#E6B64C'] as const;

/** The auction can be looked at, but hasn't begun. */
export function PreviewSVG(size: BadgeSize) {
  return <WordBadge {...size} word="PREVIEW" width={54} background="#FFFAEB" colors={gold} />;
}
