import { NOT_PAID } from '@/contract/payments';
import { inOtherWay } from './otherWays';
import type { LoggedRequest } from './requestLog';
import type { World } from './world/world';

/**
 * The sandbox never leaves out fields with these names, because the app can't work without them. If such a field is a
 * number, the sandbox also keeps the record around it, for example `{ price: 5 }`.
 */
const lasting =
  /ids?$|key$|amount|price|total|balance|limit|fee$|coins|points|status|state|reference|token|code|success/i;

const holdsSum = (value: unknown): boolean =>
  value !== null &&
  typeof value === 'object' &&
  Object.entries(value).some(
    ([name, member]) => (typeof member === 'number' && lasting.test(name)) || holdsSum(member),
  );

/**
 * A number between 0 and 1 that looks random, but is always the same for the same field of an answer. So the same
 * fields are missing each time.
 */
const chance = (place: string) => {
  let hash = 2166136261;
  for (const letter of place) hash = Math.imul(hash ^ letter.charCodeAt(0), 16777619);
  return ((hash ^ (hash >>> 15)) >>> 0) / 2 ** 32;
};

const isFlag = /^(is|has)(_|[A-Z])/;
/** These fields keep their form. The app relies on it, or they are texts that only look like numbers. */
const fixed =
  /^(account_category_id|account_enabled|home_details|is_read|number_pattern|point_[xy]|pre_paid_validation|status|warehouse_id)$/;

/** Writes a number as a number or as a text, and a flag as 1 or "1", as another service may write it. */
const inOtherForm = (value: unknown, name: string, isText: boolean): unknown => {
  if (Array.isArray(value)) return value.map((entry) => inOtherForm(entry, name, isText));
  if (typeof value === 'object' || fixed.test(name)) return value;
  const isNumber = String(Number(value)) === String(value);
  const isYesOrNo = typeof value === 'boolean' || (isFlag.test(name) && /^(true|false|[01])$/.test(String(value)));
  if (!isNumber && !isYesOrNo) return value;
  const number = Number(value === 'true' || (value !== 'false' && value));
  return isText ? String(number) : number;
};

const withMembers = (record: object, change: (member: unknown, name: string) => unknown) =>
  Object.fromEntries(Object.entries(record).map(([name, member]) => [name, change(member, name)]));

interface Answer {
  /** Tells whether a field's numbers are texts. This is the same in all records of an answer. */
  isText: (name: string) => boolean;
  /** If it is false, nothing is missing, and only the forms differ. */
  isIncomplete: boolean;
}

const untidyMember = (member: unknown, name: string, place: string, answer: Answer) => {
  const luck = chance(place);
  const stays = lasting.test(name) || typeof member === 'number' || typeof member === 'boolean' || holdsSum(member);
  if (!answer.isIncomplete || stays || luck > 0.06) {
    return untidied(inOtherForm(member, name, answer.isText(name)), place, answer);
  }
  return luck > 0.03 ? null : undefined;
};

const untidied = (value: unknown, place: string, answer: Answer): unknown => {
  if (typeof value === 'string')
    return /^[[{]+"/.test(value) ? JSON.stringify(untidied(JSON.parse(value), place, answer)) : value;
  if (value === null || typeof value !== 'object') return value;
  if (!Array.isArray(value))
    return withMembers(value, (member, name) => untidyMember(member, name, `${place}/${name}`, answer));
  const entries = value.map((entry, index) => untidied(entry, `${place}/${index}`, answer));
  return answer.isIncomplete && chance(place) > 0.8 ? [null, ...entries] : entries;
};

/** True if the app asks for no field of an answer, so that the service may answer null. */
const isUnread = (field: unknown) => Object.keys(Object(field)).join() === '__typename';

/**
 * Changes an answer to what real services may send instead. `inOtherWay` changes the same things each time. Also, some
 * ids, sums and flags come in another form, some fields are missing or null, and some lists begin with null. The number
 * `untidy` decides which. If it is negative, only the forms change. If it is 0, nothing changes.
 */
export const makeUntidy = async (
  { untidy }: World,
  { names, service }: Pick<LoggedRequest, 'names' | 'service'>,
  response: Response,
) => {
  if (!untidy || !response.headers.get('content-type')?.includes('json')) return response;
  const { status, headers } = response;
  // No service has to know this code.
  const text = (await response.text()).replaceAll(`"code":"${NOT_PAID}"`, '"code":400');
  const { data, ...about } = JSON.parse(text, inOtherWay) as { data?: object };
  const place = `${untidy} ${names[0]}`;
  // An even number and the odd one above it, such as -4 and -3, give each field both forms.
  const isText = (name: string) => chance(`${untidy >> 1} ${names[0]} ${name}`) < 0.5 === (untidy % 2 === 0);
  const answer = { isText, isIncomplete: untidy > 0 && response.ok };
  // Keep all root fields of a GraphQL answer, because each of them answers a separate question. Only their contents
  // become untidy.
  const content =
    service === 'API_URI'
      ? withMembers(Object(data), (field) => (isUnread(field) ? null : untidied(field, place, answer)))
      : untidied(data, place, answer);
  const others = untidied(about, place, { isText, isIncomplete: false }) as object;
  return Response.json({ ...others, data: content }, { status, headers });
};
