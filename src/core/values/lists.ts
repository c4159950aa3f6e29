import { log, recordError } from '@/platform/vendors/crashReports';
import { isEmpty } from './isEmpty';
import { toJSONStringify } from './json';

/**
 * A list's records by their id. Records without an id are left out. If two have the same id, the later one stays.
 * @public
 */
export const reduceArrayBykey = <T extends { id?: unknown }>({ array = [] }: { array?: readonly T[] | null }) => {
  try {
    const withId = (Array.isArray(array) ? array : []).filter((element) => !isEmpty(element) && !isEmpty(element.id));
    return Object.fromEntries(withId.map((element) => [String(element.id), element])) as Record<string, T>;
  } catch (error) {
    log(`ERROR lib/helpers.reduceArrayBykey: ${error}`);
    recordError(error);
    return {};
  }
};

/** The first record of each id. */
export const eachIdOnce = <T extends { id?: unknown }>(list: readonly T[]): T[] => {
  const known = new Set<unknown>();
  return list.filter(({ id }) => !known.has(id) && known.add(id));
};

/** Joins two lists. An entry with the same content as an earlier one is left out. @public */
export const removeDuplicatesFromTwoArrays = <T>(held: readonly T[] = [], added: readonly T[] = []): T[] => {
  const byContent = new Map<string, T>();
  for (const entry of [...held, ...added]) {
    const content = toJSONStringify(entry);
    if (!byContent.has(content)) byContent.set(content, entry);
  }
  return [...byContent.values()];
};

export const sortArrayByDescendingOrder = <T extends object>(list: readonly T[], field: keyof T): T[] =>
  [...list].sort((one, other) => {
    if (one[field] === other[field]) return 0;
    return one[field] < other[field] ? 1 : -1;
  });

/** A copy of the list in a random sequence. All sequences are equally likely. */
export const shuffled = <T>(list: readonly T[]): T[] => {
  const copy = [...list];
  for (let last = copy.length - 1; last > 0; last--) {
    const other = Math.floor(Math.random() * (last + 1));
    [copy[last], copy[other]] = [copy[other] as T, copy[last] as T];
  }
  return copy;
};
