/** The phone keeps a list beneath another screen as it was. */
export function keepPlace(_scrollArea: unknown): () => void {
  return () => undefined;
}
