import { File, Paths } from 'expo-file-system';

/**
 * Writes a file into the app's document folder, in place of an older one of that name. Gives the
 * path of the file.
 */
export async function writeFile(
  name: string,
  content: string | Uint8Array,
  _mimeType: string,
): Promise<string> {
  const file = new File(Paths.document, name);
  file.create({ overwrite: true });
  file.write(content);
  return file.uri;
}
