import { type ReactNode, useEffect, useRef, useState } from 'react';
import { useLoadRecaptcha } from '../../auth/captcha/useLoadRecaptcha';
import { useFeatureFlagBoot } from './useFeatureFlagBoot';
import { waitAtStart } from './waitAtStart';

interface Props {
  children: ReactNode;
  fallback?: ReactNode;
  /** What else the first screen needs: the stored session, the icons. */
  prepare?: () => Promise<unknown>;
  onBooted?: () => void;
}

/**
 * Holds everything back until the feature flags are here and the first screen can be drawn, but
 * no longer than a start may take: without a network the app starts with its defaults.
 */
export function InitializedApp({ children, fallback = null, prepare, onBooted }: Props) {
  const [isBooted, setIsBooted] = useState(false);
  const boot = useFeatureFlagBoot();
  const started = useRef<{ boot: () => Promise<void>; done: Promise<unknown> } | undefined>(
    undefined,
  );
  useLoadRecaptcha();

  useEffect(() => {
    // An effect that runs twice for one mount joins the start that is under way.
    if (started.current?.boot !== boot) {
      if (started.current) {
        console.warn(
          'Unbooting Feature Flags. Ensure no upstream rerenders are causing the app lifecycle to be restarted.',
        );
        setIsBooted(false);
      }
      const done = Promise.allSettled([
        waitAtStart(boot()),
        waitAtStart(prepare?.() ?? Promise.resolve()),
      ]);
      started.current = { boot, done };
    }
    let isMounted = true;
    started.current?.done.then(() => {
      if (isMounted) setIsBooted(true);
    });
    return () => {
      isMounted = false;
    };
  }, [boot, prepare]);

  useEffect(() => {
    if (isBooted) onBooted?.();
  }, [isBooted, onBooted]);

  return isBooted ? children : fallback;
}
