/*
 * Draws the payment part of the settings: a header whose button opens the payment form, the stored
 * cards, and the form itself. Cards and shipping address come from the store, while loading them
 * is left to the parent, which hands down a loading flag and a fetch function. That one fetch
 * function goes to both the card list and the form. Messages travel upward through setError.
 */
import { useState } from 'react';
import { KeptRoom } from '../../../frame/KeptRoom';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import { accountOperations } from '../../../store/connectors/withAccount';
import { useAppSelector, useOperations } from '../../../store/hooks';
import type { SessionUser } from '../../../types/user';
import { EditPayment } from '../../paying/EditPayment';
import { PaymentForm } from '../../paying/PaymentForm';
import type { SetError } from '../useReports';
import { AccountInfoHeader } from './AccountInfoHeader';
import { useModal } from './useModal';

interface PaymentSectionProps {
  user: SessionUser;
  /**
   * Counts only while the store has no cards. A reload with cards present leaves them on screen
   * without a loading state.
   */
  areCardsLoading: boolean;
  fetchUserPaymentCards: () => Promise<void>;
  setError: SetError;
}

/** The user's cards, and the way to add one. */
export function PaymentSection(props: PaymentSectionProps) {
  const { user, areCardsLoading, fetchUserPaymentCards, setError } = props;
  const { getUserBiddingPower } = useOperations(accountOperations);
  const cards = useAppSelector(({ account }) => account.userData?.userCardDetails);
  const address = useAppSelector(({ account }) => account.userData?.shippingDetails);
  const { isOpen, open, close } = useModal();
  const [billingAsShipping, setBillingAsShipping] = useState(false);
  // While the switch is off this is false, and spreading false into the form's props adds nothing.
  // Once it is on, the names come from the user and the rest from the shipping address, with
  // postal_code handed on as zipCode. Without a stored address those fields are undefined.
  const billing = billingAsShipping && {
    givenName: user.firstName,
    familyName: user.lastName,
    addressLine1: address?.line1,
    addressLine2: address?.line2,
    city: address?.city,
    state: address?.state,
    zipCode: address?.postal_code,
    country: address?.country,
  };
  return (
    <>
      <AccountInfoHeader
        title={appI18n.string(
          translationKeys.Account.userProfilePage.userProfilePageKeys.paymentBilling,
        )}
        buttonTitle={appI18n.string(translationKeys.buttons.buttonKeys.addPayment)}
        onEdit={open}
        isIconHidden
      />
      <KeptRoom name="cards" isLoading={!cards && areCardsLoading} usualHeight={65}>
        <EditPayment userCards={cards} fetchUserPaymentCards={fetchUserPaymentCards} />
      </KeptRoom>
      <PaymentForm
        isVisible={isOpen}
        closeModal={() => {
          close();
          // The switch lives here and not in the form, so it would outlast a closed form. Without
          // this reset the next opening would start with the shipping address already filled in.
          setBillingAsShipping(false);
        }}
        setError={setError}
        userCards={cards}
        fetchUserPaymentCards={fetchUserPaymentCards}
        getUserBiddingPower={getUserBiddingPower}
        isSecondaryButtonHidden
        billingAsShipping={billingAsShipping}
        setBillingAsShipping={setBillingAsShipping}
        {...billing}
      />
    </>
  );
}
