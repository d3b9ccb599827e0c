export type Reply = Record<string, unknown>;

/** Whether a reply, or a part of it, is a record. Texts and error pages aren't. */
export function isRecord(value: unknown): value is Reply {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/** The records of a list, or nothing when it is no list. */
export function toRecords(value: unknown): Reply[] | undefined {
  return Array.isArray(value) ? value.filter(isRecord) : undefined;
}

/** The value as a text that can be shown. A record is none. */
export function toText(value: unknown): string | undefined {
  return typeof value === 'string' || typeof value === 'number' ? String(value) : undefined;
}

/** The amount as a number, 0 for what isn't one. */
export function toAmount(value: unknown): number {
  return Number(value) || 0;
}

/** The amount as a number, or nothing for what isn't one: 0 would be a fact. */
export function toKnownAmount(value: unknown): number | undefined {
  const text = toText(value)?.trim();
  const amount = text ? Number(text) : Number.NaN;
  return Number.isFinite(amount) ? amount : undefined;
}

/** The given fields of a record as they are. Fields that it lacks stay away. */
export function pickFields(record: Reply, fields: readonly string[]): Reply {
  return Object.fromEntries(
    fields.filter((field) => record[field] !== undefined).map((field) => [field, record[field]]),
  );
}
