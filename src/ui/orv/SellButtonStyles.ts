import { StyleSheet } from 'react-native';
import { fontSize, fontWeight, v2ColorSystem } from '../theme/tokens';

/** The black buttons that invite to sell or to browse. */
export const SellButtonStyles = StyleSheet.create({
  sellButtonStyle: {
    width: 80,
    height: 40,
    padding: 0,
    marginVertical: 0,
    borderRadius: 40,
    borderColor: 'transparent',
  },
  sellButtonMobileStyle: {
    width: '100%',
    maxWidth: 500,
    height: 50,
    padding: 0,
    marginTop: 24,
    marginBottom: 0,
    borderRadius: 8,
    borderColor: 'transparent',
  },
  sellButtonTextStyle: {
    color: v2ColorSystem.white[50],
    fontSize: fontSize.normal,
    fontWeight: fontWeight.normal,
    letterSpacing: -0.15,
  },
});
