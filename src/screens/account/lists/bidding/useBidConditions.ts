import { useCallback, useEffect, useState } from 'react';
import { OrvPageLinks } from '../../../../config/pageLinks';
import { appI18n, translationKeys } from '../../../../i18n/i18n';
import { accountOperations } from '../../../../store/connectors/withAccount';
import { useAppStore, useOperations } from '../../../../store/hooks';
import { GoToURL } from '../../../../ui/urlOpener';
import { checkIfUserHasShipping } from '../../../../utils/eligibility';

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
export function useBidConditions() {
  const store = useAppStore();
  const { getUserShippingDetails, fetchUserPaymentCards } = useOperations(accountOperations);
  const [missing, setMissing] = useState<keyof typeof prompts>('shipping');
  const [isVisible, setIsVisible] = useState(false);
  const closeModal = useCallback(() => setIsVisible(false), []);

  // Nobody has to wait for them who wants to bid in the last second.
  useEffect(() => {
    getUserShippingDetails();
    fetchUserPaymentCards();
  }, [getUserShippingDetails, fetchUserPaymentCards]);

  const ask = (what: keyof typeof prompts) => {
    setMissing(what);
    setIsVisible(true);
    return false;
  };

  /** What the store lacks may have been added since. */
  const canOpenBidModal = async (): Promise<boolean> => {
    const { shippingDetails, userCardDetails } = store.getState().account.userData ?? {};
    const hasShipping =
      checkIfUserHasShipping(shippingDetails) || (await getUserShippingDetails()).success;
    if (!hasShipping) return ask('shipping');
    const hasCard = userCardDetails?.length || (await fetchUserPaymentCards());
    return hasCard ? true : ask('payment');
  };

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
