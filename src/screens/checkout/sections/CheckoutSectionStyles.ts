import { StyleSheet } from 'react-native';

/** What the numbered sections of the checkout stand in. */
export const CheckoutSectionStyles = StyleSheet.create({
  sectionContainer: { width: '100%', marginBottom: 32 },
  sectionHeaderStyles: { marginBottom: 4 },
});
