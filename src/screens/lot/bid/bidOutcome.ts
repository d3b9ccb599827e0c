import { translationKeys } from '../../../i18n/i18n';
import { type Gradient, gradients } from '../../../ui/theme/tokens';
import type { UserLotType } from '../../../utils/lotStates';

const { bidConfirmation, messages } = translationKeys.singleLot.bid.bidKeys;
const { outbid, outbidDescription, congratulations, highest } = messages.bidMessage;

interface BidOutcome {
  /** Keys of texts. */
  title: string;
  subtitle?: string;
  gradient?: Gradient;
}

const isOutbid = { title: outbid, subtitle: outbidDescription, gradient: gradients.red };
const isWinning = { title: congratulations, subtitle: highest, gradient: gradients.blue };

const OUTCOMES: { [standing in UserLotType]?: BidOutcome } = {
  OUTBID: isOutbid,
  'EXTENDED OUTBID': isOutbid,
  WINNING: isWinning,
  'EXTENDED WINNING': isWinning,
  // Stands above the question for text messages, which the end of the lot leaves open.
  'COMPLETED WON': isWinning,
};

/** How the bid modal tells where the user stands. */
export function getBidOutcome(standing?: UserLotType): BidOutcome {
  return (standing && OUTCOMES[standing]) ?? { title: bidConfirmation };
}

export function isLeading(standing?: UserLotType): boolean {
  return standing === 'WINNING' || standing === 'EXTENDED WINNING';
}
