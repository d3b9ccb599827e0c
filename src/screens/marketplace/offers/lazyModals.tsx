import { LoadFailed } from '../../../ui/LoadFailed';
import { lazyPart } from '../../../ui/lazyPart';
import { OrvAppModal } from '../../../ui/orv/modals/OrvAppModal';

interface WaitingProps {
  isVisible: boolean;
  onClose: () => void;
  onRetry?: () => Promise<void>;
}

function WaitingModal({ isVisible, onClose, onRetry }: WaitingProps) {
  // A modal that comes a moment later needs no other one before it.
  return onRetry ? (
    <OrvAppModal isVisible={isVisible} onClose={onClose}>
      <LoadFailed onRetry={onRetry} />
    </OrvAppModal>
  ) : null;
}

/**
 * The import yields a module, so `then` picks the named component out of it.
 */
export const CounterofferModal = lazyPart(
  () => import('./CounterofferModal').then((room) => room.CounterofferModal),
  WaitingModal,
);

export const ManageOfferModal = lazyPart(
  () => import('./ManageOfferModal').then((room) => room.ManageOfferModal),
  WaitingModal,
);
