import { File, Paths } from 'expo-file-system';

/** Writes a file into the app's document folder. An older one of that name is replaced. */
export async function writeFile(
  name: string,
  content: string | Uint8Array,
  _mimeType: string,
): Promise<void> {
  const file = new File(Paths.document, name);
  file.create({ overwrite: true });
  file.write(content);
}
