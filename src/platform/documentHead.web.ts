/*
 * Sets meta elements of the page by name and collects for each one how to undo it.
 */
import type { MetaData } from './documentHead';

/** Returns how to put back what was there before. */
export function setMetaData(data: MetaData): () => void {
  const restore = Object.entries(data).map(([name, content]) => setOne(name, content));
  return () => restore.forEach((undo) => void undo());
}

function setOne(name: string, content: string): () => void {
  const old = document.head.querySelector<HTMLMetaElement>(`meta[name="${name}"]`);
  const oldContent = old?.content;
  const element = old ?? document.head.appendChild(document.createElement('meta'));
  element.name = name;
  element.content = content;
  return () => {
    // An element that was already there has at least '' as its content, so undefined means that
    // `setOne` added it.
    if (oldContent === undefined) element.remove();
    else element.content = oldContent;
  };
}
