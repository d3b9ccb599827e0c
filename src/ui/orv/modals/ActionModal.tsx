import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { CommonTextStyles } from '../../theme/textStyles';
import { OrvText } from '../OrvText';
import { OrvAppModal } from './OrvAppModal';

interface ActionModalProps {
  heading?: string;
  subHeading?: string;
  /** Without effect on the phone: the sub-heading is plain text. */
  subHeadingLink?: string;
  primaryButtonTitle?: string;
  onPrimaryButtonPress?: () => void;
  secondaryButtonTitle?: string;
  onSecondaryButtonPress?: () => void;
  closeModal?: () => void;
  isVisible?: boolean;
  /** The primary button leads to the sign-in screen. */
  isSignInPrompt?: boolean;
  isFooterHidden?: boolean;
  isPrimaryButtonDisabled?: boolean;
  testID?: string;
}

/** A short prompt: a heading, a sentence and one or two buttons. */
export const ActionModal = memo(function ActionModal(props: ActionModalProps) {
  const { heading, subHeading, subHeadingLink: _, closeModal, ...modalProps } = props;
  return (
    <OrvAppModal {...modalProps} isPrompt title={heading} onClose={closeModal}>
      <View style={styles.body}>
        {subHeading ? (
          <OrvText style={[CommonTextStyles.body1Text, CommonTextStyles.centerAlignText]}>
            {subHeading}
          </OrvText>
        ) : null}
      </View>
    </OrvAppModal>
  );
});

const styles = StyleSheet.create({
  body: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 16,
    minHeight: 112,
  },
});
