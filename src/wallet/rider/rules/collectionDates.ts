import type { CollectionDate } from '@/contract/records/topUp';

interface GroupedDates {
  /** Days when the rider also brings an order. */
  typeAOptions?: CollectionDate[];
  typeBOptions?: CollectionDate[];
}

/** Separates the days when the rider also brings an order from the other days. An empty group is left out. */
export const getGroupedDateOptions = (dates: readonly CollectionDate[]): GroupedDates => {
  const groups: GroupedDates = {};
  for (const date of dates) {
    if (date.has_scheduled_delivery === true) groups.typeAOptions = [...(groups.typeAOptions ?? []), date];
    if (date.has_scheduled_delivery === false) groups.typeBOptions = [...(groups.typeBOptions ?? []), date];
  }
  return groups;
};
