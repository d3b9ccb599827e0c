/**
 * What nothing opens yet, though it is built and tested. Whoever looks for the app's own account
 * list, filters or search should look elsewhere.
 */
const notOpened = {
  'src/components/*.ts': 'indexes of all components, for looking things up',
  'src/auth/index.ts': 'the same for the identity',
  'src/testing/*': 'what tests of screens share',
  'src/api/testing/*': 'what tests of calls share',

  'src/screens/account/summary/*':
    "the account's older first page, with the beginnings of its lists",
  'src/screens/buy/facets/MobileFacets.tsx': "the phone's older panel of filters",
  'src/screens/buy/ListingFilterBar.tsx':
    'the older bar above a listing, for search, sort and size',
  'src/screens/buy/grid/{GridViewButtons,LotGridFacetsSwitch,LotGridFilter,LotGridPicker}.tsx':
    'the parts of that bar',
  'src/screens/buy/savedSearch/{BookmarkSVG,SavedSearchPLPBanner}.tsx':
    'the banner that offers to save a search, with its editor',
  'src/screens/buy/savedSearch/SavedSearchWindow{,Item}.tsx':
    "the list of the user's saved searches",
  'src/screens/buy/grid/useBulkBidDialog.tsx': 'the way from a listed lot to bids placed together',
  'src/screens/lot/bulk/{BulkBidForm,BulkBidModal}.tsx': 'the dialog that it opens',
  'src/screens/lot/bulk/{bulkBidOffer,useOwnMaximum}.ts': 'what that dialog offers',
  'src/screens/checkout/sections/billing/CouponForm.tsx': 'the field for a coupon',
  'src/screens/home/banners/Badges.tsx': 'a row of hash tags',
  'src/screens/home/banners/{Banner,BannerSlide}.tsx': "Home's banners that follow each other",
  'src/screens/home/banners/useBannerHeight.ts': 'how high these are',
  'src/screens/home/footer/*': "the site's footer",
  'src/config/consent.ts': 'the consent manager that the footer opens',
  'src/store/connectors/withSingleItem.tsx': "the lot page's own part of the store",

  'src/auth/captcha/useShowRecaptchaBadge.ts': "the captcha's badge, which only a web site shows",
  'src/auth/identity/{browserCrypto,files}.ts': 'signing in by hand in a browser, and stored files',
  'src/platform/identity/files.ts': 'the addresses of these files',

  'src/ui/icons/CheckSVG.tsx': 'a tick',
  'src/ui/orv/info/{OrvPopup,Popover,Tooltip}.tsx': 'bubbles with explanations',
  'src/ui/orv/info/Popover.places.ts': 'where these stand',
  'src/ui/orv/loaders/OrvEmptyGridLoader.tsx': 'the shape of a grid that loads',
  'src/ui/quor/QuorButton.tsx': 'the button of the newer family',
  'src/utils/browser/{magnifier,mobileDetect}.ts': 'a magnifying glass, and the kind of a device',
};

// knip follows the imports from the entry and reports the files of the project that it doesn't
// reach. The "!" at the end of a pattern makes it count in knip's production mode too. Only the
// keys of the list above go to knip, as patterns; the texts beside them are for readers. Braces
// stand for alternatives: SavedSearchWindow{,Item}.tsx covers SavedSearchWindow.tsx and
// SavedSearchWindowItem.tsx. A single star stays within its folder, so a file in a deeper one
// needs a line of its own. Once something opens a listed file, its line has no more use and would
// hide that the file is unused again later.
module.exports = {
  entry: ['index.ts!'],
  project: ['src/**/*.{ts,tsx}!'],
  ignoreFiles: Object.keys(notOpened),
};
