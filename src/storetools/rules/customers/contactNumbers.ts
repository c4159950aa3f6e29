/** Removes brackets and spaces from a number. */
export const removeParenthesisInMobileNumber = (text?: string | null) => (text ?? '').replace(/[(){} ]/g, '');

/** "9171234567" -> "(917) 1234567". @public */
export const formatContactNumber = (number?: string | null, opening = '(', closing = ') ') => {
  const digits = number ?? '';
  return digits.length > 3 ? `${opening}${digits.slice(0, 3)}${closing}${digits.slice(3, 10)}` : digits;
};

/**
 * True for a mobile number without its first 0, such as "9171234567". Without `length`, the number may be incomplete.
 */
export const isValidMobileNumber = (text?: string | null, length = 0) => {
  const number = removeParenthesisInMobileNumber(text);
  return /^9\d{0,9}$/.test(number) && (!length || number.length === length);
};
