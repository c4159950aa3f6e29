import { toBoolean } from './typeTests';

/** The names of ids. The entries of a list have no name, and all lists of numbers hold ids. */
const isId = /^(merchant)?$|(^|_)ids?$|[a-z]Ids?$/;
/**
 * The names of flags. `is_kyc_done` and `is_velora_blocked` are numbers, and a message is read only if `is_read` is "1".
 * So these three stay as they are.
 */
const isFlag =
  /^(?!(is_kyc_done|is_velora_blocked|is_read)$)(is|has|with|show|enable|allow|for)(_|[A-Z])|^(blocked|editable|enabled|firstApp|flagValue|required|save_to_suki|scan_api|submit_proof|success|verified|view_receipt)$|_(always_on|auto_redirect|checked)$/;
const isYesOrNo = /^([01]|true|false)$/i;

/** What the fields of a name hold. An answer can have a hundred thousand fields, but it has few names. */
const kinds: Record<string, 'id' | 'flag' | 'other'> = {};
const kindOf = (name: string) => {
  kinds[name] ??= isFlag.test(name) ? 'flag' : isId.test(name) ? 'id' : 'other';
  return kinds[name];
};

/** Makes a flag of an answer a boolean, because services write flags in several forms. Returns all other values. */
export const unifyFlag = (value: unknown, name: string) =>
  kindOf(name) === 'flag' && isYesOrNo.test(String(value)) ? toBoolean(value) : value;

/**
 * Like `unifyFlag`, but also makes an id a text. The id 0 stays a number, because it means that there is none. The flag
 * `is_deleted` becomes "0" or "1", because a deal is valid only with the text "0".
 */
export const unifyFlagOrId = (value: unknown, name: string) => {
  if (name === 'is_deleted') return toBoolean(value) ? '1' : '0';
  return value && typeof value === 'number' && kindOf(name) === 'id' ? String(value) : unifyFlag(value, name);
};
