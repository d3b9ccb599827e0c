/*
 * Tracks the signed-in user, whether a session is being set up, and the last session error. The
 * three fields change apart: setting a user neither ends the loading nor removes an earlier error,
 * so each needs its own action.
 */
import type { SessionUser } from '../../types/user';
import {
  CLEAR_SESSION,
  type ClearSessionAction,
  SET_SESSION,
  SET_SESSION_ERROR,
  SET_SESSION_LOADING,
} from '../actionTypes';
import type { LoadError } from './loadError';

export interface SessionStateProps {
  /** A session is being set up. */
  isLoading: boolean;
  user: SessionUser | null;
  error: LoadError | null;
}

export type SessionActionProps =
  | { type: typeof SET_SESSION; payload: SessionUser }
  | ClearSessionAction
  | { type: typeof SET_SESSION_LOADING; payload: boolean }
  | { type: typeof SET_SESSION_ERROR; payload: LoadError };

export const initialSession: SessionStateProps = { isLoading: false, user: null, error: null };

export function sessionReducer(
  state: SessionStateProps = initialSession,
  action: SessionActionProps,
): SessionStateProps {
  switch (action.type) {
    case SET_SESSION:
      return { ...state, user: action.payload };
    case CLEAR_SESSION:
      // An error set before stays readable after the user is gone, and a running setup stays
      // marked as loading.
      return { ...state, user: null };
    case SET_SESSION_LOADING:
      return { ...state, isLoading: action.payload };
    case SET_SESSION_ERROR: {
      // Picking the two fields keeps anything else on the payload out of the state.
      const { showError, errorMessage } = action.payload;
      return { ...state, error: { showError, errorMessage } };
    }
    default:
      return state;
  }
}
