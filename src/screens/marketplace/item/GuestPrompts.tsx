/*
 * Shows a guest the prompt that fits what they tried to do. The names in the table are compared
 * with the name of the opened modal, so they have to stay the same as in ItemModal.
 */
import { useIsInFront } from '../../../frame/useIsInFront';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import { ActionModal } from '../../../ui/orv/modals/ActionModal';

const { error } = translationKeys.fixedPrice.checkout;
const prompts = {
  buyNow: { heading: error.noLoginBuyErrorHeading, subHeading: error.noLoginBuyErrorSubheading },
  makeOffer: {
    heading: error.noLoginOfferErrorHeading,
    subHeading: error.noLoginOfferErrorSubheading,
  },
};

export type GuestPrompt = keyof typeof prompts;

interface GuestPromptsProps {
  opened?: string;
  close: () => void;
}

/** Ask a guest to sign in before a listing is bought or an offer made. */
export function GuestPrompts({ opened, close }: GuestPromptsProps) {
  const isInFront = useIsInFront();
  // Both prompts are rendered all the time and only their visibility changes. One at most is
  // visible, and none if "opened" is another name, such as "buyerOffers".
  return Object.entries(prompts).map(([name, { heading, subHeading }]) => (
    <ActionModal
      key={name}
      isVisible={isInFront && opened === name}
      heading={appI18n.string(heading)}
      subHeading={appI18n.string(subHeading)}
      primaryButtonTitle={appI18n.string(translationKeys.singleLot.signIn)}
      isSignInPrompt
      closeModal={close}
    />
  ));
}
