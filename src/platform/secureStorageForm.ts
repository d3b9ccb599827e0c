/** Characters a piece of a long value has; with room for characters of several bytes. */
export const CHUNK_LENGTH = 600;

/** Secure stores take letters, digits, ".", "-" and "_" only. Others become "_" and their code. */
export function toStoreKey(key: string): string {
  return key.replace(/[^A-Za-z0-9.-]/g, (character) => `_${character.charCodeAt(0).toString(16)}_`);
}

export function chunkKey(storeKey: string, index: number): string {
  return `${storeKey}__${index}`;
}

/** Cuts a text into pieces. A text that fills its last piece gets an empty one after it. */
export function splitText(text: string): string[] {
  const pieces: string[] = [];
  for (let start = 0; start <= text.length; start += CHUNK_LENGTH) {
    pieces.push(text.slice(start, start + CHUNK_LENGTH));
  }
  return pieces;
}
