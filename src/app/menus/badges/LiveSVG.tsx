/*
 * Draws the LIVE badge through WordBadge, passing on the size that the caller gives.
 */
import { type BadgeSize, WordBadge } from '../../../ui/WordBadge';

const green = ['#1B8068', '#29C19E'] as const;

/** The auction is running. */
export function LiveSVG(size: BadgeSize) {
  return <WordBadge {...size} word="LIVE" width={30} background="#ECFDF3" colors={green} />;
}
