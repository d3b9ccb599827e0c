/*
 * Turns one list of pages into lookup tables of texts for search engines and for the copy under a
 * page. A page, or the path of a Buy listing, leads to a text name, and that name picks the texts.
 * Banner texts take a detour through bannerNames because their keys differ in places. The tables
 * are filled while the module loads, so a text resolved there stays as it was even if the
 * translations change afterwards.
 */
import { seoBanner } from '../i18n/en/seo/banners';
import { pageDescriptions as descriptions } from '../i18n/en/seo/pageDescriptions';
import { appI18n } from '../i18n/i18n';

/**
 * Entries are found by the exact key: "/buy?auction_type=Weekly" has one, but the same path with
 * "&page=2" added finds nothing.
 */
interface SEOPage {
  title: string;
  description: string;
}

/**
 * Looking up "comics" or "calendar" gives undefined, although the record's type promises a banner
 * for any string.
 */
interface SEOBanner {
  title: string;
  contentHeader: string;
  content: string;
}

const translationKeys = appI18n.addTranslations({
  en: { SEOBanner: seoBanner, SEOMetaData: { pageDescriptions: descriptions } },
});
const { pageTitles, pageDescriptions } = translationKeys.SEOMetaData;
/**
 * A banner's title and header share one key, but its content can have another, which is why
 * bannerNames returns two names.
 */
const { bannerTitles, contentHeaders, content } = translationKeys.SEOBanner;

/** The name of a page's texts, by page or by the path of a Buy listing. */
const textNames: Record<string, keyof typeof pageDescriptions> = {
  home: 'home',
  about: 'about',
  vault: 'vault',
  comics: 'comics',
  sell: 'sell',
  calendar: 'calendar',
  buy: 'buy',
  '/buy/c/sports_cards': 'sportsCardsCategory',
  '/buy/c/game_used_memorabilia': 'gameUsedMemorabiliaCategory',
  '/buy/c/sports_memorabilia': 'sportsMemorabiliaCategory',
  '/buy/c/comics': 'comicsCategory',
  '/buy/c/video_games': 'videoGamesCategory',
  '/buy/c/full_tickets_&_stubs': 'fullTicketsAndStubsCategory',
  '/buy/c/non-sports_cards': 'nonSportsCardsCategory',
  '/buy/sc/entertainment_memorabilia': 'entertainmentMemorabiliaSubCategory',
  '/buy/c/pop_culture': 'popCultureCategory',
  '/buy/sc/basketball': 'basketballSubcategory',
  '/buy/sc/football': 'footballSubcategory',
  '/buy/sc/baseball': 'baseballSubcategory',
  '/buy/sc/soccer': 'soccerSubcategory',
  '/buy/sc/marvel': 'marvelSubcategory',
  '/buy/sc/hockey': 'hockeySubcategory',
  '/buy/c/autographs': 'autographsCategory',
  '/buy/c/historical': 'historicalCategory',
  '/buy/c/experience': 'experienceCategory',
  '/buy/c/art,_lithos,_posters_and_more': 'artLithosPostersAndMoreCategory',
  '/buy/c/nft_&_digital_collectibles': 'nftAndDigitalCollectiblesCategory',
  '/buy/c/coins': 'coinsCategory',
  '/buy?auction_type=Weekly': 'weeklyAuctions',
  '/buy?auction_type=Elite': 'eliteAuctions',
  '/buy?auction_type=Fixed_Price': 'fixedPrice',
};

/** Pages without a block of copy under them. */
const pagesWithoutBanner = ['comics', 'calendar'];

/** Two names are spelled differently in the table of banners. */
function bannerNames(name: string) {
  // Only the case of one letter changes here, "SubCategory" to "Subcategory", and it applies to
  // title, header and content alike.
  const banner =
    name === 'entertainmentMemorabiliaSubCategory' ? 'entertainmentMemorabiliaSubcategory' : name;
  // Builds on the banner name so that the respelling above carries over. For sports cards only the
  // content key loses its "s": the banner stays "sportsCardsCategory" and the copy becomes
  // "sportsCardCategory".
  const copy = name === 'sportsCardsCategory' ? 'sportsCardCategory' : banner;
  // The casts silence the compiler, so a new page without banner texts under its name shows up
  // only when the module runs.
  return { banner: banner as keyof typeof bannerTitles, copy: copy as keyof typeof content };
}

/** Title and description of a page, for search engines and the title bar. */
export const SEOPageConfiguration: Record<string, SEOPage> = Object.fromEntries(
  Object.entries(textNames).map(([page, name]) => [
    page,
    {
      title: appI18n.string(pageTitles[name]),
      description: appI18n.string(pageDescriptions[name]),
    },
  ]),
);

/** The collapsible block of copy under a page. */
export const SEOBannerConfiguration: Record<string, SEOBanner> = Object.fromEntries(
  Object.entries(textNames)
    .filter(([page]) => !pagesWithoutBanner.includes(page))
    .map(([page, name]) => {
      const { banner, copy } = bannerNames(name);
      return [
        page,
        {
          title: appI18n.string(bannerTitles[banner]),
          contentHeader: appI18n.string(contentHeaders[banner]),
          content: appI18n.string(content[copy]),
        },
      ];
    }),
);
