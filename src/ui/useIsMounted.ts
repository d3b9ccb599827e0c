import { type RefObject, useEffect, useRef } from 'react';

/** For what comes after an answer: a component that has gone must not act on its page any more. */
export function useIsMounted(): RefObject<boolean> {
  const isMounted = useRef(true);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return isMounted;
}
