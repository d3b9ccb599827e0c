import { appI18n } from '../../../i18n/i18n';

/** The texts of a document by name, looked up once. */
export function lookUp<Name extends string>(keys: Record<Name, string>): Record<Name, string> {
  const entries = Object.entries<string>(keys).map(([name, key]) => [name, appI18n.string(key)]);
  return Object.fromEntries(entries);
}

/** The texts whose names end in a number, as `numbered(texts, 'taxesListItem', 1, 3)`. */
export function numbered(
  texts: Record<string, string>,
  stem: string,
  first: number,
  last: number,
): string[] {
  return Array.from({ length: last - first + 1 }, (_, index) => {
    const name = `${stem}${first + index}`;
    const text = texts[name];
    if (text === undefined) throw new Error(`The document has no text ${name}`);
    return text;
  });
}
