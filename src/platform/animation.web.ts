/** Browsers have no native driver. */
export const useNativeDriver = false;

export function animateNextLayout(): void {}
