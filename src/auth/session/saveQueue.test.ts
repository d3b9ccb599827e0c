import { closeSession, openSession } from '../../platform/identity/sessionEntries';
import { createSaveQueue } from './saveQueue';

test('saves wait for those of their own session only, and end with it', async () => {
  const inOrder = createSaveQueue();
  const sent: string[] = [];
  let answer: (isSaved: boolean) => void = () => undefined;
  const save = (name: string) =>
    inOrder(() => {
      sent.push(name);
      return new Promise((resolve) => {
        answer = resolve;
      });
    });

  openSession();
  const slow = save('slow');
  const waiting = save('waiting');
  await Promise.resolve();
  const answerSlow = answer;
  closeSession();
  openSession();
  save('of the next user');
  await Promise.resolve();
  expect(sent).toEqual(['slow', 'of the next user']);

  answerSlow(true);
  expect(await Promise.all([slow, waiting])).toEqual([true, false]);
  expect(sent).toHaveLength(2);
});
