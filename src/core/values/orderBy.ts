import { SORTING_ORDERS } from '@/contract/requests';

export type SortingOrder = (typeof SORTING_ORDERS)[keyof typeof SORTING_ORDERS];

/** A field, or what is worked out for an element. */
export type SortingKey<T> = (keyof T & string) | ((element: T) => unknown);

const isAbsent = (value: unknown) => value === undefined || value === null || Number.isNaN(value);

/** Absent values stand last, whatever the direction. */
const compare = (one: unknown, other: unknown, order?: SortingOrder) => {
  if (one === other) return 0;
  if (isAbsent(one) || isAbsent(other)) return Number(isAbsent(one)) - Number(isAbsent(other));
  const isBefore = (one as number) < (other as number);
  if (!isBefore && !((one as number) > (other as number))) return 0;
  return isBefore === (order !== SORTING_ORDERS.DESC) ? -1 : 1;
};

/** A new list in the order of the first key, then of the next one; what is equal in all of them stays as it was. */
export const orderBy = <T>(
  list: readonly T[] | null | undefined,
  keys: readonly SortingKey<T>[],
  orders: readonly SortingOrder[] = [],
): T[] => {
  const read = keys.map((key) => (typeof key === 'function' ? key : (element: T): unknown => element[key]));
  // Each value is worked out once, not at each comparison.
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
