import { loadIdentity } from './identity';

export interface LiveUpdateSettings {
  region: string;
  /** The broker's WebSocket address. */
  endpoint: string;
}

export interface LiveUpdateHandler {
  next(message: { value: unknown }): void;
  error(failure: { error: { errorCode: number } }): void;
}

export interface LiveSubscription {
  unsubscribe(): void;
}

/** What subscribers know as a closed socket. */
const SOCKET_CLOSED = 8;

/** A connection that stands sooner is not worth asking for everything again. */
const SHORT_WAIT = 1000;

let settings: LiveUpdateSettings | undefined;
let client: ReturnType<typeof connect> | undefined;
const open = new Set<LiveUpdateHandler>();
const missedListeners = new Set<() => void>();

let isConnected = false;
/** Since when somebody has been listening without a connection. */
let deafSince: number | undefined;

function tellMissed(): void {
  const wait = deafSince === undefined ? 0 : Date.now() - deafSince;
  deafSince = undefined;
  if (wait > SHORT_WAIT) for (const listener of [...missedListeners]) listener();
}

export function configureLiveUpdates(newSettings: LiveUpdateSettings): void {
  settings = newSettings;
}

/** The client is loaded with the first subscription: nobody needs it before a sign-in. */
async function connect({ region, endpoint }: LiveUpdateSettings) {
  await loadIdentity();
  const [{ PubSub }, { Hub }] = await Promise.all([
    import('@aws-amplify/pubsub/iot'),
    import('aws-amplify/utils'),
  ]);
  Hub.listen('pubsub', ({ payload }) => {
    if (payload.event !== 'ConnectionStateChange') return;
    const { connectionState } = payload.data as { connectionState: string };
    isConnected = connectionState === 'Connected';
    if (isConnected) tellMissed();
    if (connectionState === 'ConnectionDisrupted') {
      // It may have been dead for a while before anybody noticed.
      deafSince = 0;
      // The library reconnects by itself but tells no subscriber that messages may be missing.
      for (const handler of [...open]) handler.error({ error: { errorCode: SOCKET_CLOSED } });
    }
  });
  return new PubSub({
    region,
    endpoint,
    // Real brokers are reached by a secure socket; only the local one speaks the plain one.
    ...(endpoint.startsWith('ws:')
      ? { aws_appsync_dangerously_connect_to_http_endpoint_for_testing: true }
      : {}),
  });
}

/** Opens one subscription over all topics. Each message arrives as `{ value }`. */
export function subscribe(topics: string[], handler: LiveUpdateHandler): LiveSubscription {
  let end: (() => void) | undefined;
  let isEnded = false;
  if (!settings) throw new Error('Live updates are not configured');
  open.add(handler);
  if (!isConnected) deafSince ??= Date.now();
  client ??= connect(settings);
  client
    .then((pubSub) => {
      if (isEnded) return;
      const subscription = pubSub.subscribe({ topics }).subscribe({
        next: (value) => handler.next({ value }),
        error: () => handler.error({ error: { errorCode: SOCKET_CLOSED } }),
      });
      end = () => subscription.unsubscribe();
    })
    .catch(() => {
      // The next subscription tries to load the client again.
      client = undefined;
      if (!isEnded) handler.error({ error: { errorCode: SOCKET_CLOSED } });
    });
  return {
    unsubscribe() {
      isEnded = true;
      open.delete(handler);
      end?.();
      end = undefined;
    },
  };
}

/**
 * Hears when messages may have been missed: a lost connection is back, or the first one took long.
 * What was sent meanwhile never arrives, so what is on the screen has to be asked for again. Returns
 * how to stop.
 */
export function onMessagesMissed(listener: () => void): () => void {
  missedListeners.add(listener);
  return () => missedListeners.delete(listener);
}
