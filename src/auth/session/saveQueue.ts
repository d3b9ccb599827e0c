import { followSession } from '../../platform/identity/sessionEntries';
import { createQueue } from '../../platform/queue';

/**
 * Gives a function that runs a user's saves of one thing one after the other, also that of a page that
 * was left, or from before a new sign-in: an older value mustn't arrive after a newer one. What still
 * waits when the session ends isn't sent. Each gives whether it is saved.
 */
export function createSaveQueue() {
  const queues = new Map<string | undefined, ReturnType<typeof createQueue>>();
  return (
    userId: string | undefined,
    save: (isStillSignedIn: () => boolean) => Promise<boolean>,
  ): Promise<boolean> => {
    const isStillSignedIn = followSession();
    const inOrder = queues.get(userId) ?? createQueue();
    queues.set(userId, inOrder);
    return inOrder(async () => isStillSignedIn() && save(isStillSignedIn));
  };
}
