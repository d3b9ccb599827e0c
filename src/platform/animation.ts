/** Animations run beside the app's own code on the phone. */
export const useNativeDriver = true;
