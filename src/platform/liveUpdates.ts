import { getAppState } from './appState';
import { isConnectionOpen, onConnectionChange, openTopic } from './liveUpdates/connection';
import { choosePlaces, MOST_TOPICS } from './liveUpdates/places';

export type { LiveUpdateSettings } from './liveUpdates/connection';
export { configureLiveUpdates, onMessagesMissed } from './liveUpdates/connection';

export interface LiveUpdateHandler {
  next(message: { value: unknown }): void;
  error(failure: { error: { errorCode: number } }): void;
  /** Messages arrive from now on. Earlier ones may have been missed. */
  listening?(): void;
  /** While there are more topics than places, those in sight come first. Others count as seen. */
  isInSight?(): boolean;
}

export interface LiveSubscription {
  unsubscribe(): void;
}

/** What subscribers know as a closed socket. */
const SOCKET_CLOSED = 8;
/** Who comes back so soon, as from one screen to the next, finds the topic still open. */
const KEPT_OPEN = 2000;
/** How often it is checked who came into sight, while somebody waits for a place. */
const CHECK_INTERVAL = 1000;

interface Topic {
  name: string;
  followers: Set<LiveUpdateHandler>;
  close?: () => void;
  leftAt: number;
  /** A message came while nobody followed. */
  hasMissed: boolean;
}

/** All that is followed, each topic once. They share one connection, which takes only so many. */
const topics = new Map<string, Topic>();
let timer: ReturnType<typeof setTimeout> | undefined;
let dueAt = Number.POSITIVE_INFINITY;

/** Unless it is due sooner anyway. */
function arrangeIn(delay: number): void {
  const at = Date.now() + delay;
  if (at >= dueAt) return;
  clearTimeout(timer);
  dueAt = at;
  timer = setTimeout(arrange, delay);
}

function tellListening(heard: Iterable<Topic>): void {
  const followers = new Set([...heard].flatMap((topic) => [...topic.followers]));
  for (const follower of followers) follower.listening?.();
}

function open(topic: Topic): void {
  topic.close = openTopic(topic.name, (value) => {
    if (topic.followers.size === 0) topic.hasMissed = true;
    for (const follower of [...topic.followers]) follower.next({ value });
  });
}

/** Gives the places on the connection to those who need them most. */
function arrange(): void {
  clearTimeout(timer);
  dueAt = Number.POSITIVE_INFINITY;
  for (const topic of [...topics.values()]) {
    const isOver = Date.now() - topic.leftAt >= KEPT_OPEN || getAppState() === 'background';
    if (topic.followers.size > 0 || !isOver) continue;
    topic.close?.();
    topics.delete(topic.name);
  }

  const isCrowded = topics.size > MOST_TOPICS;
  const places = [...topics.values()].map((topic) => ({
    topic,
    isOpen: topic.close !== undefined,
    isFollowed: topic.followers.size > 0,
    isInSight: !isCrowded || [...topic.followers].some(({ isInSight }) => isInSight?.() ?? true),
  }));
  const chosen = new Set(choosePlaces(places).map(({ topic }) => topic));
  const leaving = [...topics.values()].filter((topic) => topic.close && !chosen.has(topic));
  for (const topic of leaving) {
    topic.close?.();
    topic.close = undefined;
  }
  // A place is free when the service has heard of it.
  if (leaving.length > 0) {
    arrangeIn(0);
    return;
  }

  const coming = [...chosen].filter((topic) => !topic.close && topic.followers.size > 0);
  coming.forEach(open);
  if (isConnectionOpen()) tellListening(coming);
  if (isCrowded) arrangeIn(CHECK_INTERVAL);
  else if (places.some(({ isFollowed }) => !isFollowed)) arrangeIn(KEPT_OPEN);
}

onConnectionChange((change) => {
  if (change === 'open') {
    tellListening([...topics.values()].filter(({ close }) => close));
    return;
  }
  // The library reconnects by itself but tells no subscriber that messages may be missing.
  const followers = new Set([...topics.values()].flatMap((topic) => [...topic.followers]));
  for (const follower of followers) follower.error({ error: { errorCode: SOCKET_CLOSED } });
});

function follow(name: string, handler: LiveUpdateHandler): void {
  const topic = topics.get(name) ?? { name, followers: new Set(), leftAt: 0, hasMissed: false };
  topics.set(name, topic);
  topic.followers.add(handler);
  if (topic.hasMissed) handler.listening?.();
  topic.hasMissed = false;
}

function leave(name: string, handler: LiveUpdateHandler): void {
  const topic = topics.get(name);
  topic?.followers.delete(handler);
  if (topic?.followers.size === 0) topic.leftAt = Date.now();
}

/** Follows topics. Each message arrives as `{ value }`. */
export function subscribe(names: string[], handler: LiveUpdateHandler): LiveSubscription {
  for (const name of names) follow(name, handler);
  // Later, so that all the cards of a screen are there.
  arrangeIn(0);
  return {
    unsubscribe() {
      for (const name of names) leave(name, handler);
      // Timers may stand still while the app is away.
      if (getAppState() === 'background') arrange();
      else arrangeIn(KEPT_OPEN);
    },
  };
}
