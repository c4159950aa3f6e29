import type { CollectionDate } from '@/contract/records/topUp';
import { FEE_TYPES } from '@/contract/topUps';
import { UNPLANNED_TOPUP } from '@/core/appTexts/topUps';
import { isNextDay } from '@/core/values/dates';
import { getShortPesos } from '@/core/values/money';
import { getGroupedDateOptions } from './collectionDates';
import { isPastCutOffTime } from './isPastCutOffTime';

const { TYPE_A, TYPE_B } = UNPLANNED_TOPUP.COLLECTION_DATE_TYPE;

/** The kind of a day. It shows whether the rider also brings an order. */
export const modeOf = ({ has_scheduled_delivery }: Partial<CollectionDate>) =>
  has_scheduled_delivery ? TYPE_A : TYPE_B;

/** Finds a day by its date and `mode`, because `dates` can contain a date twice: with a delivery, and without one. */
export const findDay = (
  dates: readonly CollectionDate[] = [],
  { id, mode }: { id?: string; mode?: string } = {},
): Partial<CollectionDate> => dates.find((one) => one.date === id && modeOf(one) === mode) ?? {};

/** True if it is too late to ask for a rider on this date. */
export const isTooLate = (date: string, cutOff?: string) => isNextDay(date) && isPastCutOffTime(cutOff);

/**
 * `typeA` has the days when the rider also brings an order, and `typeB` has the other days. If both cost the same,
 * `typeA` has all days.
 */
export const getDateLists = (dates: readonly CollectionDate[], cutOff?: string) => {
  const all = getGroupedDateOptions(dates);
  const inTime = ({ date }: CollectionDate) => !isTooLate(date, cutOff);
  const typeA = all.typeAOptions?.filter(inTime) ?? [];
  const typeB = all.typeBOptions?.filter(inTime) ?? [];
  // To compare the fees, use the first day of each group, even if it is too late for that day.
  const a = all.typeAOptions?.[0];
  const b = all.typeBOptions?.[0];
  const costTheSame =
    a && b && a.charge_type === b.charge_type && a.fee_type === b.fee_type && a.fee_value === b.fee_value;
  if (!costTheSame) return { typeA, typeB };
  const known = new Set(typeA.map(({ date }) => date));
  return { typeA: [...typeA, ...typeB.filter(({ date }) => !known.has(date))], typeB: [] };
};

const feeOf = ({ fee_type, fee_value = 0 }: Partial<CollectionDate>) => {
  if (fee_type === FEE_TYPES.PERCENTAGE) return `${fee_value}%`;
  return fee_type === FEE_TYPES.FIXED ? getShortPesos(fee_value) : '0';
};

const titles: Readonly<Record<string, { title: string; subtitle: string }>> = UNPLANNED_TOPUP.COLLECTION_DATE_TITLE;

/** The title of a group of days. It contains the fee. */
export const getGroupTitle = (terms: Partial<CollectionDate> = {}) => {
  const { title = '', subtitle = '' } = titles[terms.charge_type ?? ''] ?? {};
  const fill = (text: string) =>
    text.replace('{minimumAmount}', getShortPesos(terms.minimum_amount ?? 500)).replace('{fee}', feeOf(terms));
  return { title: fill(title), subtitle: fill(subtitle) };
};
