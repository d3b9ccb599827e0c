/*
 * Shows the window for buying a listing and works out from its props which step it is on: to
 * confirm, bought, refused or waiting. The step is not stored but derived on each render, and it
 * picks the title, the button and the body together. The parent sends the purchase through buyNow
 * and hands back isBuying, outcome and purchase, so a window opened later can show what an earlier
 * one began.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { AppTabScreenNames, OrvPageLinks } from '../../../config/pageLinks';
import { PageNames } from '../../../config/pageNames';
import { OrvDataTextId } from '../../../config/testIds';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import { GradientBar } from '../../../ui/GradientBar';
import { OrvAppModal } from '../../../ui/orv/modals/OrvAppModal';
import { fontSize, fontWeight, gradients } from '../../../ui/theme/tokens';
import { GoToURL } from '../../../ui/urlOpener';
import { formatTestId } from '../../../utils/testIds';
import {
  type BuyNowOutcome,
  type BuyNowStep,
  buyNowTexts,
  getStepAfterPurchase,
  type Purchase,
} from './buyNowSteps';
import { ListingPriceView } from './ListingPriceView';
import {
  BuyAccepted,
  BuyNowGenericError,
  BuyNowPaymentError,
  BuyNowPriceChangeError,
  getRefusal,
  WaitingForOutcome,
} from './ResultText';
import { useSeenPrice } from './useSeenPrice';

interface BuyNowCheckoutProps {
  isVisible: boolean;
  listingPrice?: number;
  /** In percent. */
  buyerPremium?: number;
  lotTitle?: string;
  buyNow: (price: number) => void;
  /** A purchase is on its way: from here, or from a window that was closed since. */
  isBuying: boolean;
  /** What became of it. */
  outcome?: BuyNowOutcome;
  /** What was bought. */
  purchase?: Purchase;
  closeModal: () => void;
}

interface Tabs {
  navigate: (tab: string, params: object) => void;
}

const { buyNowModalCloseButton, reviewAndConfirmButton } =
  OrvDataTextId.marketPlaceItemPage.buyNowModal;

/** Buys a listing at its price. Mount it only while it is open, so that it opens afresh. */
export function BuyNowCheckout(props: BuyNowCheckoutProps) {
  const { listingPrice, lotTitle = '', isBuying, outcome, purchase, closeModal } = props;
  const order = purchase?.order;
  const navigation = useNavigation<Tabs>();
  const { hasPriceChanged } = useSeenPrice(listingPrice);
  // A new price matters only before sending. While a purchase is on its way, the step stays
  // BUY_NOW with its button off.
  const firstStep = hasPriceChanged && !isBuying ? 'PRICE_CHANGED' : 'BUY_NOW';
  const stepOfOutcome = outcome ? getStepAfterPurchase(outcome) : firstStep;
  // A known purchase wins over the outcome, and an outcome over a changed price: with `purchase`
  // set, even a refusal ends as ORDER_SUCCESS.
  const step = purchase ? 'ORDER_SUCCESS' : stepOfOutcome;
  // Comparing with undefined lets 0 count as a price. The other steps keep their button, which
  // just closes or leads elsewhere.
  const isOff = step === 'BUY_NOW' && (isBuying || listingPrice === undefined);
  const buy = () => {
    if (listingPrice !== undefined) props.buyNow(listingPrice);
  };

  // With `initial: false` the first screen of the Account tab stays beneath the checkout, so going
  // back leads there.
  const goToCheckout = () => {
    closeModal();
    navigation.navigate(AppTabScreenNames.Account, {
      screen: PageNames.checkout,
      params: { orderId: order },
      initial: false,
    });
  };
  // The Record type makes the compiler ask for an action for each step. GoToURL gives back the
  // handler and is not itself the press.
  const press: Record<BuyNowStep, () => void> = {
    BUY_NOW: buy,
    ORDER_SUCCESS: order ? goToCheckout : GoToURL(OrvPageLinks.accountPurchases),
    PAYMENT_DECLINED: GoToURL(OrvPageLinks.accountSettings),
    PRICE_CHANGED: closeModal,
    MISSING_VERIFIED_TIN: GoToURL(OrvPageLinks.sellerTinForm),
    UNKNOWN_ERROR: closeModal,
    OUTCOME_UNKNOWN: closeModal,
  };
  const { title, button } = buyNowTexts[step];
  // A purchase can be known without its order. There is no checkout to open then, so the button's
  // text and its action both turn to the purchases.
  const isOrderMissing = step === 'ORDER_SUCCESS' && !order;

  return (
    <OrvAppModal
      isVisible={props.isVisible}
      title={appI18n.string(title)}
      onClose={closeModal}
      closeButtonTestId={formatTestId(`${buyNowModalCloseButton}-${lotTitle}`)}
      primaryButtonTitle={appI18n.string(
        isOrderMissing ? translationKeys.fixedPrice.checkout.purchases : button,
      )}
      onPrimaryButtonPress={press[step]}
      isPrimaryButtonDisabled={isOff}
      primaryButtonTestId={
        step === 'BUY_NOW' ? formatTestId(`${reviewAndConfirmButton}-${lotTitle}`) : undefined
      }
    >
      {step === 'ORDER_SUCCESS' ? (
        <GradientBar gradient={gradients.green} style={styles.bar} />
      ) : null}
      <View style={styles.content}>
        {step === 'BUY_NOW' ? (
          <ListingPriceView
            listingPrice={listingPrice}
            buyerPremium={props.buyerPremium}
            listingPriceStyles={styles.price}
            helperTextStyles={styles.smallPrint}
          />
        ) : null}
        <Result step={step} />
      </View>
    </OrvAppModal>
  );
}

function Result({ step }: { step: BuyNowStep }) {
  switch (step) {
    // The price view stands in the body at this step, so there is no result to add.
    case 'BUY_NOW':
      return null;
    case 'ORDER_SUCCESS':
      return <BuyAccepted />;
    case 'PRICE_CHANGED':
      return <BuyNowPriceChangeError />;
    case 'PAYMENT_DECLINED':
    case 'MISSING_VERIFIED_TIN':
      // Both refusals share one view, and the step decides which text it gets.
      return <BuyNowPaymentError errorMessage={getRefusal(step)} />;
    case 'UNKNOWN_ERROR':
      return <BuyNowGenericError />;
    case 'OUTCOME_UNKNOWN':
      return <WaitingForOutcome />;
  }
}

const styles = StyleSheet.create({
  bar: { width: '100%', height: 4 },
  content: { padding: 16 },
  price: { fontSize: fontSize.normal, fontWeight: fontWeight.bold },
  smallPrint: { fontSize: 11, lineHeight: 16 },
});
