import { LayoutAnimation } from 'react-native';

/** Animations run beside the app's own code on the phone. */
export const useNativeDriver = true;

/** Lets the next change of layout glide instead of jump. */
export function animateNextLayout(): void {
  LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
}
