import type { ComponentType } from 'react';
import { LoadFailed } from '../ui/LoadFailed';
import { lazyPart } from '../ui/lazyPart';
import { ScreenWrapper } from './ScreenWrapper';

function WaitingScreen({ onRetry }: { onRetry?: () => Promise<void> }) {
  if (!onRetry) return <ScreenWrapper isLoading />;
  return (
    <ScreenWrapper>
      <LoadFailed onRetry={onRetry} />
    </ScreenWrapper>
  );
}

/**
 * A screen that is fetched when it first opens, as
 * `lazyScreen(() => import('./Checkout').then((room) => room.default))`.
 */
export function lazyScreen<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  return lazyPart(load, WaitingScreen);
}
