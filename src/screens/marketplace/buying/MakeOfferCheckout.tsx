/*
 * Puts the modal around an offer and drives it by one value, the current step. useMakeOffer owns
 * that step and the inputs, makeOfferTexts supplies the step's title, button, test id and way
 * back, and MakeOfferStepView draws the body. The main button calls the same press function at
 * each step, so what it does is decided in the hook.
 */
import { StyleSheet, View } from 'react-native';
import { OrvDataTextId } from '../../../config/testIds';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import { GradientBar } from '../../../ui/GradientBar';
import { OrvAppModal } from '../../../ui/orv/modals/OrvAppModal';
import { type Gradient, gradients } from '../../../ui/theme/tokens';
import { formatTestId } from '../../../utils/testIds';
import { MakeOfferStepView, type PaymentInputs } from './MakeOfferStepView';
import { type MakeOfferStep, makeOfferTexts } from './makeOfferSteps';
import { type MakeOfferOptions, useMakeOffer } from './useMakeOffer';

/**
 * The balance is left out because it is read from payment, which keeps a single source for it.
 */
interface MakeOfferCheckoutProps extends Omit<MakeOfferOptions, 'accountBalance'> {
  isVisible: boolean;
  lotTitle?: string;
  payment: PaymentInputs;
}

const { makeOfferModalCloseButton } = OrvDataTextId.marketPlaceItemPage.makeOfferModal;

/**
 * Steps without an entry get no coloured bar.
 */
const bands: { [step in MakeOfferStep]?: Gradient } = {
  OFFER_CREATED: gradients.green,
  OFFER_DECLINED: gradients.red,
};

/**
 * Offers less than a listing costs: the amount, the card, a last look, and what became of it. Mount
 * it only while it is open, so that it opens afresh.
 */
export function MakeOfferCheckout(props: MakeOfferCheckoutProps) {
  const { lotTitle = '', listingPrice, offersRemaining, payment, defaultCard } = props;
  const { isSending, closeModal } = props;
  // accountBalance comes after the spread so that the value from payment is the one used.
  const offer = useMakeOffer({ ...props, accountBalance: payment.accountBalance });
  const { step, setStep } = offer;
  const { title, button, testId, back } = makeOfferTexts[step];
  // Just a count of exactly 0 counts as the last offer; an unknown count doesn't. This changes the
  // button's title, while its test id still follows the step.
  const isLastOffer = step === 'OFFER_DECLINED' && offersRemaining === 0;
  const band = bands[step];

  // While an offer is being sent, going back and editing are both barred, so the step can't be
  // changed from here under a running request. Editing is offered in the review alone and leads
  // straight to the amount, past the payment step.
  return (
    <OrvAppModal
      isVisible={props.isVisible}
      title={appI18n.string(title)}
      onClose={closeModal}
      closeButtonTestId={formatTestId(`${makeOfferModalCloseButton}-${lotTitle}`)}
      onBack={back && !isSending ? () => setStep(back) : undefined}
      primaryButtonTitle={appI18n.string(
        isLastOffer ? translationKeys.fixedPrice.actions.buyNow : button,
      )}
      onPrimaryButtonPress={offer.press}
      isPrimaryButtonDisabled={offer.isDisabled}
      primaryButtonTestId={testId && formatTestId(`${testId}-${lotTitle}`)}
      secondaryButtonTitle={appI18n.string(translationKeys.ActionItems.edit)}
      onSecondaryButtonPress={() => setStep('MAKE_OFFER')}
      isSecondaryButtonHidden={step !== 'REVIEW_OFFER'}
      isSecondaryButtonDisabled={isSending}
    >
      {band ? <GradientBar gradient={band} style={styles.band} /> : null}
      <View style={styles.content}>
        <MakeOfferStepView {...{ offer, listingPrice, offersRemaining, payment, defaultCard }} />
      </View>
    </OrvAppModal>
  );
}

const styles = StyleSheet.create({
  band: { width: '100%', height: 4 },
  content: { padding: 16 },
});
