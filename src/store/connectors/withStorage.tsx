/*
 * Builds the setters for a few small flags and for the height of a named part. Each setter only
 * dispatches an action, and `connect` hands them on together with the `storage` slice.
 */
import { ActionTypes, SET_PART_HEIGHT } from '../actionTypes';
import type { AppDispatch } from '../store';
import { connect } from './connect';

export const storageOperations = (dispatch: AppDispatch) => ({
  setIsOnboardingDismissed(isOnboardingDismissed: boolean) {
    dispatch({ type: ActionTypes.SET_IS_ONBOARDING_DISMISSED, details: { isOnboardingDismissed } });
  },
  setIsAnnouncementDismissed(isWeeklyAuctionAnnouncementDismissed: boolean) {
    dispatch({
      type: ActionTypes.SET_IS_ANNOUNCEMENT_DISMISSED,
      details: { isWeeklyAuctionAnnouncementDismissed },
    });
  },
  setIsFooterVisible(isFooterVisible: boolean) {
    dispatch({ type: ActionTypes.SET_IS_FOOTER_VISIBLE, details: { isFooterVisible } });
  },
  // This action carries its data in `payload` where the three flag actions use `details`, so
  // whoever handles it must read it from there.
  setPartHeight(name: string, height: number) {
    dispatch({ type: SET_PART_HEIGHT, payload: { name, height } });
  },
});

/** Gives `storage`, the flags that survive restarts, and the operations that set them. */
export const withStorage = connect('storage', (state) => state.storage, storageOperations);
