/** The digits of a value laid into a mask such as "999 999 9999"; separators come with the digit that follows them. */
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

/** True when the value matches the pattern. A field without a pattern takes any value, and so does an unreadable one. */
export const validateRegex = (value: unknown, pattern?: string | RegExp | null) => {
  if (!pattern) return true;
  try {
    return new RegExp(pattern).test(String(value ?? ''));
  } catch {
    return true;
  }
};
