/*
 * Decides which control the wide bar draws for an entry; the first matching test wins, and
 * undefined means no control.
 */
import type { NavPageItem } from '../../../config/navMenus';
import { OrvPageLinks } from '../../../config/pageLinks';
import { AccountScreensEnums } from '../../../config/routes';

export type ControlKind = 'summary' | 'dropDown' | 'login' | 'sell' | 'link';

/** Titles that the wide bar has no control for. */
const LEFT_OUT = ['Log Out', 'Create Account', 'Sign Up'];

/** The control that stands for a menu entry. */
export function getControlKind(page: NavPageItem): ControlKind | undefined {
  const { title, param, blank, dropDown } = page;
  if (LEFT_OUT.includes(title)) return undefined;
  if (param === AccountScreensEnums.summary) return 'summary';
  // A param of fixedPrice never gives a drop-down, even with entries in dropDown; any other entry
  // titled Auction gets one even without them.
  if (
    param !== OrvPageLinks.fixedPrice &&
    (title === 'Auction' || (param !== '/marketplace' && !blank && dropDown))
  ) {
    return 'dropDown';
  }
  if (param === AccountScreensEnums.signIn) return 'login';
  if (param === OrvPageLinks.sell) return 'sell';
  // An entry without a title gets no link.
  return title ? 'link' : undefined;
}
