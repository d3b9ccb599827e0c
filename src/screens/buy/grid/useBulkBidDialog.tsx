/*
 * Keeps one open flag for a lot and picks what it reveals: BulkBidModal for a signed-in user, a
 * sign-in prompt for a guest. The caller ties `open` to a button, and both dialogs close through
 * the same `close`.
 */
import { useState } from 'react';
import { useIsSessionActive } from '../../../auth/session/useIsSessionActive';
import { LotActionModalData } from '../../../config/lotActionModals';
import { FeatureFlagsEnum } from '../../../flags/featureFlag';
import useDecision from '../../../flags/useDecision';
import type { Lot } from '../../../types/lot';
import { ActionModal } from '../../../ui/orv/modals/ActionModal';
import { BulkBidModal } from '../../lot/bulk/BulkBidModal';
import { getLotCardProps } from '../../lot/card/getLotCardProps';
import { listViewGap } from '../listingSizes';

interface Place {
  /** Among the lots of the page, from 0. */
  index: number;
  /**
   * Reaches BulkBidModal as `isShownAbove`; the prompt for guests has no use for it.
   */
  isLastItem?: boolean;
}

/**
 * Lets a listed lot join the bids that are placed together, or asks a guest to sign in. Draw
 * `dialog` after the lot's card.
 */
export function useBulkBidDialog(lot: Lot, { index, isLastItem }: Place) {
  const { isLoggedIn } = useIsSessionActive();
  const isBulkBidding = useDecision(FeatureFlagsEnum.bulkBidding).decision.enabled;
  const [isOpen, setIsOpen] = useState(false);
  const { id, slug, title, price, numberOfBids } = getLotCardProps(lot);
  const { heading, subHeading, buttonTitle } = LotActionModalData.noLogin;
  const close = () => setIsOpen(false);
  // BulkBidModal is mounted on opening and dropped on closing, so state inside it starts afresh
  // each time. The prompt stays mounted and is steered by `isVisible`. With bulkBidding off, a
  // signed-in user gets `false`, which React draws as nothing.
  const dialog = isLoggedIn ? (
    isOpen &&
    isBulkBidding && (
      <BulkBidModal
        lotId={id}
        lotTitle={title}
        lotSlug={slug}
        lotPrice={price}
        lotNumberOfBids={numberOfBids}
        index={index}
        gap={listViewGap}
        isShownAbove={isLastItem}
        onClose={close}
      />
    )
  ) : (
    <ActionModal
      isVisible={isOpen}
      isSignInPrompt
      heading={heading}
      subHeading={subHeading}
      primaryButtonTitle={buttonTitle}
      closeModal={close}
    />
  );
  return { open: () => setIsOpen(true), dialog };
}
