/*
 * Checks that a hook runs one action at a time for each subject. The fake sends put their
 * resolvers aside, so each test decides when and in what order requests end. Between presses and
 * answers it renders again with other props, to show which action and which subject count at that
 * moment.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useAction } from './useAction';

test('a second press gets the running action, and a later one runs again, also after a failure', async () => {
  const answers: ((error?: Error) => void)[] = [];
  const send = (amount: number) =>
    new Promise<number>((resolve, reject) => {
      answers.push((error) => (error ? reject(error) : resolve(amount)));
    });
  const { result, rerender } = renderHook(
    ({ step }: { step: number }) => useAction(() => send(step)),
    { initialProps: { step: 1 } },
  );
  const { run } = result.current;
  const presses: Promise<number>[] = [];
  // The action is called before the first `run()` returns, so the second press already finds its
  // promise and only one send is recorded.
  act(() => void presses.push(run(), run()));
  expect(answers).toHaveLength(1);
  expect(result.current.isRunning).toBe(true);

  rerender({ step: 2 });
  expect(result.current.run).toBe(run);
  // The send of step 1 keeps its amount although step 2 is rendered by now: both presses get 1.
  await act(async () => answers[0]?.());
  expect(await Promise.all(presses)).toEqual([1, 1]);
  expect(result.current.isRunning).toBe(false);

  let refused: Promise<unknown> | undefined;
  act(() => {
    // The same `run` from the first render now sends step 2. Catching at once keeps the rejection
    // from going unhandled.
    refused = run().catch((error: Error) => error.message);
  });
  await act(async () => answers[1]?.(new Error('no network')));
  expect(await refused).toBe('no network');

  let last: Promise<number> | undefined;
  act(() => {
    last = run();
  });
  await act(async () => answers[2]?.());
  expect(await last).toBe(2);
});

test('an action about something else goes out at once', async () => {
  const answers = new Map<string, () => void>();
  const send = (lot: string) =>
    new Promise<string>((resolve) => {
      answers.set(lot, () => resolve(lot));
    });
  const { result, rerender } = renderHook(
    ({ lot }: { lot: string }) => useAction(() => send(lot), lot),
    { initialProps: { lot: 'first' } },
  );
  const results: Promise<string>[] = [];
  act(() => void results.push(result.current.run()));
  rerender({ lot: 'second' });
  // Only `first` is busy, and the hook is now asked about `second`.
  expect(result.current.isRunning).toBe(false);
  act(() => void results.push(result.current.run()));
  await act(async () => answers.get('second')?.());
  expect(result.current.isRunning).toBe(false);
  rerender({ lot: 'first' });
  expect(result.current.isRunning).toBe(true);
  await act(async () => answers.get('first')?.());
  expect(await Promise.all(results)).toEqual(['first', 'second']);
});
