import { singleAuctionBreadCrumbs } from '../../config/pageConfiguration';
import { OrvPageLinks } from '../../config/pageLinks';
import type { Lot } from '../../types/lot';

/** A step of the trail above a lot. Steps without a title aren't drawn. */
export interface BreadcrumbEntry {
  title: string;
  link: string;
}

export function getBreadcrumbsForLot(
  lot?: Pick<Lot, 'category' | 'sub_category' | 'title'>,
): BreadcrumbEntry[] {
  return singleAuctionBreadCrumbs.map(({ title }) => {
    switch (title) {
      case 'Home':
        return { title, link: OrvPageLinks.home };
      case 'Category':
        return createFacetCrumb('Category', lot?.category);
      case 'SubCategory':
        return createFacetCrumb('Sub_Category', lot?.sub_category);
      case 'id':
        return { title: lot?.title ?? '', link: '' };
      default:
        return { title: '', link: '' };
    }
  });
}

function createFacetCrumb(facet: string, value?: string): BreadcrumbEntry {
  if (!value) return { title: '', link: '' };
  return { title: value, link: `${OrvPageLinks.buy}?${facet}=${encodeURIComponent(value)}` };
}
