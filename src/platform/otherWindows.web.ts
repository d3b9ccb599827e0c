/** Hears of what another window of the browser stores under a key. Returns how to stop. */
export function onStoredElsewhere(
  key: string,
  listener: (value: string | null) => void,
): () => void {
  const handle = (event: StorageEvent) => {
    if (event.key === key) listener(event.newValue);
  };
  window.addEventListener('storage', handle);
  return () => window.removeEventListener('storage', handle);
}

/** Hears whenever another window of the browser has stored anything, for as long as this one lives. */
export function onAnyStoredElsewhere(listener: () => void): void {
  window.addEventListener('storage', () => listener());
}
