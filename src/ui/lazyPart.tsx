import { type ComponentType, useCallback, useEffect, useState } from 'react';

interface WaitingProps {
  /** Given when the part could not be fetched: fetches it again. */
  onRetry?: () => Promise<void>;
}

/**
 * A part of the app that is fetched when it is first drawn, as
 * `lazyPart(() => import('./Map').then((part) => part.Map), Waiting)`. Without a network that can
 * fail: `Waiting` stands in its place until it is there, with the part's own props.
 */
export function lazyPart<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  Waiting: ComponentType<Props & WaitingProps>,
) {
  let Part: ComponentType<Props> | undefined;

  function LazyPart(props: Props) {
    const [state, setState] = useState<'loading' | 'loaded' | 'failed'>(
      Part ? 'loaded' : 'loading',
    );
    const fetch = useCallback(async () => {
      setState('loading');
      try {
        await LazyPart.prefetch();
        setState('loaded');
      } catch (error) {
        console.error('A part of the app is missing', error);
        setState('failed');
      }
    }, []);
    useEffect(() => {
      if (!Part) fetch();
    }, [fetch]);

    if (state === 'loaded' && Part) return <Part {...props} />;
    return <Waiting {...props} onRetry={state === 'failed' ? fetch : undefined} />;
  }

  /** Fetches the part before it is drawn, which then takes no waiting. */
  LazyPart.prefetch = async () => {
    Part ??= await load();
  };
  return LazyPart;
}
