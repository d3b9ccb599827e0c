/*
 * Offers payment by bank debit and holds the window for linking an account. Without an account, it
 * leads to the checkout in a browser; with one, it shows a preview whose edit button opens the
 * window. The account belongs to the parent and changes through `setAccount`, while the window and
 * the presence of its form are local state. A refused secret makes the form disappear until the
 * order has been loaded again.
 */
import { useState } from 'react';
import { appI18n } from '../../../../../i18n/i18n';
import { translationKeys } from '../../../../../i18n/laterTexts';
import type { BankAccount } from '../../../../../platform/payments/bank';
import { LoadFailed } from '../../../../../ui/LoadFailed';
import { lazyPart } from '../../../../../ui/lazyPart';
import { OrvContentLoader } from '../../../../../ui/orv/loaders/OrvContentLoader';
import { OrvModal } from '../../../../../ui/orv/modals/OrvModal';
import { OrvText } from '../../../../../ui/orv/OrvText';
import { OrvTouchableOpacity } from '../../../../../ui/orv/OrvTouchableOpacity';
import { paymentStyles } from '../../../../paying/paymentStyles';
import { PaymentOption, type PaymentOptionProps } from '../PaymentOption';
import { ACHCardPreview } from './ACHCardPreview';

interface ACHDebitSectionProps extends PaymentOptionProps {
  /** The bank account that pays, once one is linked. */
  account?: BankAccount;
  setAccount: (account?: BankAccount) => void;
  /** Pays on the site's own checkout, in a browser. */
  addACHAccountHandler: () => void;
  /** The secret for linking an account. */
  achClientId?: string;
  returnURL: string;
  reloadCheckoutData: () => Promise<unknown>;
}

const keys = translationKeys.checkout.payment.debit;

/**
 * The form's code is loaded on its first render, so a buyer who never opens the window does not
 * load it from here. With `onRetry` the placeholder offers another try; without it, it shows a
 * loader.
 */
const BankForm = lazyPart(
  () => import('./ACHDebitStripe').then((form) => form.ACHDebitStripe),
  ({ onRetry }) => (onRetry ? <LoadFailed onRetry={onRetry} /> : <OrvContentLoader />),
);

/** Debits the buyer's bank account. */
export function ACHDebitSection(props: ACHDebitSectionProps) {
  const { account, isLoading, isLocked, achClientId, reloadCheckoutData } = props;
  const [isLinking, setIsLinking] = useState(false);
  // Starts true and is false just while the order is reloaded. It is kept apart from `isLinking`,
  // since the window may be closed in the meantime.
  const [isFormThere, setIsFormThere] = useState(true);

  // Removes the form, waits for the order, then puts the form back. The order matters: a form left
  // in place would still hold the refused secret, while a new one mounts with the `achClientId`
  // that the parent passes by then.
  const reloadForm = async () => {
    setIsFormThere(false);
    await reloadCheckoutData();
    setIsFormThere(true);
  };

  // The window stands beside the section, not inside it, so it does not depend on the section
  // being open. It is unmounted when `isLinking` turns false, and whatever was typed goes with it.
  // `setIsLinking` is passed as `onClose` directly and takes the value that the window reports.
  return (
    <>
      <PaymentOption {...props} title={appI18n.string(keys.heading)} icon="ach-debit">
        {account ? (
          <ACHCardPreview editACH={() => setIsLinking(true)} />
        ) : (
          <>
            <OrvText style={paymentStyles.text}>{appI18n.string(keys.avoidCCFees)}</OrvText>
            <OrvTouchableOpacity
              onPress={props.addACHAccountHandler}
              disabled={isLocked || isLoading}
              style={paymentStyles.linkArea}
            >
              <OrvText style={paymentStyles.link}>
                {appI18n.string(translationKeys.buttons.buttonKeys.openInBrowser)}
              </OrvText>
            </OrvTouchableOpacity>
            <OrvText style={paymentStyles.note}>{appI18n.string(keys.achHelperText)}</OrvText>
          </>
        )}
      </PaymentOption>
      {isLinking ? (
        <OrvModal state onClose={setIsLinking}>
          {achClientId && isFormThere ? (
            <BankForm
              clientSecret={achClientId}
              returnURL={props.returnURL}
              setACHCard={props.setAccount}
              closeModal={() => setIsLinking(false)}
              setTriggerReloadStripe={reloadForm}
            />
          ) : null}
        </OrvModal>
      ) : null}
    </>
  );
}
