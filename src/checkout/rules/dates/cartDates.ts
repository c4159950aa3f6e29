import type { MerchantRecord } from '@/contract/records/merchant';
import type { DeliveryDate } from '@/contract/records/order';
import { formatDate } from '@/core/values/dates';
import { toNumber } from '@/core/values/numbers';
import { isAvailable } from '@/goods/rules/products/orders';
import { withDateText } from './deliveryDates';

type Dates = readonly DeliveryDate[];

interface Choice {
  /** The date that is chosen for the order so far. */
  chosen?: string;
  merchant: Pick<MerchantRecord, 'earliest_delivery_day'>;
  isBlocked: (date: DeliveryDate) => boolean;
}

/**
 * The dates on which a supplier can deliver. The date that was chosen before stays selected. If it isn't possible any
 * more, the supplier's earliest date is selected. If that date isn't possible either, the first possible date is
 * selected.
 */
export const getCartDates = (dates: Dates, { chosen, merchant, isBlocked }: Choice): DeliveryDate[] => {
  const open = dates.filter(({ status }) => isAvailable(status));
  const free = open.filter((date) => !isBlocked(date));
  const on = (day?: string) => {
    const wanted = formatDate(day);
    return wanted ? free.find(({ date }) => formatDate(date) === wanted) : undefined;
  };
  const selected = on(chosen) ?? on(merchant.earliest_delivery_day) ?? free[0];
  return open.map((date, index) => {
    // Orders that are placed together have no priority fee.
    const { priorityFee, isPriorityDate, ...offered } = withDateText(date, index);
    return { ...offered, selected: date === selected };
  });
};

/**
 * Splits the dates into those that the owner can choose and those for which the cart is too small. Events report both
 * lists.
 */
export const parseEventParamDeliveryDates = (dates: Dates, cartAmount: number, minimumOrder: unknown) => {
  const isTooSmall = toNumber(minimumOrder) > cartAmount;
  const unavailable = dates.filter(({ with_existing_order }) => isTooSmall && !with_existing_order);
  const available = dates.filter((date) => !unavailable.includes(date));
  return {
    unavailable: unavailable.map(({ date }) => date),
    available: [...new Set(available.map(({ date }) => date))],
  };
};
