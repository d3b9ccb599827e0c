import { singleAuctionBreadCrumbs } from '../../config/pageConfiguration';
import { OrvPageLinks } from '../../config/pageLinks';
import { appI18n, translationKeys } from '../../i18n/i18n';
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

/** The trail above a listing of the marketplace. */
export function breadcrumbGenerator(
  lot: Pick<Lot, 'category' | 'sub_category' | 'title'>,
): BreadcrumbEntry[] {
  const { home, marketplace } = OrvPageLinks;
  return [
    { title: 'Home', link: home },
    { title: appI18n.string(translationKeys.fixedPrice.title), link: marketplace },
    createFacetCrumb('Category', lot.category, `${marketplace}&`),
    createFacetCrumb('Sub_Category', lot.sub_category, `${marketplace}&`),
    { title: lot.title ?? '', link: '' },
  ];
}

function createFacetCrumb(
  facet: string,
  value?: string,
  listing = `${OrvPageLinks.buy}?`,
): BreadcrumbEntry {
  if (!value) return { title: '', link: '' };
  return { title: value, link: `${listing}${facet}=${encodeURIComponent(value)}` };
}
