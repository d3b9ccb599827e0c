export function isObject(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null;
}

/** Whether two records or lists have the same keys and, key by key, the same values. */
export function deepEqual(first: object, second: object): boolean {
  const values = new Map<string, unknown>(Object.entries(second));
  const entries = Object.entries(first);
  if (entries.length !== values.size) return false;
  return entries.every(([key, value]) => {
    const other = values.get(key);
    if (isObject(value) && isObject(other)) return deepEqual(value, other);
    return values.has(key) && value === other;
  });
}
