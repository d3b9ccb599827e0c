import { onlineManager } from '@tanstack/react-query';
import { useCallback, useEffect, useRef } from 'react';
import { onMessagesMissed } from '../platform/liveUpdates';
import { useWhileShown } from './useWhileShown';

/**
 * Runs `load` when the screen is shown, and again after every gap in which live messages were lost:
 * the screen was hidden, the app in the background, or the connection down. For screens only: one
 * that asks for all its lots spares their cards as many requests. Keep `load` stable: another one
 * runs at once.
 */
export function useLoadWhenShown(load: () => void): void {
  useWhileShown(
    useCallback(() => {
      load();
      const ends = [
        onMessagesMissed(load),
        // The live connection takes a few seconds more to come back.
        onlineManager.subscribe((isOnline) => {
          if (isOnline) load();
        }),
      ];
      return () => {
        for (const end of ends) end();
      };
    }, [load]),
  );
}

/** The same without the first time, for screens that then load in another way. */
export function useAfterGap(askAgain: () => void): void {
  const newest = useRef(askAgain);
  useEffect(() => {
    newest.current = askAgain;
  }, [askAgain]);
  const wasShown = useRef(false);
  useLoadWhenShown(
    useCallback(() => {
      if (wasShown.current) newest.current();
      wasShown.current = true;
    }, []),
  );
}
