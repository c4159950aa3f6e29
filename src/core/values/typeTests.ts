export const isNumber = (value: unknown): value is number => typeof value === 'number' && !Number.isNaN(value);
/** @public */
export const isBoolean = (value: unknown): value is boolean => typeof value === 'boolean';
/** @public */
export const isNull = (value: unknown): value is null | undefined => value === null || value === undefined;
export const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Flags come as booleans, as 0 or 1, and as texts such as "TRUE". */
export const toBoolean = (flag: unknown): boolean =>
  typeof flag === 'string' ? /^(true|1)$/i.test(flag.trim()) : flag === true || flag === 1;

export const convertBooleanToNumber = (flag: unknown): 0 | 1 => (toBoolean(flag) ? 1 : 0);
