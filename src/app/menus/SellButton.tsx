/*
 * Draws the "Sell" button together with the prompt it may open. The session decides what a press
 * does: it opens the selling page for a signed-in user and shows the prompt to a guest.
 */
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useIsSessionActive } from '../../auth/session/useIsSessionActive';
import { OrvPageLinks } from '../../config/pageLinks';
import { SellPrompt } from '../../ui/orv/modals/SellPrompt';
import { OrvButton } from '../../ui/orv/OrvButton';
import { SellButtonStyles } from '../../ui/orv/SellButtonStyles';
import { GoToURL } from '../../ui/urlOpener';

interface SellButtonProps {
  testId?: string;
  style: StyleProp<ViewStyle>;
}

/**
 * Made once when the module loads and shared by all the buttons; the page opens on a press.
 */
const goToSellPage = GoToURL(OrvPageLinks.sell);

/** Leads to the page on which items are submitted. Guests are asked to sign in first. */
export function SellButton({ testId, style }: SellButtonProps) {
  const { isLoggedIn } = useIsSessionActive();
  // Each button keeps its own state, so one prompt opens at a time for one press.
  const [isPromptVisible, setIsPromptVisible] = useState(false);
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
      <SellPrompt isVisible={isPromptVisible} closeModal={() => setIsPromptVisible(false)} />
    </>
  );
}
