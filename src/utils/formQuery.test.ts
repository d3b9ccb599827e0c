/*
 * Checks how a page's form query is merged with the fields of its address, mostly as decoded
 * pairs, so that order and repeated fields count.
 */
import { completeFormQuery, toFormQuery } from './formQuery';

const fieldsOf = (query: string) => [...new URLSearchParams(query)];

test('an address adds fields to a form, but changes none that the page fills in', () => {
  const ofPage = toFormQuery({ email: 'ann+1@example.com', phone: '+1 555&x=y', rate: undefined });
  const address = {
    email: 'eve@example.com',
    rate: '1',
    topic: ['a+b', 'c d'],
    isIframeEmbed: '0',
  };

  // The empty rate still counts as the page's field for a signed-in user, so the address's "1" is
  // dropped.
  const ofUser = completeFormQuery(ofPage, { address, isGuest: false });
  expect(fieldsOf(ofUser)).toEqual([
    ['topic', 'a+b'],
    ['topic', 'c d'],
    ['email', 'ann+1@example.com'],
    ['phone', '+1 555&x=y'],
    ['rate', ''],
    ['isIframeEmbed', '1'],
  ]);
  // What the page leaves empty, a guest's address may fill.
  const ofGuest = fieldsOf(completeFormQuery(ofPage, { address, isGuest: true }));
  expect(ofGuest).toContainEqual(['rate', '1']);
  expect(ofGuest).toContainEqual(['email', 'ann+1@example.com']);
  expect(completeFormQuery('', { address: {}, isGuest: true })).toBe('isIframeEmbed=1');
});
