import { useState } from 'react';
import { useAction } from '../../../ui/useAction';
import { useIsMounted } from '../../../ui/useIsMounted';
import type { BidModalProps } from './BidModal';
import { isLeading } from './bidOutcome';

/**
 * Sends the chosen bid, and knows the standing that the modal tells: that of the last answer, or a
 * newer one that the page has heard of.
 */
export function useBidSubmit(props: BidModalProps, onAccepted: () => void) {
  const { userBid, userLotType, submitBid, onClose } = props;
  const [outcomeType, setOutcomeType] = useState(userLotType);
  const [followedType, setFollowedType] = useState(userLotType);
  const [hasWon, setHasWon] = useState(false);
  if (userLotType !== followedType) {
    setFollowedType(userLotType);
    if (userLotType) setOutcomeType(userLotType);
  }

  const isOpen = useIsMounted();

  const { run: submit } = useAction(async () => {
    if (!userBid) return;
    const answer = await submitBid(userBid);
    // Closing now would close a modal that was opened since.
    if (!isOpen.current) return;
    if (answer.type === 'CREDIT_LIMIT') {
      onClose();
    } else if (answer.success) {
      if (isLeading(answer.userLotType)) setHasWon(true);
      setOutcomeType(answer.userLotType ?? userLotType);
      onAccepted();
    }
  });

  return { outcomeType, hasWon, submit };
}
