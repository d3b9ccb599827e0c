import type { en } from './en/en';

export type TextTable = { [name: string]: string | TextTable };
/** Texts by language. All helpers of the app share one store. */
export type TextStore = { [language: string]: TextTable };
export type TextParams = { [placeholder: string]: string | number | undefined };

const LANGUAGE = 'en';

function keysOf(table: TextTable, path = ''): TextTable {
  return Object.fromEntries(
    Object.entries(table).map(([name, entry]) => {
      const key = path + name;
      return [name, typeof entry === 'string' ? key : keysOf(entry, `${key}.`)];
    }),
  );
}

/** Groups that stand in both tables hold the texts of both. */
function join(one: TextTable, other: TextTable): TextTable {
  const joined = { ...one };
  for (const [name, entry] of Object.entries(other)) {
    const former = joined[name];
    const areGroups = typeof former === 'object' && typeof entry === 'object';
    joined[name] = areGroups ? join(former, entry) : entry;
  }
  return joined;
}

function fill(text: string, params: TextParams): string {
  return text.replace(/{{(\w+)}}/g, (placeholder, name) =>
    Object.hasOwn(params, name) ? String(params[name] ?? '') : placeholder,
  );
}

const currencyFormats = new Map<string, Intl.NumberFormat>();

export class I18nHelper {
  constructor(private readonly store: TextStore) {}

  /**
   * Adds texts, also to groups that are there, and returns the keys of everything that the store
   * holds by then: a tree of the same shape, with the dotted key of each text in the text's place.
   */
  addTranslations<T extends TextTable>(tables: { en: T }): T & typeof en {
    for (const [language, table] of Object.entries(tables)) {
      this.store[language] = join(this.store[language] ?? {}, table);
    }
    return keysOf(this.store[LANGUAGE] ?? {}) as T & typeof en;
  }

  /** The text of a key. An unknown key comes back as it is, so that a screen never fails over it. */
  string = (key: string, params?: TextParams): string => {
    let entry: string | TextTable | undefined = this.store[LANGUAGE];
    for (const name of String(key).split('.')) {
      entry = typeof entry === 'object' && Object.hasOwn(entry, name) ? entry[name] : undefined;
    }
    if (typeof entry !== 'string') return String(key ?? '');
    return params ? fill(entry, params) : entry;
  };

  currency = (
    amount: number,
    currency: string,
    digits: { minimumFractionDigits: number; maximumFractionDigits: number },
  ): string => {
    const id = `${currency} ${digits.minimumFractionDigits} ${digits.maximumFractionDigits}`;
    let format = currencyFormats.get(id);
    if (!format) {
      format = new Intl.NumberFormat('en-US', { style: 'currency', currency, ...digits });
      currencyFormats.set(id, format);
    }
    return format.format(amount);
  };
}
