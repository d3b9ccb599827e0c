import { followSession } from '../../platform/identity/sessionEntries';
import { createQueue } from '../../platform/queue';

/**
 * Gives a function that runs the saves of one thing one after the other, also that of a page that was
 * left: an older value mustn't arrive after a newer one. What still waits when the session ends isn't
 * sent, and the next session doesn't wait for it. Each gives whether it is saved.
 */
export function createSaveQueue() {
  let inOrder = createQueue();
  let isOfSession = followSession();
  return (save: (isStillSignedIn: () => boolean) => Promise<boolean>): Promise<boolean> => {
    const isStillSignedIn = followSession();
    if (!isOfSession()) inOrder = createQueue();
    isOfSession = isStillSignedIn;
    return inOrder(async () => isStillSignedIn() && save(isStillSignedIn));
  };
}
