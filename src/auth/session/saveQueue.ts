import { followSession } from '../../platform/identity/sessionEntries';
import { createQueue } from '../../platform/queue';

/**
 * Gives a function that runs the saves of one thing one after the other, also that of a page that was
 * left: an older value mustn't arrive after a newer one. What still waits when the session ends isn't
 * sent. Each gives whether it is saved.
 */
export function createSaveQueue() {
  const inOrder = createQueue();
  return (save: (isStillSignedIn: () => boolean) => Promise<boolean>): Promise<boolean> => {
    const isStillSignedIn = followSession();
    return inOrder(async () => isStillSignedIn() && save(isStillSignedIn));
  };
}
