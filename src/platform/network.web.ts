/** Hears whether the browser has a network, each time that changes. Returns how to stop. */
export function onNetworkChange(listener: (isOnline: boolean) => void): () => void {
  const tell = () => listener(navigator.onLine);
  window.addEventListener('online', tell);
  window.addEventListener('offline', tell);
  return () => {
    window.removeEventListener('online', tell);
    window.removeEventListener('offline', tell);
  };
}
