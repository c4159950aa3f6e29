import type { SpcProduct, StoreSku } from '@/contract/records/priceChallenge';
import { serviceNow } from '@/core/serviceClock';
import { dateFormats } from '@/core/values/dateFormats';
import { formatDate, toMonthDay } from '@/core/values/dates';

/** From Sunday to Saturday: "June 02 - 08, 2024". */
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

/** A product of the week, which knows its prices once the store has named its own. */
export type WeeklyItem = StoreSku & Partial<SpcProduct>;

export const isAnswered = ({ isAnswered, store_price }: WeeklyItem) => Boolean(isAnswered || store_price);

/** The one to price now; nothing once all are. */
export const currentItem = (items: readonly WeeklyItem[]) => items.find((item) => !isAnswered(item));
