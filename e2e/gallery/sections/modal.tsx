/*
 * Opens a modal with two text fields on the first render and raises an error toast whenever it
 * becomes visible. One flag drives both, and every way out of the modal, Save included, just
 * clears it.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Textbox } from '../../../src/ui/forms/Textbox';
import { OrvAppModal } from '../../../src/ui/orv/modals/OrvAppModal';
import { OrvButton } from '../../../src/ui/orv/OrvButton';
import { showToast } from '../../../src/ui/orv/toasts/showToast';

/** A form in a modal, with a toast above it. */
export default function ModalWithToast() {
  const [isVisible, setIsVisible] = useState(true);
  const close = () => setIsVisible(false);
  // Runs after the render that shows the modal, so the toast is asked for second. Closing runs it
  // too, but the check keeps that silent; each reopening brings a new toast.
  useEffect(() => {
    if (isVisible) showToast({ type: 'error', text1: 'This address could not be saved.' });
  }, [isVisible]);
  return (
    <View>
      <OrvButton title="Edit address" onPress={() => setIsVisible(true)} />
      <OrvAppModal
        isVisible={isVisible}
        title="Edit address"
        onBack={close}
        onClose={close}
        primaryButtonTitle="Save"
        onPrimaryButtonPress={close}
        secondaryButtonTitle="Cancel"
        onSecondaryButtonPress={close}
      >
        <View style={{ padding: 16 }}>
          <Textbox label="Street" defaultValue="12 Mint Street" />
          <Textbox label="City" errorMessage="Enter a city" />
        </View>
      </OrvAppModal>
    </View>
  );
}
