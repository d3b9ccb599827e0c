import { singleAuctionBreadCrumbs } from '../../config/pageConfiguration';
import { OrvPageLinks } from '../../config/pageLinks';
import { appI18n } from '../../i18n/i18n';
import { translationKeys } from '../../i18n/laterTexts';
import type { Lot } from '../../types/lot';
import { toPlainRouteValue } from './listing/routeValues';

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

/** A step of a listing's trail, with its place there. */
interface BreadcrumbPage extends BreadcrumbEntry {
  order: number;
}

/** The trail above a listing of the marketplace: a step for each of these fields that it has. */
export function breadcrumbGenerator(lot?: Partial<Lot>): BreadcrumbPage[] | undefined {
  if (!lot) return undefined;
  const { home, marketplace } = OrvPageLinks;
  const steps: [field: keyof Lot, BreadcrumbEntry][] = [
    ['lot_id', { title: 'Home', link: home }],
    ['auction_id', { title: appI18n.string(translationKeys.fixedPrice.title), link: marketplace }],
    ['category', createFacetCrumb('Category', lot.category, `${marketplace}&`)],
    ['sub_category', createFacetCrumb('Sub_Category', lot.sub_category, `${marketplace}&`)],
    ['title', { title: lot.title ?? '', link: '' }],
  ];
  return steps.flatMap(([field, step], order) =>
    lot[field] === undefined ? [] : [{ ...step, order }],
  );
}

function createFacetCrumb(
  facet: string,
  value?: string,
  listing = `${OrvPageLinks.buy}?`,
): BreadcrumbEntry {
  if (!value) return { title: '', link: '' };
  return {
    title: value,
    link: `${listing}${facet}=${encodeURIComponent(toPlainRouteValue(value))}`,
  };
}
