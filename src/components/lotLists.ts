/** Lists of lots, their rows and filters. */

export { AccountFixedPriceLotItem } from '../screens/account/lists/row/AccountFixedPriceLotItem';
export { AccountLotItem } from '../screens/account/lists/row/AccountLotItem';
export { LotGrid } from '../screens/buy/grid/LotGrid';
export { LotGridFacetBadges } from '../screens/buy/grid/LotGridFacetBadges';
export { LotGridFacetsSwitch } from '../screens/buy/grid/LotGridFacetsSwitch';
export { LotGridFilter } from '../screens/buy/grid/LotGridFilter';
export { LotGridPicker } from '../screens/buy/grid/LotGridPicker';
export { LotList } from '../screens/lot/row/LotList';
export { AccountOfferItem } from '../screens/marketplace/offers/list/AccountOfferItem';
