/**
 * The browser's alert blocks until it is closed, so the promise resolves afterwards.
 */
export async function showAlert(title: string, message?: string): Promise<void> {
  window.alert(message ? `${title}\n\n${message}` : title);
}
