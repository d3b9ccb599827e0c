import { StyleSheet, TextInput } from 'react-native';

/** Tells password managers whose new password a form holds, where the form asks for no address. */
export function AccountOfPassword({ email }: { email: string }) {
  return (
    <TextInput
      value={email}
      autoComplete="username"
      readOnly
      tabIndex={-1}
      aria-hidden
      style={styles.unseen}
    />
  );
}

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, opacity: 0, pointerEvents: 'none' },
});
