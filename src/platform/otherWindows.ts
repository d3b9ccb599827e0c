/** The phone shows the app once. */
export function onStoredElsewhere(
  _key: string,
  _listener: (value: string | null) => void,
): () => void {
  return () => undefined;
}

export function onAnyStoredElsewhere(_listener: () => void): void {}
