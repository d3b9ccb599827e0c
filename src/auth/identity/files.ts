import { getFileAddress, listFiles } from '../../platform/identity/files';

export const getURIFromKey = getFileAddress;

/** The addresses of the files in a folder, the preferred ones first. Empty files are left out. */
export async function getAllImages(
  folder: string,
  subfolder: string,
  preferredKeys: string[] = [],
): Promise<string[]> {
  const files = (await listFiles(`${folder}/${subfolder}`)).filter(({ size }) => size > 0);
  const isPreferred = ({ key }: { key: string }) => preferredKeys.includes(key);
  const ordered = [...files.filter(isPreferred), ...files.filter((file) => !isPreferred(file))];
  return Promise.all(ordered.map(({ key }) => getURIFromKey(key)));
}
