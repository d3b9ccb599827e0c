import { AuctionTypeOption } from '../../../api/enums';
import type { NavPageItem } from '../../../config/navMenus';
import { checkIfMyAccountRefreshScreen } from '../../../utils/account/accountScreens';

const APART = ['Settings', 'Log Out'];

/** What the menu lists at a time: the entries, and those that stand apart beneath them. */
export interface MenuLevel {
  entries: NavPageItem[];
  apart: NavPageItem[];
}

const isShown = ({ title, param, hideOnMobile }: NavPageItem) =>
  title !== 'divider' &&
  !hideOnMobile &&
  (param !== 'seller' || checkIfMyAccountRefreshScreen(title));

/** The entries of the whole menu, or of the drop-down of the entry with this title. */
export function getMenuLevel(pages: NavPageItem[], openTitle?: string): MenuLevel {
  const opened = pages.find(({ title }) => title === openTitle);
  const shown = (opened?.dropDown ?? pages).filter(isShown);
  const entries = shown.filter(({ title }) => !APART.includes(title));
  const apart = shown.filter(({ title }) => APART.includes(title));
  if (openTitle !== 'Auctions') return { entries, apart };

  const isThematic = ({ type }: NavPageItem) => type === AuctionTypeOption.Thematic;
  const others = entries.filter((entry) => !isThematic(entry));
  return { entries: [...entries.filter(isThematic), ...others], apart };
}

/** The title of the entry whose drop-down holds the current page. */
export function findTitleOfPage(pages: NavPageItem[], currentPage: string): string | undefined {
  const isCurrent = ({ param, name }: NavPageItem) => (param || name) === currentPage;
  return pages.findLast(({ dropDown }) => dropDown?.some(isCurrent))?.title;
}
