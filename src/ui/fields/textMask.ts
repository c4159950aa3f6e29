import { isNuro } from '@/core/settings/editions';
import { formatStringWithPattern } from '@/core/values/patterns';

const digitsOf = (text: string) => text.replace(/\D/g, '');

/** These patterns recognise masks for mobile numbers. The second mask has room for the 0 at the start. */
const mobileMask = /^\D*9{3}\D*9{3}\D*9{4}$/;
const mobileMaskWithZero = /^\D*9{4}\D*9{3}\D*9{4}$/;
const mobileNumber = isNuro() ? /^(?:0{0,2}91)?0?([6-9]\d{9})$/ : /^(?:0{0,2}63)?0?(9\d{9})$/;
/** A 0 or a country code before a mobile number. The field removes this part as soon as the number itself begins. */
const prefix = isNuro() ? /^0(?=[6-9])/ : /^(?:0{0,2}63)?0?(?=9)/;

/** Owners type and paste mobile numbers as 0917…, 63917…, +63 917… or 917…. Returns the digits that fit the mask. */
const digitsFor = (mask: string, text: string) => {
  const digits = digitsOf(text);
  const national = mobileNumber.exec(digits)?.[1];
  if (mobileMask.test(mask)) return national ?? digits.replace(prefix, '');
  return national && mobileMaskWithZero.test(mask) ? `0${national}` : digits;
};

/** Puts the digits of `text` into `mask`, one for each "9". An account number keeps all its digits. */
export const applyMask = (mask: string, text: string, isAccount = false) =>
  formatStringWithPattern(mask, isAccount ? text : digitsFor(mask, text));

interface MaskedEdit {
  text: string;
  caret: number;
}

const positionAfter = (text: string, digitCount: number) => {
  let position = 0;
  for (let left = digitCount; left > 0 && position < text.length; position += 1)
    if (/\d/.test(text[position]!)) left -= 1;
  return position;
};

/**
 * Applies the mask after an edit. `caret` is the caret's position in `edited`. The result contains its new position.
 */
export const editMasked = (
  mask: string,
  shown: string,
  edited: string,
  caret: number,
  isAccount?: boolean,
): MaskedEdit => {
  let before = digitsOf(edited.slice(0, caret));
  const after = digitsOf(edited.slice(caret));
  // If the user deletes only a space or a bracket, delete the digit before it, too. Otherwise, nothing would change.
  const isOneDeleted = caret < shown.length && edited === shown.slice(0, caret) + shown.slice(caret + 1);
  if (isOneDeleted && before + after === digitsOf(shown)) before = before.slice(0, -1);
  const text = applyMask(mask, before + after, isAccount);
  const addedInFront = Math.max(0, digitsOf(text).length - after.length);
  return { text, caret: positionAfter(text, after ? addedInFront : text.length) };
};
