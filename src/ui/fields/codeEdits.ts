/** Puts typed or pasted digits into the empty fields of a code. A complete new code replaces all old digits. */
export const addDigits = (code: readonly string[], typed: string) => {
  const digits = typed.replace(/\D/g, '');
  const next = digits.length >= code.length ? code.map(() => '') : [...code];
  for (const digit of digits) {
    const place = next.indexOf('');
    if (place < 0) break;
    next[place] = digit;
  }
  return next;
};

export const removeLastDigit = (code: readonly string[]) => {
  const last = code.findLastIndex((digit) => digit !== '');
  return code.map((digit, place) => (place === last ? '' : digit));
};
