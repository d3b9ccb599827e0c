import { memo, type ReactNode } from 'react';
import { ActivityIndicator } from 'react-native';
import { OrvAppModal } from '../orv/modals/OrvAppModal';

interface QuorModalProps {
  isVisible?: boolean;
  heading?: string;
  onClose?: () => void;
  onBack?: () => void;
  showBackButton?: boolean;
  buttonPrimaryTitle?: string;
  onClickPrimary?: () => void;
  disablePrimaryBtn?: boolean;
  /** What the button has set off is under way. */
  isPrimaryBtnLoading?: boolean;
  buttonSecondaryTitle?: string;
  onClickSecondary?: () => void;
  hasFooter?: boolean;
  /** One card of content for each step. */
  contentCards?: readonly ReactNode[];
  /** The step to show, counted from 0. */
  modalStep?: number;
  isLoading?: boolean;
  /** Without effect, as are the next four. */
  buttonPrimaryTheme?: unknown;
  buttonSecondaryTheme?: unknown;
  iconLeading?: unknown;
  iconLeadingHovered?: unknown;
  startAtCard?: number;
}

/** A dialog of several steps. The caller keeps the step and moves it on. */
export const QuorModal = memo(function QuorModal(props: QuorModalProps) {
  const { contentCards = [], modalStep = 0, isLoading } = props;
  return (
    <OrvAppModal
      isVisible={props.isVisible}
      title={props.heading}
      onClose={props.onClose}
      onBack={props.onBack}
      isBackButtonHidden={!props.showBackButton}
      primaryButtonTitle={props.buttonPrimaryTitle}
      onPrimaryButtonPress={props.onClickPrimary}
      isPrimaryButtonDisabled={props.disablePrimaryBtn}
      isPrimaryButtonLoading={props.isPrimaryBtnLoading}
      secondaryButtonTitle={props.buttonSecondaryTitle}
      onSecondaryButtonPress={props.onClickSecondary}
      isFooterHidden={!props.hasFooter}
    >
      {isLoading ? <ActivityIndicator size="small" /> : contentCards[modalStep]}
    </OrvAppModal>
  );
});
