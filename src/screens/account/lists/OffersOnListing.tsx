import type { Lot } from '../../../types/lot';
import { OrvAppModal } from '../../../ui/orv/modals/OrvAppModal';
import { Placeholder } from '../../Placeholder';

interface OffersOnListingProps {
  lot: Lot;
  onClose: () => void;
  /** An offer was answered: the list is another one. */
  onChange: () => void;
}

/** Where the seller will answer the offers on a listing. */
export function OffersOnListing({ lot, onClose }: OffersOnListingProps) {
  return (
    <OrvAppModal isVisible title={lot.title} onClose={onClose}>
      <Placeholder />
    </OrvAppModal>
  );
}
