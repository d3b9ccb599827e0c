/** The kinds of blocks in a legal document. */
export const AuxContentTypeEnum = {
  PARAGRAPH: 'paragraph',
  ORDERED_LIST: 'orderedList',
  UNORDERED_LIST: 'unorderedList',
  SUBSECTION_LIST: 'subSectionList',
  TABLE: 'table',
} as const;

export type AuxContentType = (typeof AuxContentTypeEnum)[keyof typeof AuxContentTypeEnum];

/** A run of text within a paragraph, a list item or a heading. */
export interface PolicyTextPart {
  text: string;
  bold?: boolean;
  /** Not for links. */
  increasedSpacing?: boolean;
  link?: boolean;
  /** "#" and a section's exact title, a path of the app, or an address. */
  url?: string;
}

/** Each cell is a list of lines. */
export interface PolicyTable {
  headers: string[];
  rows: string[][][];
}

/** A plain text, an item of runs, or a section of its own. */
export type PolicyListItem = string | { textParts: PolicyTextPart[] } | PolicySection;

export type PolicyContentItem =
  | { type: typeof AuxContentTypeEnum.PARAGRAPH; text?: string; textParts?: PolicyTextPart[] }
  | { type: typeof AuxContentTypeEnum.TABLE; table: PolicyTable }
  | {
      type: Exclude<AuxContentType, 'paragraph' | 'table'>;
      items: PolicyListItem[];
    };

export interface PolicySection {
  /** The heading, and the section's name for links within the page. */
  title: string;
  /** Drawn in place of the title. */
  titleTextParts?: PolicyTextPart[];
  /** The heading begins with the section's number. */
  orderedTitle?: boolean;
  hideTitle?: boolean;
  content: PolicyContentItem[];
}

type Run = string | PolicyTextPart;

// How documents are written down.

export const bold = (text: string): PolicyTextPart => ({ text, bold: true });
export const spaced = (text: string): PolicyTextPart => ({ text, increasedSpacing: true });
export const link = (text: string, url: string): PolicyTextPart => ({ text, link: true, url });
/** Leads to the section of that title. */
export const jump = (text: string, title: string) => link(text, `#${title}`);

/** Runs without text are left out: nobody could see or press them. */
export const runs = (...parts: Run[]): { textParts: PolicyTextPart[] } => ({
  textParts: parts
    .map((part) => (typeof part === 'string' ? { text: part } : part))
    .filter(({ text }) => text !== ''),
});

/** One text, or several runs that flow on as one. */
export function paragraph(...parts: Run[]): PolicyContentItem {
  const [text] = parts;
  const type = AuxContentTypeEnum.PARAGRAPH;
  return parts.length === 1 && typeof text === 'string'
    ? { type, text }
    : { type, ...runs(...parts) };
}

export const section = (title: string, ...content: PolicyContentItem[]): PolicySection => ({
  title,
  content,
});

/** A list item that is a section with runs for a heading. The first one is its name. */
export function titled(heading: Run[], ...content: PolicyContentItem[]): PolicySection {
  const { textParts } = runs(...heading);
  return { title: textParts[0]?.text ?? '', titleTextParts: textParts, content };
}

export const ordered = (...items: PolicyListItem[]): PolicyContentItem => ({
  type: AuxContentTypeEnum.ORDERED_LIST,
  items,
});

export const unordered = (...items: PolicyListItem[]): PolicyContentItem => ({
  type: AuxContentTypeEnum.UNORDERED_LIST,
  items,
});

export const subSections = (...items: PolicySection[]): PolicyContentItem => ({
  type: AuxContentTypeEnum.SUBSECTION_LIST,
  items,
});

export const table = (headers: string[], ...rows: string[][][]): PolicyContentItem => ({
  type: AuxContentTypeEnum.TABLE,
  table: { headers, rows },
});
