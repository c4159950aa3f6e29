import { isObject } from './typeTests';

/** The value of a JSON text, if it can be read. What is no text passes through. */
export const parseJSONIfString = (value: unknown): unknown => {
  if (typeof value !== 'string') return value;
  if (!value) return undefined;
  try {
    return JSON.parse(value);
  } catch {
    return undefined;
  }
};

/** The record in a JSON text, or an empty one. A record that is parsed already passes through. */
export const parseJSONObjectString = <T extends object = Record<string, unknown>>(text: unknown): Partial<T> => {
  const parsed = parseJSONIfString(text);
  return isObject(parsed) ? (parsed as Partial<T>) : {};
};

/** The list in a JSON text, or an empty one. */
export const parseJSONArrayString = <T = unknown>(text: unknown): T[] => {
  const parsed = parseJSONIfString(text);
  return Array.isArray(parsed) ? parsed : [];
};

/** The JSON text of a value; empty when it has none, as an absent value or a record that holds itself. */
export const toJSONStringify = (value: unknown): string => {
  try {
    return JSON.stringify(value) ?? '';
  } catch {
    return '';
  }
};

/** A copy whose lists and records are its own; dates and functions stay the same ones. */
export const getDeepCopyOfObject = <T>(value: T): T => {
  if (Array.isArray(value)) return value.map(getDeepCopyOfObject) as T;
  if (!isObject(value) || value instanceof Date) return value;
  return Object.fromEntries(Object.entries(value).map(([name, member]) => [name, getDeepCopyOfObject(member)])) as T;
};

/** One entry of the details that a reported issue carries. */
export const getStructuredDetails = (key: string, value: unknown) => ({ key, value });
