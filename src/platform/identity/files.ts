/*
 * Lists stored files and gives their addresses, with keys that leave out the shared folder. The
 * storage part is imported inside `callIdentity`, when the library is already configured.
 */
import { callIdentity } from '../identity';

/** The level that everybody may read. */
const FOLDER = 'public/';

export interface StoredFile {
  key: string;
  size: number;
}

/** The file's address, signed for whoever uses this device. */
export function getFileAddress(key: string): Promise<string> {
  return callIdentity(async () => {
    const { getUrl } = await import('aws-amplify/storage');
    const { url } = await getUrl({ path: FOLDER + key });
    return url.toString();
  });
}

/**
 * Reads on until the list is complete. The path 'public/a/b.pdf' becomes the key 'a/b.pdf', which
 * `getFileAddress` accepts as it is.
 */
export function listFiles(prefix: string): Promise<StoredFile[]> {
  return callIdentity(async () => {
    const { list } = await import('aws-amplify/storage');
    const { items } = await list({ path: FOLDER + prefix, options: { listAll: true } });
    return items.map(({ path, size = 0 }) => ({ key: path.slice(FOLDER.length), size }));
  });
}
