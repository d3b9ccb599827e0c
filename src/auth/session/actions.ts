/*
 * Builds the plain actions that change the session in the store; `as const` keeps their fields
 * readonly and their types narrow.
 */
import {
  CLEAR_SESSION,
  SET_SESSION,
  SET_SESSION_ERROR,
  SET_SESSION_LOADING,
} from '../../store/actionTypes';
import type { LoadError } from '../../store/slices/loadError';
import type { SessionUser } from '../../types/user';

export const setSession = (user: SessionUser) => ({ type: SET_SESSION, payload: user }) as const;

export const clearSession = () => ({ type: CLEAR_SESSION }) as const;

export const setSessionLoading = (isLoading: boolean) =>
  ({ type: SET_SESSION_LOADING, payload: isLoading }) as const;

/**
 * Picks the two fields, so anything else on the given object stays out of the action.
 */
export const setSessionError = ({ showError, errorMessage }: LoadError) =>
  ({ type: SET_SESSION_ERROR, payload: { showError, errorMessage } }) as const;
