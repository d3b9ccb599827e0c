import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { OrvPageLinks } from '../../../config/pageLinks';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { OrvAppModal } from '../../../ui/orv/modals/OrvAppModal';
import { OrvText } from '../../../ui/orv/OrvText';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { GoToURL } from '../../../ui/urlOpener';

interface CreditLimitModalProps {
  showModal: boolean;
  onClose: () => void;
}

const { maxBidLimitHeading, maxBidLimitSubheading, accountSettings } =
  translationKeys.singleLot.bid.bidKeys.error.bidErrorMessages;

/** Tells that a bid was more than the user may bid, and leads to where more can be asked for. */
export const CreditLimitModal = memo(function CreditLimitModal(props: CreditLimitModalProps) {
  // The modal that came last lies on top: this one has to cover the bid's.
  if (!props.showModal) return null;
  return (
    <OrvAppModal
      isVisible
      isPrompt
      title={appI18n.string(maxBidLimitHeading)}
      onClose={props.onClose}
      primaryButtonTitle={appI18n.string(translationKeys.buttons.buttonKeys.increaseBiddingLimit)}
      onPrimaryButtonPress={GoToURL(OrvPageLinks.bidLimitRequest)}
    >
      <OrvText style={[CommonTextStyles.body1Text, styles.text]}>
        {`${appI18n.string(maxBidLimitSubheading)}${appI18n.string(accountSettings)}.`}
      </OrvText>
    </OrvAppModal>
  );
});

const styles = StyleSheet.create({ text: { padding: 16, textAlign: 'center' } });
