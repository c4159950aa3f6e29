/** A number that sums and comparisons can use: 0 for what holds none. Thousands separators are allowed. */
export const toNumber = (value: unknown): number => {
  const number = Number(typeof value === 'string' ? value.replaceAll(',', '') : value);
  return Number.isFinite(number) ? number : 0;
};

/** A fee that may be absent, ready for a sum. */
export const checkNumber = toNumber;
