import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useIsSessionActive } from '../../auth/session/useIsSessionActive';
import { OrvPageLinks } from '../../config/pageLinks';
import { appI18n, translationKeys } from '../../i18n/i18n';
import { ActionModal } from '../../ui/orv/modals/ActionModal';
import { OrvButton } from '../../ui/orv/OrvButton';
import { SellButtonStyles } from '../../ui/orv/SellButtonStyles';
import { GoToURL } from '../../ui/urlOpener';

interface SellButtonProps {
  testId?: string;
  style: StyleProp<ViewStyle>;
}

const goToSellPage = GoToURL(OrvPageLinks.sell);

/** Leads to the page on which items are submitted. Guests are asked to sign in first. */
export function SellButton({ testId, style }: SellButtonProps) {
  const { isLoggedIn } = useIsSessionActive();
  const [isPromptVisible, setIsPromptVisible] = useState(false);
  const { error } = translationKeys.itemSubmission;
  return (
    <>
      <OrvButton
        title="Sell"
        pallet="black"
        testID={testId}
        styles={style}
        textStyles={SellButtonStyles.sellButtonTextStyle}
        onPress={isLoggedIn ? goToSellPage : () => setIsPromptVisible(true)}
      />
      <ActionModal
        isVisible={isPromptVisible}
        isSignInPrompt
        heading={appI18n.string(error.noLoginErrorHeading)}
        subHeading={appI18n.string(error.noLoginErrorSubheading)}
        subHeadingLink={OrvPageLinks.sell}
        primaryButtonTitle={appI18n.string(translationKeys.singleLot.signIn)}
        closeModal={() => setIsPromptVisible(false)}
      />
    </>
  );
}
