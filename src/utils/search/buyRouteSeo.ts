import { SEOBannerConfiguration, SEOPageConfiguration } from '../../config/seo';
import { appI18n, translationKeys } from '../../i18n/i18n';

const MARKETPLACE_ROUTE = '/buy?auction_type=Fixed_Price';

/** The page title, description and banner texts of a Buy route. Only exact routes have their own. */
export function mapBuyRoutesToSEOData(routePath: string, isPrivateSales = false) {
  const path = routePath.toLowerCase();
  const routes = Object.keys(SEOPageConfiguration).filter((key) => key.startsWith('/buy'));
  const key = routes.find((route) => route.toLowerCase() === path) ?? 'buy';
  const pageData = SEOPageConfiguration[key];
  if (key === MARKETPLACE_ROUTE && isPrivateSales) {
    const title = appI18n.string(translationKeys.SEOMetaData.pageTitles.privateSales);
    return { bannerData: undefined, pageData: { ...pageData, title } };
  }
  return { bannerData: SEOBannerConfiguration[key], pageData };
}
