/** The browser's share dialog, or the clipboard where there is none. */
export async function share(message: string): Promise<void> {
  if (navigator.share) await navigator.share({ text: message }).catch(() => undefined);
  else await navigator.clipboard.writeText(message);
}
