export type Empty = null | undefined | '' | 0 | false;

const isPlainRecord = (value: object) => Object.getPrototypeOf(value) === Object.prototype;

/**
 * True for absent values, blank texts, false, empty lists and empty plain records. It is also true for numbers that
 * aren't positive. Dates and other objects are never empty.
 */
export const isEmpty = (value: unknown): boolean => {
  if (value === null || value === undefined) return true;
  if (Array.isArray(value)) return value.length === 0;
  if (typeof value === 'object') return isPlainRecord(value) && Object.keys(value).length === 0;
  if (typeof value === 'string') return value.trim() === '';
  if (typeof value === 'number') return value <= 0;
  return !value;
};

/** True while no field of a form is filled in. */
export const checkIsObjectEmpty = (form: object) => Object.values(form).every(isEmpty);
