import { ActionTypes, SET_PART_HEIGHT, type StoreAction } from '../actionTypes';
import type { CommonDetails } from './common';

/** What the user has seen and put away, and how pages looked. It survives restarts and sign-outs. */
export interface StorageState {
  isOnboardingDismissed: boolean;
  isWeeklyAuctionAnnouncementDismissed: boolean;
  isFooterVisible: boolean;
  /** The user watched no lot when that was last known: Home keeps no room for the list. */
  isWatchListEmpty?: boolean;
  /** How high the parts of pages were that load, by name: they get that room the next time. */
  partHeights?: { [name: string]: number };
}

export interface StorageDetails extends Pick<CommonDetails, 'ADD_USER_WATCHLIST_DETAILS'> {
  SET_IS_ONBOARDING_DISMISSED: { isOnboardingDismissed?: boolean };
  SET_IS_ANNOUNCEMENT_DISMISSED: { isWeeklyAuctionAnnouncementDismissed?: boolean };
  SET_IS_FOOTER_VISIBLE: { isFooterVisible?: boolean };
}

/** Of the page's own making: it carries `payload`, as those of the session do. */
export interface PartHeightAction {
  type: typeof SET_PART_HEIGHT;
  payload: { name: string; height: number };
}

const initialState: StorageState = {
  isOnboardingDismissed: false,
  isWeeklyAuctionAnnouncementDismissed: false,
  isFooterVisible: false,
};

export function storageReducer(
  state: StorageState = initialState,
  action: StoreAction<StorageDetails> | PartHeightAction,
): StorageState {
  switch (action.type) {
    case ActionTypes.SET_IS_ONBOARDING_DISMISSED:
      return { ...state, isOnboardingDismissed: Boolean(action.details?.isOnboardingDismissed) };
    case ActionTypes.SET_IS_ANNOUNCEMENT_DISMISSED:
      return {
        ...state,
        isWeeklyAuctionAnnouncementDismissed: Boolean(
          action.details?.isWeeklyAuctionAnnouncementDismissed,
        ),
      };
    case ActionTypes.SET_IS_FOOTER_VISIBLE:
      return { ...state, isFooterVisible: Boolean(action.details?.isFooterVisible) };
    case ActionTypes.ADD_USER_WATCHLIST_DETAILS: {
      const lotIds = action.details?.allLots?.watchlistLots?.lotIds;
      const isWatchListEmpty = lotIds ? lotIds.length === 0 : state.isWatchListEmpty;
      // Each change is written to the device.
      return isWatchListEmpty === state.isWatchListEmpty ? state : { ...state, isWatchListEmpty };
    }
    case SET_PART_HEIGHT: {
      const { name, height } = action.payload;
      if (state.partHeights?.[name] === height) return state;
      return { ...state, partHeights: { ...state.partHeights, [name]: height } };
    }
    default:
      return state;
  }
}
