import { isNuro } from '@/core/settings/editions';
import { formatStringWithPattern } from '@/core/values/patterns';

const digitsOf = (text: string) => text.replace(/\D/g, '');

/** Groups of digits as a mobile number is written, without and with its leading 0. */
const mobileMask = /^\D*9{3}\D*9{3}\D*9{4}$/;
const mobileMaskWithZero = /^\D*9{4}\D*9{3}\D*9{4}$/;
const mobileNumber = isNuro() ? /^(?:0{0,2}91)?0?([6-9]\d{9})$/ : /^(?:0{0,2}63)?0?(9\d{9})$/;
/** What can't begin a number, and so goes as soon as one has begun. */
const prefix = isNuro() ? /^0(?=[6-9])/ : /^(?:0{0,2}63)?0?(?=9)/;

/** Numbers are typed and pasted as 0917…, 63917…, +63 917… and 917…: the mask takes the form it has room for. */
const digitsFor = (mask: string, text: string) => {
  const digits = digitsOf(text);
  const national = mobileNumber.exec(digits)?.[1];
  if (mobileMask.test(mask)) return national ?? digits.replace(prefix, '');
  return national && mobileMaskWithZero.test(mask) ? `0${national}` : digits;
};

/** The digits of `text` laid into `mask`, where each "9" takes one. */
export const applyMask = (mask: string, text: string) => formatStringWithPattern(mask, digitsFor(mask, text));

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

/** What an edit makes of a masked text, and where the caret stands after it. `caret` is its place in `edited`. */
export const editMasked = (mask: string, shown: string, edited: string, caret: number): MaskedEdit => {
  let before = digitsOf(edited.slice(0, caret));
  const after = digitsOf(edited.slice(caret));
  // Deleting a blank or a bracket alone would do nothing: the digit before it goes.
  if (edited.length < shown.length && before + after === digitsOf(shown)) before = before.slice(0, -1);
  const text = applyMask(mask, before + after);
  const addedInFront = Math.max(0, digitsOf(text).length - after.length);
  return { text, caret: positionAfter(text, after ? addedInFront : text.length) };
};
