/*
 * Checks before bidding that the user has a shipping address and a card, and supplies the prompt
 * for the missing one. Both are requested on mount to fill the store; a press on the bid button
 * then reads the store and asks again only for what it lacks. A check that fails without a clear
 * result is reported as an error instead.
 */
import { useCallback, useEffect, useState } from 'react';
import { ToasterType } from '../../../../config/enums';
import { OrvPageLinks } from '../../../../config/pageLinks';
import { appI18n, translationKeys } from '../../../../i18n/i18n';
import { commonOperations } from '../../../../store/connectors/withCommon';
import { useAppStore, useOperations } from '../../../../store/hooks';
import { GoToURL } from '../../../../ui/urlOpener';
import type { SetError } from '../../useReports';

const { bidErrorMessages } = translationKeys.singleLot.bid.bidKeys.error;
const { buttonKeys } = translationKeys.buttons;

const prompts = {
  shipping: {
    heading: appI18n.string(bidErrorMessages.noShippingHeading),
    subHeading: appI18n.string(bidErrorMessages.noShippingSubheading),
    primaryButtonTitle: appI18n.string(buttonKeys.addShippingAddress),
  },
  payment: {
    heading: appI18n.string(bidErrorMessages.noPaymentHeading),
    subHeading: appI18n.string(bidErrorMessages.noPaymentSubheading),
    primaryButtonTitle: appI18n.string(buttonKeys.addPayment),
  },
};

/** What a bidder must have: an address and a card. The prompt tells what is missing. */
export function useBidConditions(setError: SetError) {
  const store = useAppStore();
  const { checkUserShippingDetails, checkUserPaymentCards } = useOperations(commonOperations);
  // The starting value is not seen, since the prompt stays hidden until a check has named what is
  // missing.
  const [missing, setMissing] = useState<keyof typeof prompts>('shipping');
  const [isVisible, setIsVisible] = useState(false);
  const closeModal = useCallback(() => setIsVisible(false), []);

  // Nobody has to wait for them who wants to bid in the last second.
  useEffect(() => {
    checkUserShippingDetails();
    checkUserPaymentCards();
  }, [checkUserShippingDetails, checkUserPaymentCards]);

  /** What the store lacks may have been added since. */
  const canOpenBidModal = async (): Promise<boolean> => {
    // Read at the moment of the press, so it includes answers that came after the last render.
    const { hasShipping, hasPayment } = store.getState().common;
    const conditions = [
      { name: 'shipping', isMet: hasShipping, check: checkUserShippingDetails },
      { name: 'payment', isMet: hasPayment, check: checkUserPaymentCards },
    ] as const;
    // Goes in order and stops at the first gap. A user who lacks both hears of the address first,
    // and the card is not asked for.
    for (const { name, isMet, check } of conditions) {
      // With an address in the store but no card, this sends one request, for the cards.
      const { success, isUnknown } = isMet ? { success: true } : await check();
      if (success) continue;
      if (isUnknown) setError(ToasterType.error);
      else {
        setMissing(name);
        setIsVisible(true);
      }
      return false;
    }
    return true;
  };

  // The prompt is closed first, so it does not stand there when the user comes back.
  const goToSettings = () => {
    closeModal();
    GoToURL(OrvPageLinks.accountSettings)();
  };
  const prompt = {
    ...prompts[missing],
    isVisible,
    closeModal,
    onPrimaryButtonPress: goToSettings,
  };
  return { canOpenBidModal, prompt };
}
