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
    const group = date.has_scheduled_delivery ? 'typeAOptions' : 'typeBOptions';
    groups[group] = [...(groups[group] ?? []), date];
  }
  return groups;
};
