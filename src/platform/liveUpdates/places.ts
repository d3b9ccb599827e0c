/** The service closes a connection that has more topics. */
export const MOST_TOPICS = 50;

export interface Place {
  isOpen: boolean;
  isFollowed: boolean;
  /** Whether what follows the topic can be seen on the screen. */
  isInSight: boolean;
}

/** Who is in sight comes first, then who has a place already, then who came first. */
function rank({ isOpen, isFollowed, isInSight }: Place): number {
  if (!isFollowed) return 4;
  return (isInSight ? 0 : 2) + (isOpen ? 0 : 1);
}

/** Chooses the topics for the connection. */
export function choosePlaces<Topic extends Place>(topics: Topic[]): Topic[] {
  if (topics.length <= MOST_TOPICS) return topics;
  return [...topics].sort((one, other) => rank(one) - rank(other)).slice(0, MOST_TOPICS);
}
