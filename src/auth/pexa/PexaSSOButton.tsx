/*
 * Draws the Pexa sign-in button and reports presses through `onSubmit`. The parent owns the
 * loading state: while it is set, the button is disabled and a spinner replaces the artwork. A
 * listener on the app's state calls `onReset` when the app becomes active, which lets the parent
 * clear that state.
 */
import { useEffect } from 'react';
import { ActivityIndicator, type GestureResponderEvent, StyleSheet } from 'react-native';
import { onAppStateChange } from '../../platform/appState';
import { OrvTouchableOpacity } from '../../ui/orv/OrvTouchableOpacity';
import { generateTestID } from '../../ui/theme/testIds';
import { color } from '../../ui/theme/tokens';
import { PexaSignInDarkSVG, PexaSignInLightSVG } from './PexaSignInSVG';

interface PexaSSOButtonProps {
  title: string;
  loading: boolean;
  mode?: 'dark' | 'light';
  onSubmit: () => void;
  /** Called when the user comes back to the app, most likely from the browser. */
  onReset: () => void;
}

export function PexaSSOButton(props: PexaSSOButtonProps) {
  const { title, loading, mode = 'dark', onSubmit, onReset } = props;
  const Artwork = mode === 'dark' ? PexaSignInDarkSVG : PexaSignInLightSVG;

  // What `onAppStateChange` returns serves as the cleanup. A parent that passes a new `onReset` on
  // each render makes the effect subscribe again each time, so the listener calls the latest one.
  useEffect(
    () =>
      onAppStateChange((state) => {
        if (state === 'active') onReset();
      }),
    [onReset],
  );

  const press = (event?: GestureResponderEvent) => {
    // Both the event and its `preventDefault` may be absent, hence the optional calls.
    event?.preventDefault?.();
    onSubmit();
  };

  return (
    <OrvTouchableOpacity
      {...generateTestID('pexa-button')}
      accessibilityLabel={title}
      disabled={loading}
      accessibilityState={{ busy: loading, disabled: loading }}
      onPress={press}
      style={[styles.button, styles[mode], loading && styles.disabled]}
    >
      {loading ? <ActivityIndicator size="small" /> : <Artwork />}
    </OrvTouchableOpacity>
  );
}

/**
 * `disabled` comes last in the button's style array, so its colours win over those of `dark` and
 * `light`.
 */
const styles = StyleSheet.create({
  button: {
    width: '100%',
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 2,
  },
  dark: { backgroundColor: '#2F62E6' },
  light: { backgroundColor: '#fff', borderWidth: 1, borderColor: '#C7C7C7' },
  disabled: { backgroundColor: color.lightBackground2, borderColor: color.lightBackground2 },
});
