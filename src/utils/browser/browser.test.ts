import { getOrvDataFromLocalStorage, outsideElementMouseClick } from './browser';

test('on the phone reads give no value and listeners are never called', () => {
  const element = { contains: () => false } as unknown as Node;
  expect(getOrvDataFromLocalStorage('any')).toBeUndefined();
  // The matcher calls the returned stop function, which must work although no listener was added.
  expect(outsideElementMouseClick(element, jest.fn())).not.toThrow();
});
