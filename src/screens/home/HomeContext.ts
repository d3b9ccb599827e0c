import { createContext } from 'react';

/** How Home starts. */
export const HomeContext = createContext({
  isLoadingDefault: false,
  isActionModalShownDefault: false,
});
