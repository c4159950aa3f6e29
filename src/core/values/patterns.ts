/**
 * Puts the digits of a value into a mask such as "999 999 9999". A separator is only added together with the next
 * digit.
 */
export const formatStringWithPattern = (pattern: string, value: unknown) => {
  const digits = String(value ?? '').replace(/\D/g, '');
  let next = 0;
  let laid = '';
  for (const sign of pattern) {
    if (next === digits.length) break;
    laid += sign === '9' ? digits[next++] : sign;
  }
  return laid;
};

/** True if the value matches the pattern. A missing or unreadable pattern allows any value. */
export const validateRegex = (value: unknown, pattern?: string | RegExp | null) => {
  if (!pattern) return true;
  try {
    return new RegExp(pattern).test(String(value ?? ''));
  } catch {
    return true;
  }
};
