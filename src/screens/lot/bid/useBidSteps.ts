import { useEffect, useState } from 'react';
import { useIsShown } from '../../../frame/useIsShown';
import { useIsMounted } from '../../../ui/useIsMounted';
import type { BidModalProps } from './BidModal';
import type { BidModalStep } from './bidModalSteps';
import { getBidOutcome, isLeading } from './bidOutcome';
import type { useBidEntry } from './useBidEntry';

/**
 * Leads from step to step: sends the chosen bid, and tells the standing of the last answer, or a
 * newer one that the page has heard of.
 */
export function useBidSteps(props: BidModalProps, entry: ReturnType<typeof useBidEntry>) {
  const { userBid, userLotType, lotType, smsConsent, submitBid, onClose } = props;
  const [outcomeType, setOutcomeType] = useState(userLotType);
  const [followedType, setFollowedType] = useState(userLotType);
  /** Stays the same when the consent is recorded: its form closes the modal. */
  const [wonStep, setWonStep] = useState<'won' | 'consent'>();
  if (userLotType !== followedType) {
    setFollowedType(userLotType);
    if (userLotType) setOutcomeType(userLotType);
  }
  // The outcome of a bid takes nothing that was chosen or typed since it went out.
  if (wonStep && (userBid || entry.customBidAmount)) setWonStep(undefined);
  const step: BidModalStep = wonStep ?? (userBid ? 'confirm' : 'entry');
  // Whoever leads already would take an amount for sent that only waits for its confirmation.
  const isToldLater = step === 'confirm' && isLeading(outcomeType);

  const isOpen = useIsMounted();
  const isShown = useIsShown();
  // What lies behind the modal tells how the lot ended. Its winner is still asked for text messages.
  const isWinnerAsked = step === 'consent' && userLotType === 'COMPLETED WON';
  const isOver = lotType?.startsWith('COMPLETED') && !isWinnerAsked;
  useEffect(() => {
    if (isOver) onClose();
  }, [isOver, onClose]);

  const submit = async () => {
    if (!userBid) return;
    entry.setCustomBidAmount('');
    const answer = await submitBid(userBid, isShown);
    // Closing now would close a modal that was opened since.
    if (!isOpen.current) return;
    if (answer.type === 'CREDIT_LIMIT') {
      onClose();
    } else if (answer.success) {
      if (isLeading(answer.userLotType)) setWonStep(smsConsent ? 'won' : 'consent');
      setOutcomeType(answer.userLotType ?? userLotType);
    }
  };

  return { step, outcome: getBidOutcome(isToldLater ? undefined : outcomeType), submit };
}
