import type { LoggedRequest } from './requestLog';
import type { World } from './world/world';

/** Names of sums, states and ids. Their values stay as they are, and so does a record that holds a sum. */
const lasting =
  /ids?$|key$|amount|price|total|balance|limit|fee$|coins|points|status|state|reference|token|code|success/i;

const holdsSum = (value: unknown): boolean =>
  value !== null &&
  typeof value === 'object' &&
  Object.entries(value).some(
    ([name, member]) => (typeof member === 'number' && lasting.test(name)) || holdsSum(member),
  );

/** A number between 0 and 1. It is always the same for the same place, so an untidy record stays the same, too. */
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
 * Makes an answer as untidy as those of real services. Some members are null or missing, and some lists hold null. The
 * world's seed decides which. With seed 0, nothing changes.
 */
export const makeUntidy = async (
  { untidy }: World,
  { names, service }: Pick<LoggedRequest, 'names' | 'service'>,
  response: Response,
) => {
  if (!untidy || !response.ok || !response.headers.get('content-type')?.includes('json')) return response;
  const body = (await response.json()) as { data?: object };
  const place = `${untidy} ${names[0]}`;
  // The root fields of a GraphQL answer always stay, because each is an answer of its own.
  const data =
    service === 'API_URI'
      ? withMembers(Object(body.data), (field) => untidied(field, place))
      : untidied(body.data, place);
  return Response.json({ ...body, data }, { headers: response.headers });
};
