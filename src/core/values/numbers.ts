/** A number that sums and comparisons can use: 0 for what holds none. Thousands separators are allowed. */
export const toNumber = (value: unknown): number => {
  const number = Number(typeof value === 'string' ? value.replaceAll(',', '') : value);
  return Number.isFinite(number) ? number : 0;
};

/** A fee that may be absent, ready for a sum. */
export const checkNumber = toNumber;

/** Without the noise of binary fractions: 2,000 pesos in three lines must reach a minimum of 2,000. */
export const sum = (amounts: readonly unknown[]) =>
  Number(amounts.reduce<number>((total, amount) => total + toNumber(amount), 0).toFixed(6));
