import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { useAuthProvider } from '../../../auth/session/AuthProvider';
import { LotActionModalData } from '../../../config/lotActionModals';
import { AppTabScreenNames } from '../../../config/pageLinks';
import { PageNames } from '../../../config/pageNames';
import { useIsInFront } from '../../../frame/useIsInFront';
import type { Lot } from '../../../types/lot';
import { ActionModal } from '../../../ui/orv/modals/ActionModal';
import { BidModal } from '../bid/BidModal';
import { CreditLimitModal } from '../bid/CreditLimitModal';
import { useSmsConsent } from '../bid/useSmsConsent';
import type { LotBidding } from './useLotBidding';

interface Tabs {
  navigate: (tab: string, params: object) => void;
}

/** What bidding opens above the page. On another page it doesn't show. */
export function LotModals({ lot, bidding }: { lot: Lot; bidding: LotBidding }) {
  const { state, missing, closePrompt, hideBidModal, hideCreditLimit } = bidding;
  const { user } = useAuthProvider();
  const isInFront = useIsInFront();
  const onSmsConsent = useSmsConsent();
  const navigation = useNavigation<Tabs>();

  const prompt = missing && LotActionModalData[missing];

  const goToSettings = () => {
    closePrompt();
    const account = { screen: PageNames.account, initial: false, pop: true };
    navigation.navigate(AppTabScreenNames.Account, account);
  };
  const closeCreditLimit = useCallback(() => {
    hideCreditLimit();
    hideBidModal();
  }, [hideCreditLimit, hideBidModal]);

  return (
    <>
      {bidding.isBidModalShown ? (
        <BidModal
          isVisible={isInFront}
          numberOfBids={bidding.numberOfBids}
          currentBid={state.currentBid}
          userBid={state.userBid}
          userMaxBid={state.record?.max_bid}
          premium={lot.buyer_premium}
          lotType={state.lotType}
          userLotType={bidding.userLotType}
          timeStamp={state.timeStamp}
          reserveText={state.currentBid ? bidding.reserveText : ''}
          isWeeklyAuction={lot.auction_type === 'Weekly'}
          isBiddingLoading={bidding.isBiddingLoading}
          isBiddingDisabled={bidding.isBiddingDisabled}
          isProcessing={bidding.isProcessing}
          smsConsent={user?.smsConsent}
          phoneNumber={user?.phoneNumber}
          lotTitle={lot.title}
          selectBid={bidding.selectBid}
          submitBid={bidding.submitBidHandler}
          onClose={hideBidModal}
          onSmsConsent={onSmsConsent}
        />
      ) : null}
      <CreditLimitModal
        showModal={isInFront && bidding.isCreditLimitShown}
        onClose={closeCreditLimit}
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
