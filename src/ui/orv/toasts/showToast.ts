import { getAppState, onAppStateChange } from '../../../platform/appState';

export type ToastKind = 'success' | 'error' | 'info';

export interface ToastRequest {
  type: ToastKind;
  text1: string;
  text2?: string;
  /** It keeps its time, and the next one waits: it tells what stands nowhere else. */
  isKept?: boolean;
  /** Called once, when the toast has gone, for whatever reason. */
  onHide?: () => void;
}

/** What screen readers say of a toast. */
export function getSpokenText({ text1, text2 }: Pick<ToastRequest, 'text1' | 'text2'>): string {
  if (!text2) return text1;
  return /[.!?]$/.test(text1) ? `${text1} ${text2}` : `${text1}. ${text2}`;
}

const DISPLAY_TIME = 4000;

/** The first one shows, the others wait. */
let queue: readonly ToastRequest[] = [];
let hosts: readonly symbol[] = [];
let timer: ReturnType<typeof setTimeout> | undefined;
const listeners = new Set<() => void>();

/** The time of a toast runs while somebody can see it: not at the start, nor in the background. */
function keepTime() {
  if (queue.length > 0 && hosts.length > 0 && getAppState() !== 'background') {
    timer ??= setTimeout(hideToast, DISPLAY_TIME);
  } else {
    clearTimeout(timer);
    timer = undefined;
  }
}
onAppStateChange(keepTime);

function publish(next: readonly ToastRequest[]) {
  const gone = queue.filter((toast) => !next.includes(toast));
  const isNew = next[0] !== queue[0];
  queue = next;
  if (isNew) {
    clearTimeout(timer);
    timer = undefined;
    keepTime();
    for (const listener of listeners) listener();
  }
  for (const toast of gone) toast.onHide?.();
}

/**
 * Shows a short message at the bottom of the screen, in place of the one before unless that is kept.
 * Gives how to take it back.
 */
export function showToast(request: ToastRequest): () => void {
  publish([...queue.filter(({ isKept }) => isKept), request]);
  return () => publish(queue.filter((toast) => toast !== request));
}

/** Hides the toast that shows. */
export function hideToast(): void {
  publish(queue.slice(1));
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
  return hosts.at(-1) === host ? (queue[0] ?? null) : null;
}

export function addToastHost(host: symbol): () => void {
  hosts = [...hosts, host];
  keepTime();
  for (const listener of listeners) listener();
  return () => {
    hosts = hosts.filter((other) => other !== host);
    for (const listener of listeners) listener();
  };
}
