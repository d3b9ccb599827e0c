import { useEffect, useRef } from 'react';
import { useAppSelector } from '../../store/hooks';
import { selectIsSessionLoading, selectUser } from './selectors';

/** Calls back when a sign-in was accepted, but its user could not be loaded. */
export function useSessionFailure(onFailure: () => void): void {
  const isLoading = useAppSelector(selectIsSessionLoading);
  const userId = useAppSelector(selectUser)?.id;
  const wasLoading = useRef(false);
  const callback = useRef(onFailure);
  useEffect(() => {
    callback.current = onFailure;
  });

  useEffect(() => {
    if (wasLoading.current && !isLoading && !userId) callback.current();
    wasLoading.current = isLoading;
  }, [isLoading, userId]);
}
