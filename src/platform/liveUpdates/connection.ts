import { loadIdentity } from '../identity';
import { createAddressSigner } from './address';

export interface LiveUpdateSettings {
  region: string;
  /** The broker's WebSocket address. */
  endpoint: string;
}

type ConnectionChange = 'open' | 'lost';

/** A connection that stands sooner is not worth asking for everything again. */
const SHORT_WAIT = 1000;
const RETRY_DELAY = 5000;
/** How often screens ask what is new where no connection can be made, as in some networks. */
const ASK_INTERVAL = 15_000;

let settings: LiveUpdateSettings | undefined;
let client: ReturnType<typeof connect> | undefined;
const listeners = new Set<(change: ConnectionChange) => void>();
const missedListeners = new Set<() => void>();

let isConnected = false;
let openTopics = 0;
/** Since when somebody has been listening without a connection. */
let deafSince: number | undefined;
let asking: ReturnType<typeof setInterval> | undefined;

function tell(change: ConnectionChange): void {
  for (const listener of [...listeners]) listener(change);
}

function tellMissed(): void {
  const wait = deafSince === undefined ? 0 : Date.now() - deafSince;
  deafSince = undefined;
  if (wait > SHORT_WAIT) askAgain();
}

function askAgain(): void {
  for (const listener of [...missedListeners]) listener();
}

function askWhileDeaf(): void {
  if (isConnected || openTopics === 0) {
    clearInterval(asking);
    asking = undefined;
  } else {
    asking ??= setInterval(askAgain, ASK_INTERVAL);
  }
}

export function configureLiveUpdates(newSettings: LiveUpdateSettings): void {
  settings = newSettings;
}

/** The client is loaded with the first topic: nobody needs it before a sign-in. */
async function connect() {
  if (!settings) throw new Error('Live updates are not configured');
  const { region, endpoint } = settings;
  await loadIdentity();
  const [{ PubSub }, { Hub }] = await Promise.all([
    import('@aws-amplify/pubsub/iot'),
    import('aws-amplify/utils'),
  ]);
  Hub.listen('pubsub', ({ payload }) => {
    if (payload.event !== 'ConnectionStateChange') return;
    const { connectionState } = payload.data as { connectionState: string };
    isConnected = connectionState === 'Connected';
    askWhileDeaf();
    if (isConnected) {
      tell('open');
      tellMissed();
    }
    if (connectionState === 'ConnectionDisrupted') {
      // It may have been dead for a while before anybody noticed.
      deafSince = 0;
      tell('lost');
    }
  });

  const getAddress = createAddressSigner({ region, endpoint });

  class SignedHere extends PubSub {
    protected override get endpoint(): Promise<string> {
      return getAddress();
    }
  }

  return new SignedHere({
    region,
    endpoint,
    // Real brokers are reached by a secure socket; only the local one speaks the plain one.
    ...(endpoint.startsWith('ws:')
      ? { aws_appsync_dangerously_connect_to_http_endpoint_for_testing: true }
      : {}),
  });
}

function getClient() {
  client ??= connect().catch((error: unknown) => {
    client = undefined;
    tell('lost');
    throw error;
  });
  return client;
}

/** Puts a topic on the connection. Returns how to take it off. */
export function openTopic(topic: string, next: (message: unknown) => void): () => void {
  let end: (() => void) | undefined;
  let isEnded = false;
  const open = async () => {
    if (isEnded) return;
    try {
      const pubSub = await getClient();
      if (isEnded) return;
      const subscription = pubSub.subscribe({ topics: [topic] }).subscribe({ next });
      end = () => subscription.unsubscribe();
    } catch {
      setTimeout(open, RETRY_DELAY);
    }
  };
  openTopics += 1;
  if (!isConnected) deafSince ??= Date.now();
  askWhileDeaf();
  open();
  return () => {
    isEnded = true;
    openTopics -= 1;
    if (openTopics === 0) deafSince = undefined;
    askWhileDeaf();
    end?.();
  };
}

export const isConnectionOpen = () => isConnected;

export function onConnectionChange(listener: (change: ConnectionChange) => void): void {
  listeners.add(listener);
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
