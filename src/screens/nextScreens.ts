import { lazyScreen } from '../frame/lazyScreen';
import { SearchPanel } from './search/SearchPanel';

// The screens that most people open next. The one before fetches them: see `useNextScreen`.

export const AuctionItem = lazyScreen(() =>
  import('./lot/AuctionItem').then((room) => room.default),
);
export const MyAccount = lazyScreen(() =>
  import('./account/MyAccount').then((room) => room.default),
);
// What it finds comes with it, so that a search tells its own failure when the network is gone.
export const SearchScreen = lazyScreen(async () => {
  const [room] = await Promise.all([import('./search/SearchScreen'), SearchPanel.prefetch()]);
  return room.SearchScreen;
});

/** For Home. With them comes what all later parts of the app share. */
export const fetchLotAndSearch = () =>
  Promise.all([AuctionItem.prefetch(), SearchScreen.prefetch()]);
