// Saving the context's file makes a new context, but compiled code would keep the old one's provider.
'use no memo';

import { type ReactNode, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { LoadFailed } from '../../ui/LoadFailed';
import { lazyPart } from '../../ui/lazyPart';
import { ModalFrame } from '../../ui/orv/modals/ModalFrame';
import { useAuthProvider } from '../session/useAuthProvider';
import type { StepUpModalProps } from './StepUpModal';
import { StepUpContext, type StepUpContextValue } from './useStepUpProvider';

/**
 * Shows nothing unless there is a way to retry. The frame can still be closed, which drops the
 * waiting action.
 */
function MissingModal({ isOpen, onClose, onRetry }: StepUpModalProps & { onRetry?: () => void }) {
  if (!onRetry) return null;
  return (
    <ModalFrame isVisible={isOpen} onRequestClose={onClose} size="prompt">
      <LoadFailed onRetry={onRetry} />
    </ModalFrame>
  );
}

// Few people ever see it.
const StepUpModal = lazyPart(
  () => import('./StepUpModal').then((module) => module.StepUpModal),
  MissingModal,
);

/**
 * An action waiting for the proof. Calling either one settles the promise its caller holds.
 */
interface Pending {
  run: () => void;
  drop: () => void;
}

/** Holds the one step-up window of the app. */
export function StepUpProvider({ children }: { children: ReactNode }) {
  const { user } = useAuthProvider();
  const [isOpen, setIsOpen] = useState(false);
  // Stays true after the first opening, so that the window's code isn't asked for earlier, and the
  // window remains mounted when closed.
  const [wasOpened, setWasOpened] = useState(false);
  const pending = useRef<Pending>(undefined);

  const openStepUpModal: StepUpContextValue['openStepUpModal'] = useCallback((action) => {
    // Only one action waits at a time. The older one settles with undefined, so its caller isn't
    // left waiting.
    pending.current?.drop();
    setWasOpened(true);
    setIsOpen(true);
    return new Promise((resolve) => {
      // Resolving with the action's own promise hands its result or its failure to the caller.
      pending.current = { run: () => resolve(action()), drop: () => resolve(undefined) };
    });
  }, []);
  // May run again after `finish`: a promise settles only once, so a `drop` that follows `run`
  // changes nothing.
  const close = useCallback(() => {
    setIsOpen(false);
    pending.current?.drop();
    pending.current = undefined;
  }, []);
  const isSignedIn = user !== null;
  // What one user wanted to do mustn't happen to the account of the next.
  useEffect(() => {
    if (!isSignedIn) close();
  }, [isSignedIn, close]);
  const finish = useCallback(() => {
    // Has to come before `close`, which would drop the action instead.
    pending.current?.run();
    close();
  }, [close]);

  const value = useMemo(
    () => ({ isStepUpModalOpen: isOpen, openStepUpModal }),
    [isOpen, openStepUpModal],
  );
  return (
    <StepUpContext value={value}>
      {children}
      {wasOpened ? (
        <StepUpModal
          isOpen={isOpen}
          onClose={close}
          onFinished={finish}
          email={user?.email ?? ''}
        />
      ) : null}
    </StepUpContext>
  );
}
