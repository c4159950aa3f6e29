import { isObject, toBoolean } from '@/core/values/typeTests';

const isId = /(^|_)ids?$|[a-z]Ids?$/;
const isFlag = /^(is|has)(_|[A-Z])/;
const isYesOrNo = /^([01]|true|false)$/i;

/** What the fields of a name hold. An answer can have a hundred thousand fields, but it has few names. */
const kinds: Record<string, 'id' | 'flag' | 'other'> = {};
const kindOf = (name: string) => {
  kinds[name] ??= isFlag.test(name) ? 'flag' : isId.test(name) ? 'id' : 'other';
  return kinds[name];
};

/**
 * Makes all flags of an answer booleans, because services write them in several forms. With `areIdsTexts`, it also makes
 * all ids texts, but for 0, which means that there is none. Changes the value itself, to be quick, and returns it.
 */
export const unifyForms = <T>(value: T, areIdsTexts = false): T => {
  if (Array.isArray(value)) for (const entry of value) unifyForms(entry, areIdsTexts);
  else if (isObject(value)) {
    const record: Record<string, unknown> = value;
    for (const name in record) {
      const member = record[name];
      if (typeof member === 'object') unifyForms(member, areIdsTexts);
      else if (areIdsTexts && member && typeof member === 'number' && kindOf(name) === 'id')
        record[name] = String(member);
      else if (kindOf(name) === 'flag' && isYesOrNo.test(String(member))) record[name] = toBoolean(member);
    }
  }
  return value;
};
