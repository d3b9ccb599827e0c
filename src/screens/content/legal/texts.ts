import { appI18n } from '../../../i18n/i18n';
import { bold, link, type PolicyTextPart, runs } from './policy';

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
    return textOf(texts, `${stem}${first + index}`);
  });
}

function textOf(texts: Record<string, string>, name: string): string {
  const text = texts[name];
  if (text === undefined) throw new Error(`The document has no text ${name}`);
  return text;
}

type Run = string | PolicyTextPart;

/** Reads the texts whose names begin alike: those of one section. */
export function readSection(texts: Record<string, string>, owner = '') {
  const text = (name = '') => textOf(texts, owner + name);
  const list = (name: string, last: number, first = 1) =>
    numbered(texts, owner + name, first, last);

  /** Plain pieces and links that take turns: Part1, Link1, Part2 and so on. */
  const flow = (name: string, ...targets: string[]): Run[] => [
    text(`${name}Part1`),
    ...targets.flatMap((target, index) => [
      link(text(`${name}Link${index + 1}`), target),
      text(`${name}Part${index + 2}`),
    ]),
  ];
  /** Pieces of which every second one is bold. */
  const stressed = (name: string, last: number): Run[] =>
    list(`${name}Part`, last).map((part, index) => (index % 2 === 1 ? bold(part) : part));
  /** A bold piece and what it is about. */
  const led = (name: string) => runs(bold(text(`${name}Part1`)), text(`${name}Part2`));

  return { text, list, flow, stressed, led };
}
