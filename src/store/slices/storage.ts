import { ActionTypes, type StoreAction } from '../actionTypes';

/** What the user has seen and put away. It survives restarts and sign-outs. */
export interface StorageState {
  isOnboardingDismissed: boolean;
  isWeeklyAuctionAnnouncementDismissed: boolean;
  isFooterVisible: boolean;
}

export interface StorageDetails {
  SET_IS_ONBOARDING_DISMISSED: { isOnboardingDismissed?: boolean };
  SET_IS_ANNOUNCEMENT_DISMISSED: { isWeeklyAuctionAnnouncementDismissed?: boolean };
  SET_IS_FOOTER_VISIBLE: { isFooterVisible?: boolean };
}

const initialState: StorageState = {
  isOnboardingDismissed: false,
  isWeeklyAuctionAnnouncementDismissed: false,
  isFooterVisible: false,
};

export function storageReducer(
  state: StorageState = initialState,
  action: StoreAction<StorageDetails>,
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
    default:
      return state;
  }
}
