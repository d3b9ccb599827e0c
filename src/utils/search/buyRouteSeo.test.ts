/*
 * Checks which configured texts a Buy address gets, by comparing the result with the configuration
 * entry of the expected key.
 */
import { SEOBannerConfiguration, SEOPageConfiguration } from '../../config/seo';
import { mapBuyRoutesToSEOData } from './buyRouteSeo';

// Case is ignored, but the rest must match exactly: a page number or a closing slash already leads
// to the general 'buy' texts. The private sales flag changes nothing on the weekly route.
test.each([
  ['/BUY/C/COMICS', false, '/buy/c/comics'],
  ['/buy/c/comics?page=2', false, 'buy'],
  ['/buy/sc/hockey/', false, 'buy'],
  ['home', false, 'buy'],
  ['/buy?auction_type=weekly', true, '/buy?auction_type=Weekly'],
  ['/buy?auction_type=Fixed_Price', false, '/buy?auction_type=Fixed_Price'],
])('%s, private sales %p, has the texts of %s', (path, isPrivateSales, key) => {
  expect(mapBuyRoutesToSEOData(path, isPrivateSales)).toEqual({
    bannerData: SEOBannerConfiguration[key],
    pageData: SEOPageConfiguration[key],
  });
});

test('private sales have a title of their own and no banner', () => {
  const { bannerData, pageData } = mapBuyRoutesToSEOData('/buy?auction_type=Fixed_Price', true);
  expect(bannerData).toBeUndefined();
  expect(pageData).toEqual({
    title: 'Velmor | Private Sales | Buy Rare Collectibles Online',
    description: SEOPageConfiguration['/buy?auction_type=Fixed_Price']?.description,
  });
});
