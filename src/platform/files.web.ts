/** Gives the file to the browser's downloads, which keep its name. */
export async function writeFile(
  name: string,
  content: string | Uint8Array,
  mimeType: string,
): Promise<string> {
  const part = typeof content === 'string' ? content : new Uint8Array(content);
  const address = URL.createObjectURL(new Blob([part], { type: mimeType }));
  const link = document.createElement('a');
  link.href = address;
  link.download = name;
  link.click();
  setTimeout(() => URL.revokeObjectURL(address), 1000);
  return name;
}

/** The browser's downloads are everybody's. */
export async function offerFile(
  _name: string,
  _content: string | Uint8Array,
  _mimeType: string,
): Promise<void> {}
