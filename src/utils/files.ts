import { showAlert } from '../platform/alert';
import { offerFile, writeFile } from '../platform/files';

/** Decodes Base64 text, the form in which the services send documents. */
export function convertBase64toArrayBuffer(base64: string): Uint8Array {
  return Uint8Array.from(atob(base64), (character) => character.charCodeAt(0));
}

/** Separators, ".." and control characters would lead out of the folder or fail to be written. */
function toSafeFileName(name: string): string {
  return name.replace(/\.\.|[/\\]|[^ -~\u00a0-\uffff]/g, '-');
}

/** Writes a document to the device and tells the user how that went. It never fails. */
export async function downloadArrayBufferAsFile(
  content: Uint8Array | string,
  fileName: string,
  mediaType: string,
): Promise<void> {
  const safeName = toSafeFileName(fileName);
  try {
    const path = await writeFile(safeName, content, mediaType);
    showAlert('File Downloaded', `File written to: ${path}`)
      .then(() => offerFile(safeName, content, mediaType))
      // The file is there, whatever becomes of the offer.
      .catch(() => undefined);
  } catch (error) {
    const reason = error instanceof Error ? error.message : String(error);
    showAlert('File Downloaded Error', `An error occurred while writing the file: ${reason}`);
  }
}
