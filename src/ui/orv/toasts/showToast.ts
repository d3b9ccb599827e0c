export type ToastKind = 'success' | 'error' | 'info';

export interface ToastRequest {
  type: ToastKind;
  text1: string;
  text2?: string;
  /** Called once, when the toast has gone, for whatever reason. */
  onHide?: () => void;
}

const DISPLAY_TIME = 4000;

let shown: ToastRequest | null = null;
let hosts: readonly symbol[] = [];
let timer: ReturnType<typeof setTimeout> | undefined;
const listeners = new Set<() => void>();

function publish(next: ToastRequest | null) {
  const gone = shown;
  clearTimeout(timer);
  shown = next;
  if (next) timer = setTimeout(hideToast, DISPLAY_TIME);
  for (const listener of listeners) listener();
  gone?.onHide?.();
}

/** Shows a short message at the bottom of the screen, in place of the one shown before. */
export function showToast(request: ToastRequest): void {
  publish(request);
}

export function hideToast(): void {
  if (shown) publish(null);
}

export function subscribeToToasts(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/**
 * The toast that a host has to draw. Only the newest host draws: it lies in the topmost modal. A
 * toast outlives the modal that it was raised in, since the next host takes it over.
 */
export function getToastFor(host: symbol): ToastRequest | null {
  return hosts.at(-1) === host ? shown : null;
}

export function addToastHost(host: symbol): () => void {
  hosts = [...hosts, host];
  for (const listener of listeners) listener();
  return () => {
    hosts = hosts.filter((other) => other !== host);
    for (const listener of listeners) listener();
  };
}
