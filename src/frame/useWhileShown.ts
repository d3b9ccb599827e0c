import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { getAppState, onAppStateChange } from '../platform/appState';

/**
 * Runs `start` while the screen is in front and the app is open, and afterwards what it returned.
 * For timers and live updates, which nobody sees on a hidden screen. Keep `start` stable
 * (`useCallback`): another one takes its place.
 */
export function useWhileShown(start: () => () => void): void {
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    let stop: (() => void) | undefined;
    let isInFront = navigation?.isFocused() ?? true;
    // It is not always known before the first change.
    let isAppOpen = getAppState() !== 'background';
    const update = () => {
      if (isInFront && isAppOpen) {
        stop ??= start();
      } else {
        stop?.();
        stop = undefined;
      }
    };
    const ends = [
      navigation?.addListener('focus', () => {
        isInFront = true;
        update();
      }),
      navigation?.addListener('blur', () => {
        isInFront = false;
        update();
      }),
      onAppStateChange((state) => {
        isAppOpen = state === 'active';
        update();
      }),
    ];
    update();
    return () => {
      for (const end of ends) end?.();
      stop?.();
    };
  }, [navigation, start]);
}
