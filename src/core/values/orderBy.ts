import { SORTING_ORDERS } from '@/contract/requests';

export type SortingOrder = (typeof SORTING_ORDERS)[keyof typeof SORTING_ORDERS];

/** A field, or a function that works out a value for each element. */
export type SortingKey<T> = (keyof T & string) | ((element: T) => unknown);

const isAbsent = (value: unknown) => value === undefined || value === null || Number.isNaN(value);

/** Absent values come last in both directions. */
const compare = (one: unknown, other: unknown, order?: SortingOrder) => {
  if (one === other) return 0;
  if (isAbsent(one) || isAbsent(other)) return Number(isAbsent(one)) - Number(isAbsent(other));
  const isBefore = (one as number) < (other as number);
  if (!isBefore && !((one as number) > (other as number))) return 0;
  return isBefore === (order !== SORTING_ORDERS.DESC) ? -1 : 1;
};

/** A new list, sorted by the first key, then by the next ones. Elements that are equal in all keys keep their order. */
export const orderBy = <T>(
  list: readonly T[] | null | undefined,
  keys: readonly SortingKey<T>[],
  orders: readonly SortingOrder[] = [],
): T[] => {
  const read = keys.map((key) => (typeof key === 'function' ? key : (element: T): unknown => element[key]));
  // Each value is calculated once, not at each comparison.
  const rows = (list ?? []).map((element) => ({ element, values: read.map((readKey) => readKey(element)) }));
  rows.sort((one, other) => {
    for (let key = 0; key < keys.length; key++) {
      const order = compare(one.values[key], other.values[key], orders[key]);
      if (order) return order;
    }
    return 0;
  });
  return rows.map(({ element }) => element);
};
