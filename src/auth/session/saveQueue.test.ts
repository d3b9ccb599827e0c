/*
 * Checks that a queue holds back a user's later save, lets another user's pass, and drops what
 * waited when the session closed.
 */
import { closeSession, openSession } from '../../platform/identity/sessionEntries';
import { createSaveQueue } from './saveQueue';

test('saves wait for those of the same user only, and end with their session', async () => {
  const inOrder = createSaveQueue();
  const sent: string[] = [];
  let answer: (isSaved: boolean) => void = () => undefined;
  const save = (name: string, userId = 'ann') =>
    inOrder(userId, () => {
      sent.push(name);
      return new Promise((resolve) => {
        answer = resolve;
      });
    });

  openSession();
  const slow = save('slow');
  const waiting = save('waiting');
  await Promise.resolve();
  // A save that starts overwrites `answer`, so the slow one's is kept before bob's runs.
  const answerSlow = answer;
  closeSession();
  openSession();
  save('of another user', 'bob');
  save('after a new sign-in');
  await Promise.resolve();
  expect(sent).toEqual(['slow', 'of another user']);

  answerSlow(true);
  // 'waiting' gives false without being sent, and makes room for the save from the new session.
  expect(await Promise.all([slow, waiting])).toEqual([true, false]);
  await Promise.resolve();
  expect(sent).toEqual(['slow', 'of another user', 'after a new sign-in']);
});
