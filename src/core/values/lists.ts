import { log, recordError } from '@/platform/crashReports';
import { isEmpty } from './isEmpty';
import { toJSONStringify } from './json';

/** A list's records by their id. Those without one are left out; of two with the same id the later one stays. */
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

/** The held entries, and of the new ones those that it doesn't hold yet. */
export const removeDuplicatesFromTwoArrays = <T>(held: readonly T[] = [], added: readonly T[] = []): T[] => [
  ...new Map([...added, ...held].reverse().map((entry) => [toJSONStringify(entry), entry])).values(),
];

export const sortArrayByDescendingOrder = <T extends object>(list: readonly T[], field: keyof T): T[] =>
  [...list].sort((one, other) => {
    if (one[field] === other[field]) return 0;
    return one[field] < other[field] ? 1 : -1;
  });
