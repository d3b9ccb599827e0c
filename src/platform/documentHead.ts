/** What a page tells browsers and search engines about itself, by the name of its meta element. */
export type MetaData = Partial<Record<'description' | 'viewport', string>>;

/** The phone has no document. */
export function setMetaData(_data: MetaData): () => void {
  return () => undefined;
}
