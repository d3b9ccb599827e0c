import { Alert } from 'react-native';

/** Resolves once it is closed. */
export function showAlert(title: string, message?: string): Promise<void> {
  return new Promise((resolve) => {
    // Another alert closes it without a press.
    Alert.alert(title, message, [{ onPress: () => resolve() }], { onDismiss: () => resolve() });
  });
}
