/** True if two values have the same content, on all levels. */
export const isSame = (one: unknown, other: unknown): boolean => {
  if (Object.is(one, other)) return true;
  if (typeof one !== 'object' || typeof other !== 'object' || !one || !other) return false;
  if (Array.isArray(one) !== Array.isArray(other)) return false;
  const [record, compared] = [one as Record<string, unknown>, other as Record<string, unknown>];
  const names = Object.keys(record);
  return names.length === Object.keys(compared).length && names.every((name) => isSame(record[name], compared[name]));
};

const has = (record: object, fields: object) => {
  for (const name in fields) {
    if (!isSame((record as Record<string, unknown>)[name], (fields as Record<string, unknown>)[name])) return false;
  }
  return true;
};

/** Returns `record` with the values of `fields`. If nothing changes, it returns `record` itself. */
export const withFields = <T extends object>(record: T, fields: Partial<T>): T =>
  has(record, fields) ? record : { ...record, ...fields };
