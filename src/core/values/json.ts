import { isObject } from './typeTests';

/** Gives a text, number or flag its new value. The name is that of the field, and empty for an entry of a list. */
type Change = (value: unknown, name: string) => unknown;

/**
 * Removes null members of records and null entries of lists. Services write null for missing values, but default values
 * don't replace null. If `change` is given, all other values pass it. This changes the value itself, because a copy would
 * take a slow phone twice as long.
 */
export const withoutNulls = <T>(value: T, change: Change = (member) => member): T => {
  if (Array.isArray(value)) {
    let length = 0;
    for (const entry of value)
      if (entry !== null) value[length++] = typeof entry === 'object' ? withoutNulls(entry, change) : change(entry, '');
    value.length = length;
  } else if (isObject(value)) {
    const record: Record<string, unknown> = value;
    for (const name in record) {
      const member = record[name];
      if (member === null) delete record[name];
      else if (typeof member === 'object') withoutNulls(member, change);
      else {
        const changed = change(member, name);
        if (changed !== member) record[name] = changed;
      }
    }
  }
  return value;
};

/**
 * Parses a JSON text, and removes nulls from the result. Returns undefined if the text is invalid. A value that isn't a
 * text is returned unchanged.
 */
export const parseJSONIfString = (value: unknown, change?: Change): unknown => {
  if (typeof value !== 'string') return value;
  if (!value) return undefined;
  try {
    const parsed: unknown = JSON.parse(value);
    return change || value.includes('null') ? withoutNulls(parsed, change) : parsed;
  } catch {
    return undefined;
  }
};

/** The record in a JSON text, or an empty one. A record that is already parsed is returned as it is. */
export const parseJSONObjectString = <T extends object = Record<string, unknown>>(
  text: unknown,
  change?: Change,
): Partial<T> => {
  const parsed = parseJSONIfString(text, change);
  return isObject(parsed) ? (parsed as Partial<T>) : {};
};

/** The list in a JSON text, or an empty one. */
export const parseJSONArrayString = <T = unknown>(text: unknown): T[] => {
  const parsed = parseJSONIfString(text);
  return Array.isArray(parsed) ? parsed : [];
};

/** The JSON text of a value. It is empty for undefined, and for a record that contains itself. */
export const toJSONStringify = (value: unknown): string => {
  try {
    return JSON.stringify(value) ?? '';
  } catch {
    return '';
  }
};

/** A copy with new lists and records on all levels. Dates and functions aren't copied. */
export const getDeepCopyOfObject = <T>(value: T): T => {
  if (Array.isArray(value)) return value.map(getDeepCopyOfObject) as T;
  if (!isObject(value) || value instanceof Date) return value;
  return Object.fromEntries(Object.entries(value).map(([name, member]) => [name, getDeepCopyOfObject(member)])) as T;
};

/** One entry of the details that a reported issue carries. @public */
export const getStructuredDetails = (key: string, value: unknown) => ({ key, value });
