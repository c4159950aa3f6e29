/** Whether two values hold the same, however deep. */
export const isSame = (one: unknown, other: unknown): boolean => {
  if (Object.is(one, other)) return true;
  if (typeof one !== 'object' || typeof other !== 'object' || !one || !other) return false;
  if (Array.isArray(one) !== Array.isArray(other)) return false;
  const [record, compared] = [one as Record<string, unknown>, other as Record<string, unknown>];
  const names = Object.keys(record);
  return names.length === Object.keys(compared).length && names.every((name) => isSame(record[name], compared[name]));
};

/** The record with these fields: a new one only where one of them differs. */
export const withFields = <T extends object, F extends object>(record: T, fields: F): T & F => {
  for (const name in fields) {
    if (!isSame((record as Partial<F>)[name], fields[name])) return { ...record, ...fields };
  }
  return record as T & F;
};
