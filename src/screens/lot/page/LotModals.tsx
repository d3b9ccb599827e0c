/*
 * Renders what the bidding object asks for above the page: the bid modal, the credit limit modal
 * and a prompt for something the user still lacks. Each follows a value of that object, and
 * closing one goes back through one of its callbacks, so no state is held here.
 */
import { useNavigation } from '@react-navigation/native';
import { LotActionModalData } from '../../../config/lotActionModals';
import { AppTabScreenNames } from '../../../config/pageLinks';
import { PageNames } from '../../../config/pageNames';
import { useIsInFront } from '../../../frame/useIsInFront';
import { ActionModal } from '../../../ui/orv/modals/ActionModal';
import { CreditLimitModal } from '../bid/CreditLimitModal';
import { LotBidModal } from '../bidding/LotBidModal';
import type { LotBidding } from './useLotBidding';

/**
 * The part of the navigation that is used here: a jump to a tab, with parameters for the screen
 * inside it.
 */
interface Tabs {
  navigate: (tab: string, params: object) => void;
}

/** What bidding opens above the page. On another page it doesn't show. */
export function LotModals({ bidding }: { bidding: LotBidding }) {
  const { missing, closePrompt } = bidding;
  // The credit limit modal and the prompt are hidden while another page is in front, without what
  // asked for them being cleared.
  const isInFront = useIsInFront();
  const navigation = useNavigation<Tabs>();

  // missing is both the reason and the key to the texts; without a reason prompt is falsy and no
  // ActionModal is mounted.
  const prompt = missing && LotActionModalData[missing];

  const goToSettings = () => {
    // Closed before leaving, since isInFront would merely hide the prompt and let it appear again
    // on return.
    closePrompt();
    // With initial false the tab's first screen lies below the account screen, so going back has
    // somewhere to lead. pop returns to an account screen already in the stack instead of adding a
    // second one.
    const account = { screen: PageNames.account, initial: false, pop: true };
    navigation.navigate(AppTabScreenNames.Account, account);
  };

  return (
    <>
      {bidding.isBidModalShown ? (
        <LotBidModal
          state={bidding.state}
          userLotType={bidding.userLotType}
          isProcessing={bidding.isProcessing}
          isBiddingLoading={bidding.isBiddingLoading}
          isBiddingDisabled={bidding.isBiddingDisabled}
          selectBid={bidding.selectBid}
          submitBid={bidding.submitBid}
          onClose={bidding.hideBidModal}
        />
      ) : null}
      <CreditLimitModal
        showModal={isInFront && bidding.isCreditLimitShown}
        onClose={bidding.hideCreditLimit}
      />
      {prompt ? (
        <ActionModal
          isVisible={isInFront}
          heading={prompt.heading}
          subHeading={prompt.subHeading}
          primaryButtonTitle={prompt.buttonTitle}
          isSignInPrompt={missing === 'noLogin'}
          onPrimaryButtonPress={goToSettings}
          closeModal={closePrompt}
        />
      ) : null}
    </>
  );
}
