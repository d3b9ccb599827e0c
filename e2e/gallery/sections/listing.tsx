/*
 * Mounts pieces of the Buy listing with fixed data, inside the Redux store and the flag context
 * that they share. The facets and chips are built once when the module loads and handed to several
 * shelves. Just the grid switch of the filter bar and the saved-search form keep state; the other
 * handlers do nothing, so a press there changes nothing through this code.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { FeatureFlagContext } from '../../../src/flags/contexts';
import { FacetBadges } from '../../../src/screens/buy/badges/FacetBadges';
import { MobileFacets } from '../../../src/screens/buy/facets/MobileFacets';
import { LotGridFilter } from '../../../src/screens/buy/grid/LotGridFilter';
import { SavedSearchPLPBanner } from '../../../src/screens/buy/savedSearch/SavedSearchPLPBanner';
import { SavedSearchWindow } from '../../../src/screens/buy/savedSearch/SavedSearchWindow';
import { SaveSearchMainCard } from '../../../src/screens/buy/savedSearch/SaveSearchMainCard';
import type { SaveSearchForm } from '../../../src/screens/buy/savedSearch/useSavedSearch';
import { createStore } from '../../../src/store/store';
import type { GridView } from '../../../src/types/search';
import { formatInsertedFacets } from '../../../src/utils/search/listing/chips';
import { Shelf } from '../Shelf';

/**
 * Takes whatever arguments a handler is given and drops them, so one function fits props of
 * different shapes.
 */
const ignore = () => undefined;
/**
 * Made once per module load, so what the components put into it outlives a remount of the gallery
 * page.
 */
const store = createStore();
/**
 * Both calls resolve at once, and `variant` answers undefined for whatever flag is asked, so no
 * experiment alters what is drawn.
 */
const flags = {
  start: async () => undefined,
  fetch: async () => undefined,
  variant: () => ({ value: undefined }),
};

/**
 * Two facets with three values: one category and two grades.
 */
const selectedFacets = { Category: ['Sport'], Grade: ['MINT 9', 'GEM MT 10'] };
/**
 * The price bounds go into a copy, so `selectedFacets` itself stays without them. They are arrays
 * of strings like the other facets, though each holds one number.
 */
const chips = formatInsertedFacets({ ...selectedFacets, MinPrice: ['100'], MaxPrice: ['500'] });
/**
 * The id doubles as the number of matches: `saved(3, …)` gives the id '3' and 3 matches, and
 * `saved(0, …)` shows a search that matches nothing.
 */
const saved = (id: number, name: string) => ({
  savedSearchId: String(id),
  name,
  url: '/buy?search=rookie',
  emailEnabled: true,
  smsEnabled: false,
  matchCountAuction: id,
});

function FilterBar({ view }: { view?: string }) {
  // Each bar has its own state, so switching the wide one leaves the narrow one as it is.
  const [gridView, setGridView] = useState<GridView>('grid');
  return (
    <LotGridFilter
      view={view}
      isFixedPrice={false}
      activeSort="Featured"
      onActiveSortChange={ignore}
      activeLotNumber="24"
      onNumberOfLotsChange={ignore}
      gridView={gridView}
      setGridView={setGridView}
      getSearchDataForShopSearch={ignore}
      searchWithLocalUserSearch={ignore}
      resetSearchData={ignore}
      showFacets={false}
      selectedFacets={selectedFacets}
      onClickSwitch={ignore}
    />
  );
}

function SavedSearchForm() {
  const [form, setForm] = useState<SaveSearchForm>({
    name: 'Rookies',
    phoneNumber: '',
    emailNotifications: true,
    smsNotifications: true,
    hasAgreedToTerms: false,
  });
  // The card reports just the fields that changed. They are laid over the current form, so ticking
  // the terms, for instance, keeps the name 'Rookies'.
  return (
    <SaveSearchMainCard
      form={form}
      change={(changes) => setForm({ ...form, ...changes })}
      errorMessage=""
      searchCriteria={'"Rookie" • Sport • $100.00 to $500.00'}
    />
  );
}

/** Parts of the Buy listing that no screen shows. */
export default function Listing() {
  // The provider and the flags enclose all the shelves, so a piece moved outside them would lose
  // both contexts. The older filter panel and the form stand in boxes of fixed width, which keeps
  // their layout the same in whatever window the gallery is opened.
  return (
    <Provider store={store}>
      <FeatureFlagContext.Provider value={flags}>
        <Shelf title="Filter bar: wide, narrow">
          <FilterBar />
          <FilterBar view="MOBILE" />
        </Shelf>
        <Shelf title="Selected values">
          <FacetBadges badgeData={chips} />
        </Shelf>
        <Shelf title="Older filter panel">
          <View style={{ width: 380, height: 520 }}>
            <MobileFacets
              facets={[
                {
                  title: 'Category',
                  type: 'checkbox',
                  shouldHideHeader: false,
                  buckets: [{ key: 'Sport', title: 'Sport', doc_count: 42 }],
                },
              ]}
              selectedFacets={selectedFacets}
              chips={chips}
              onClick={ignore}
              onStaticClick={ignore}
              searchAllFacets={ignore}
              removeAllFacetsFromState={ignore}
              gridView="grid"
              setGridView={ignore}
              totalLots={42}
              setPreviouslySavedData={ignore}
            />
          </View>
        </Shelf>
        <Shelf title="Saved searches: banner, form, window">
          <View style={{ width: '100%' }}>
            <SavedSearchPLPBanner setPreviouslySavedData={ignore} refreshUserData={ignore} />
          </View>
          <View style={{ width: 380 }}>
            <SavedSearchForm />
          </View>
          <SavedSearchWindow savedSearches={[saved(3, 'Rookies'), saved(0, 'Golden age')]} />
        </Shelf>
      </FeatureFlagContext.Provider>
    </Provider>
  );
}
