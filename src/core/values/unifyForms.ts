import { toBoolean } from './typeTests';

/** The names of ids. The entries of a list have no name, and all lists of numbers hold ids. */
const isId = /^(merchant)?$|(^|_)ids?$|[a-z]Ids?$/;
/** The names of numbers that the app compares. Other numbers, such as sums, may stay texts. */
const isNumber =
  /^(count|display_order|earnedPoints|is_kyc_done|is_velora_blocked|priority|ranking|service_fee_type|targetPoints)$/;
/** The names of flags. A message is read only if `is_read` is "1", so `is_read` stays as it is. */
const isFlag =
  /^(?!is_read$)(is|has|with|show|enable|allow|for)(_|[A-Z])|^(blocked|editable|enabled|firstApp|flagValue|required|save_to_suki|scan_api|submit_proof|success|verified|view_receipt)$|_(always_on|auto_redirect|checked)$/;
const isYesOrNo = /^([01]|true|false)$/i;

/** What the fields of a name hold. An answer can have a hundred thousand fields, but it has few names. */
const kinds: Record<string, 'number' | 'flag' | 'id' | 'other'> = {};
const kindOf = (name: string) => {
  kinds[name] ??=
    (isNumber.test(name) && 'number') || (isFlag.test(name) && 'flag') || (isId.test(name) && 'id') || 'other';
  return kinds[name];
};

/** Gives flags, and the numbers above, one form, because services write them in several. Returns all other values. */
export const unifyForm = (value: unknown, name: string) => {
  const kind = kindOf(name);
  if (kind === 'number') return value === '' || Number.isNaN(Number(value)) ? value : Number(value);
  return kind === 'flag' && isYesOrNo.test(String(value)) ? toBoolean(value) : value;
};

/**
 * Like `unifyForm`, but also makes an id a text. The id 0 stays a number, because it means that there is none. The flag
 * `is_deleted` becomes "0" or "1", because a deal is valid only with the text "0".
 */
export const unifyFormOrId = (value: unknown, name: string) => {
  if (name === 'is_deleted') return toBoolean(value) ? '1' : '0';
  return value && typeof value === 'number' && kindOf(name) === 'id' ? String(value) : unifyForm(value, name);
};
