import { Refusal } from './service';

const parse = (text: unknown): unknown => {
  try {
    return JSON.parse(String(text));
  } catch {
    return undefined;
  }
};

/** Reads a field of a request that holds a record as JSON text. */
export const readRecordText = (text: unknown): Record<string, unknown> => {
  const value = parse(text);
  if (value && typeof value === 'object' && !Array.isArray(value)) return value as Record<string, unknown>;
  throw new Refusal('A field that has to be a JSON record could not be read.');
};

/** Reads a field of a request that holds a list of records as JSON text. */
export const readListText = (text: unknown): Record<string, unknown>[] => {
  const value = parse(text);
  if (Array.isArray(value) && value.every((entry) => entry && typeof entry === 'object')) return value;
  throw new Refusal('A field that has to be a JSON list of records could not be read.');
};
