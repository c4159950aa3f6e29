import { Refusal } from './service';

const parse = (text: unknown): unknown => {
  try {
    return JSON.parse(String(text));
  } catch {
    return undefined;
  }
};

/** Reads a record that a client has sent as text in one of its fields. */
export const readRecordText = (text: unknown): Record<string, unknown> => {
  const value = parse(text);
  if (value && typeof value === 'object' && !Array.isArray(value)) return value as Record<string, unknown>;
  throw new Refusal('A field that has to be a JSON record could not be read.');
};

/** Reads a list of records that a client has sent as text. */
export const readListText = (text: unknown): Record<string, unknown>[] => {
  const value = parse(text);
  if (Array.isArray(value) && value.every((entry) => entry && typeof entry === 'object')) return value;
  throw new Refusal('A field that has to be a JSON list of records could not be read.');
};
