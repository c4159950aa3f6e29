import { NOT_PAID } from '@/contract/payments';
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
const isNumeric = /(^|_)ids?$|Ids?$|amount|price|total|balance|limit|fee$|coins|points|cash$/;
/** This id is always a number. */
const numericId = 'account_category_id';

/** Writes a value as another service may write it: a number as a text, a text as a number, or true as 1. */
const inOtherForm = (value: unknown, name: string, luck: number) => {
  const isText = luck > 0.75;
  if (luck < 0.5) return value;
  if (isFlag.test(name) && ['true', 'false', '0', '1'].includes(String(value))) {
    return isText ? String(Number(value)) : Number(value);
  }
  if (!isNumeric.test(name) || name === numericId) return value;
  if (typeof value === 'number') return String(value);
  return typeof value === 'string' && String(Number(value)) === value ? Number(value) : value;
};

const withMembers = (record: object, change: (member: unknown, name: string) => unknown) =>
  Object.fromEntries(Object.entries(record).map(([name, member]) => [name, change(member, name)]));

interface Answer {
  /** The names of the request and of the record. The form of a field is the same in all records of an answer. */
  source: string;
  /** If it is false, nothing is missing, and only the forms differ. */
  isIncomplete: boolean;
}

const untidyMember = (member: unknown, name: string, place: string, answer: Answer) => {
  const luck = chance(place);
  const stays = lasting.test(name) || typeof member === 'number' || typeof member === 'boolean' || holdsSum(member);
  if (!answer.isIncomplete || stays || luck > 0.06) {
    return untidied(inOtherForm(member, name, chance(`${answer.source} ${name}`)), place, answer);
  }
  return luck > 0.03 ? null : undefined;
};

const untidied = (value: unknown, place: string, answer: Answer): unknown => {
  if (typeof value === 'string')
    return /^[[{]"/.test(value) ? JSON.stringify(untidied(JSON.parse(value), place, answer)) : value;
  if (value === null || typeof value !== 'object') return value;
  if (!Array.isArray(value))
    return withMembers(value, (member, name) => untidyMember(member, name, `${place}/${name}`, answer));
  const entries = value.map((entry, index) => untidied(entry, `${place}/${index}`, answer));
  return answer.isIncomplete && chance(place) > 0.8 ? [null, ...entries] : entries;
};

/** True if the app asks for no field of an answer, so that the service may answer null. */
const isUnread = (field: unknown) => Object.keys(Object(field)).join() === '__typename';

/**
 * Changes an answer to what real services may send instead. Some ids, sums and flags come in another form. Some fields
 * are missing or null, and some lists begin with null. The number `untidy` decides which. If it is negative, only the
 * forms change, so the app must show the same as ever. If it is 0, nothing changes.
 */
export const makeUntidy = async (
  { untidy }: World,
  { names, service }: Pick<LoggedRequest, 'names' | 'service'>,
  response: Response,
) => {
  if (!untidy || !response.headers.get('content-type')?.includes('json')) return response;
  const { status, headers } = response;
  const text = await response.text();
  // No service has to know this code.
  const body = JSON.parse(text.replaceAll(`"code":"${NOT_PAID}"`, '"code":400')) as { data?: object };
  if (!response.ok) return Response.json(body, { status, headers });
  const place = `${untidy} ${names[0]}`;
  const answer = { source: place, isIncomplete: untidy > 0 };
  // Keep all root fields of a GraphQL answer, because each of them answers a separate question. Only their contents
  // become untidy.
  const data =
    service === 'API_URI'
      ? withMembers(Object(body.data), (field) => (isUnread(field) ? null : untidied(field, place, answer)))
      : untidied(body.data, place, answer);
  return Response.json({ ...body, data }, { headers });
};
