/*
 * Shows a loader with a message below a fixed space, inside the common page frame. The page props
 * go on to `AuthPageWrapper` untouched, so the header keeps its links during the wait.
 */
import { StyleSheet, View } from 'react-native';
import { RedirectLoader } from '../../../ui/orv/loaders/RedirectLoader';
import type { AuthPageProps } from '../routes';
import { AuthPageWrapper } from './AuthPageWrapper';

export const loaderStyles = StyleSheet.create({
  spacer: { marginTop: 100 },
  centered: { alignSelf: 'center' },
});

/** A page that waits, in the frame of the sign-in pages. */
export function AuthLoader({ message, ...page }: AuthPageProps & { message: string }) {
  return (
    <AuthPageWrapper {...page}>
      <View style={loaderStyles.spacer} />
      <RedirectLoader message={message} />
    </AuthPageWrapper>
  );
}
