import type { CollectionDate } from '@/contract/records/topUp';

interface GroupedDates {
  /** Days when the rider also brings an order. */
  typeAOptions?: CollectionDate[];
  typeBOptions?: CollectionDate[];
}

/**
 * Groups the days on which a rider can collect cash: the days with an order, and the days without one. If a group has
 * no days, the result doesn't contain it.
 */
export const getGroupedDateOptions = (dates: readonly CollectionDate[]): GroupedDates => {
  const groups: GroupedDates = {};
  for (const date of dates) {
    if (date.has_scheduled_delivery === true) groups.typeAOptions = [...(groups.typeAOptions ?? []), date];
    if (date.has_scheduled_delivery === false) groups.typeBOptions = [...(groups.typeBOptions ?? []), date];
  }
  return groups;
};
