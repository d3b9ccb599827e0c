/*
 * Checks which files `getAllImages` keeps and their order, with a mocked listing.
 */
import { listFiles } from '../../platform/identity/files';
import { getAllImages } from './files';

jest.mock('../../platform/identity/files', () => ({
  getFileAddress: async (key: string) => `https://files/${key}`,
  listFiles: jest.fn(),
}));

test('preferred pictures come first, empty files not at all', async () => {
  const sizes = { a: 1, b: 0, c: 1, d: 1 };
  const files = Object.entries(sizes).map(([key, size]) => ({ key, size }));
  jest.mocked(listFiles).mockResolvedValue(files);
  // The last letter of an address is its key.
  const names = async (preferred?: string[]) =>
    (await getAllImages('lots', '7', preferred)).map((address) => address.slice(-1)).join('');
  expect(await names()).toBe('acd');
  // `d` moves ahead, `b` stays out because it is empty, and `x` isn't in the listing.
  expect(await names(['d', 'b', 'x'])).toBe('dac');
  expect(listFiles).toHaveBeenLastCalledWith('lots/7');
});
