/*
 * Shows the sign-in prompt, open from the first render; closing it clears the flag, and nothing
 * here sets it again.
 */
import { useState } from 'react';
import { ActionModal } from '../../../src/ui/orv/modals/ActionModal';

export default function Prompt() {
  const [isVisible, setIsVisible] = useState(true);
  return (
    <ActionModal
      isVisible={isVisible}
      closeModal={() => setIsVisible(false)}
      heading="Sign in to place a bid"
      subHeading="Create an account or sign in, and the lot will be waiting for you."
      primaryButtonTitle="Sign In"
      isSignInPrompt
    />
  );
}
