/** The browser's share dialog, or the clipboard where there is none. */
export async function share(message: string): Promise<'offered' | 'copied'> {
  if (!navigator.share) {
    await navigator.clipboard.writeText(message);
    return 'copied';
  }
  try {
    await navigator.share({ text: message });
  } catch (error) {
    const isClosed = error instanceof DOMException && error.name === 'AbortError';
    if (!isClosed) throw error;
  }
  return 'offered';
}
