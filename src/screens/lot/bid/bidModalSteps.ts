/*
 * Gives the bid modal's main button its translated title and its test id for the current step. A
 * fixed table holds text keys and id stems; getPrimaryButton looks up the step, translates the key
 * and appends the lot's title to the stem.
 */
import { OrvDataTextId } from '../../../config/testIds';
import { FeatureFlagsEnum } from '../../../flags/featureFlag';
import { decide } from '../../../flags/useDecision';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { formatTestId } from '../../../utils/testIds';

/**
 * An amount is entered, then confirmed. Whoever leads by it is asked for text messages, unless they
 * have agreed to them already.
 */
export type BidModalStep = 'entry' | 'confirm' | 'consent' | 'won';

const { buttonText, confirmBid, confirmBidVariation } = translationKeys.singleLot.bid.bidKeys;
const buttonKeys = translationKeys.buttons.buttonKeys;
const { placeBidButton, bidModal } = OrvDataTextId.singleItemPage;

/**
 * Decided once, when the module loads, so the wording of the confirm button doesn't change while
 * the modal is in use.
 */
const { enabled: isYourBid } = decide(FeatureFlagsEnum.userPlacedBidABTest).decision;

const BUTTONS: Record<BidModalStep, { title: string; testId: string }> = {
  entry: { title: buttonText, testId: placeBidButton },
  confirm: { title: isYourBid ? confirmBidVariation : confirmBid, testId: bidModal.confirmBid },
  consent: { title: buttonKeys.acceptAndContinue, testId: bidModal.phoneInputAcceptAndContinue },
  won: { title: buttonKeys.continue, testId: bidModal.confirmBid },
};

export function getPrimaryButton(step: BidModalStep, lotTitle: string) {
  const { title, testId } = BUTTONS[step];
  return {
    primaryButtonTitle: appI18n.string(title),
    primaryButtonTestId: formatTestId(`${testId}-${lotTitle}`),
  };
}
