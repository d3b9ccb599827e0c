import { createContext } from 'react';

/** Whether the lot page opens with its bid modal. */
export const BidModalContext = createContext({ isBidModalShownDefault: false });
