/*
 * Takes one query through a success, an answer marked as failed and an empty success.
 * `prefetchQuery` doesn't throw, so the failure is read from the query's state.
 */
import { asFailed } from './http/failures';
import { cachedCall, createQueryClient } from './queries';

test('a failed repeat leaves what was loaded; an empty answer replaces it', async () => {
  const queries = createQueryClient();
  const call = jest.fn(async () => ({ lots: ['a'] }));
  const query = cachedCall(['lots'], call);
  await queries.prefetchQuery(query);

  call.mockResolvedValueOnce(asFailed({ lots: [] }));
  await queries.prefetchQuery(query);
  expect(queries.getQueryState(query.queryKey)).toMatchObject({
    status: 'error',
    data: { lots: ['a'] },
  });
  // A retry would have reached the mock's default answer and hidden the failure.
  expect(call).toHaveBeenCalledTimes(2);

  call.mockResolvedValueOnce({ lots: [] });
  await queries.prefetchQuery(query);
  expect(queries.getQueryData(query.queryKey)).toEqual({ lots: [] });
  queries.clear();
});
