import {
  createContext,
  type ReactNode,
  useCallback,
  useContext,
  useEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { logFailure } from '../../api/http/failures';
import { LoadFailed } from '../../ui/LoadFailed';
import { lazyPart } from '../../ui/lazyPart';
import { ModalFrame } from '../../ui/orv/modals/ModalFrame';
import { useAuthProvider } from '../session/AuthProvider';
import type { StepUpModalProps } from './StepUpModal';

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

interface StepUpContextValue {
  isStepUpModalOpen: boolean;
  /** Asks the user to prove who they are, and runs the action when they have. */
  openStepUpModal: (action: () => unknown) => void;
}

const StepUpContext = createContext<StepUpContextValue | undefined>(undefined);

export function useStepUpProvider(): StepUpContextValue {
  const value = useContext(StepUpContext);
  if (!value) throw new Error('useAuthProvider must be used within an AuthProvider');
  return value;
}

/** Holds the one step-up window of the app. */
export function StepUpProvider({ children }: { children: ReactNode }) {
  const { user } = useAuthProvider();
  const [isOpen, setIsOpen] = useState(false);
  const [wasOpened, setWasOpened] = useState(false);
  const pendingAction = useRef<(() => unknown) | undefined>(undefined);

  const openStepUpModal = useCallback((action: () => unknown) => {
    pendingAction.current = action;
    setWasOpened(true);
    setIsOpen(true);
  }, []);
  const close = useCallback(() => setIsOpen(false), []);
  const isSignedIn = user !== null;
  // What one user wanted to do mustn't happen to the account of the next.
  useEffect(() => {
    if (!isSignedIn) close();
  }, [isSignedIn, close]);
  const finish = useCallback(async () => {
    setIsOpen(false);
    try {
      await pendingAction.current?.();
    } catch (error) {
      // Its caller has long had an answer.
      logFailure('The action after a step-up', error);
    }
  }, []);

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
