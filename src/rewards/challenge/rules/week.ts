import type { SpcProduct, StoreSku } from '@/contract/records/priceChallenge';
import { serviceNow } from '@/core/serviceClock';
import { dateFormats } from '@/core/values/dateFormats';
import { formatDate, toMonthDay } from '@/core/values/dates';

/** The current week from Sunday to Saturday, such as "June 02 - 08, 2024". */
export const getFormattedCurrentWeek = (now = new Date(serviceNow())) => {
  const sunday = new Date(now.getFullYear(), now.getMonth(), now.getDate() - now.getDay());
  const saturday = new Date(now.getFullYear(), now.getMonth(), now.getDate() - now.getDay() + 6);
  const year = saturday.getFullYear();
  if (sunday.getFullYear() !== year) {
    return [sunday, saturday].map((day) => formatDate(day, dateFormats.MMMDYYYY)).join(' - ');
  }
  if (sunday.getMonth() !== saturday.getMonth()) return `${toMonthDay(sunday)} - ${toMonthDay(saturday)}, ${year}`;
  return `${formatDate(sunday, dateFormats.MMMMDD)} - ${formatDate(saturday, dateFormats.DDYYYY)}`;
};

/** A product of the week. The prices in other stores are missing until the owner has added the store's price. */
export type WeeklyItem = StoreSku & Partial<SpcProduct>;

export const isAnswered = ({ isAnswered, store_price }: WeeklyItem) => Boolean(isAnswered || store_price);

/** The product that the owner prices next, or nothing if all have a price. */
export const currentItem = (items: readonly WeeklyItem[]) => items.find((item) => !isAnswered(item));
