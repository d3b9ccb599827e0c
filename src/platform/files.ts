import { type Directory, File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { createQueue } from './queue';

function write(folder: Directory, name: string, content: string | Uint8Array): File {
  const file = new File(folder, name);
  file.create({ overwrite: true });
  file.write(content);
  return file;
}

/**
 * Writes a file into the app's document folder, in place of an older one of that name. Gives the
 * path of the file.
 */
export async function writeFile(
  name: string,
  content: string | Uint8Array,
  _mimeType: string,
): Promise<string> {
  const { uri } = write(Paths.document, name, content);
  return decodeURIComponent(uri.replace(/^file:\/\//, ''));
}

const endings: Record<string, string> = { 'application/pdf': '.pdf', 'text/csv': '.csv' };

/** The system shows one sheet at a time. */
const inOrder = createQueue();

/**
 * Offers a copy of a file to other programs, which can't read the app's folder and know a document
 * by the ending of its name.
 */
export function offerFile(
  name: string,
  content: string | Uint8Array,
  mimeType: string,
): Promise<void> {
  return inOrder(() => {
    const copy = write(Paths.cache, name + (endings[mimeType] ?? ''), content);
    return shareAsync(copy.uri, { mimeType });
  });
}
