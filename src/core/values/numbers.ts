/** A number for sums and comparisons, which is 0 if the value isn't a number. Thousands separators are allowed. */
export const toNumber = (value: unknown): number => {
  const number = Number(typeof value === 'string' ? value.replaceAll(',', '') : value);
  return Number.isFinite(number) ? number : 0;
};

export const checkNumber = toNumber;

/**
 * Adds amounts, and removes the tiny errors of binary fractions. With such an error, prices that make exactly 2,000
 * pesos could be just below a minimum of 2,000.
 */
export const sum = (amounts: readonly unknown[]) =>
  Number(amounts.reduce<number>((total, amount) => total + toNumber(amount), 0).toFixed(6));
