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

const withMembers = (record: object, change: (member: unknown, name: string) => unknown) =>
  Object.fromEntries(Object.entries(record).map(([name, member]) => [name, change(member, name)]));

const untidyMember = (member: unknown, name: string, place: string) => {
  const luck = chance(place);
  const stays = lasting.test(name) || typeof member === 'number' || typeof member === 'boolean' || holdsSum(member);
  if (stays || luck > 0.06) return untidied(member, place);
  return luck > 0.03 ? null : undefined;
};

const untidied = (value: unknown, place: string): unknown => {
  if (typeof value === 'string')
    return /^[[{]"/.test(value) ? JSON.stringify(untidied(JSON.parse(value), place)) : value;
  if (value === null || typeof value !== 'object') return value;
  if (!Array.isArray(value))
    return withMembers(value, (member, name) => untidyMember(member, name, `${place}/${name}`));
  const entries = value.map((entry, index) => untidied(entry, `${place}/${index}`));
  return chance(place) > 0.8 ? [null, ...entries] : entries;
};

/**
 * Leaves out parts of an answer, as real services do. Some fields are missing or null, and some lists begin with null.
 * The number `untidy` decides which parts are left out. If it is 0, nothing changes.
 */
export const makeUntidy = async (
  { untidy }: World,
  { names, service }: Pick<LoggedRequest, 'names' | 'service'>,
  response: Response,
) => {
  if (!untidy || !response.ok || !response.headers.get('content-type')?.includes('json')) return response;
  const body = (await response.json()) as { data?: object };
  const place = `${untidy} ${names[0]}`;
  // Keep all root fields of a GraphQL answer, because each of them answers a separate question. Only their contents
  // become untidy.
  const data =
    service === 'API_URI'
      ? withMembers(Object(body.data), (field) => untidied(field, place))
      : untidied(body.data, place);
  return Response.json({ ...body, data }, { headers: response.headers });
};
