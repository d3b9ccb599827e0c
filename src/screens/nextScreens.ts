import { lazyScreen } from '../frame/lazyScreen';

// The screens that most people open next. The one before fetches them: see `useNextScreen`.

export const AuctionItem = lazyScreen(() =>
  import('./lot/AuctionItem').then((room) => room.default),
);
export const MyAccount = lazyScreen(() =>
  import('./account/MyAccount').then((room) => room.default),
);
