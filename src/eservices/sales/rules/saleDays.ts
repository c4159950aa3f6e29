import type { ServiceSale } from '@/contract/records/eServicePayment';
import { dateFormats } from '@/core/values/dateFormats';
import { change24to12, formatDate, weekdayNames } from '@/core/values/dates';

/** The time of a sale looks like "Mon Jan 15 2024 14:30:00". */
const partsOf = ({ txn_date_time_ph = '' }: ServiceSale) => txn_date_time_ph.split(' ');

/** For example "15 Jan • 2:30 PM". */
export const saleTime = (sale: ServiceSale) => {
  const [, month = '', day = '', , time] = partsOf(sale);
  return `${day} ${month} • ${change24to12(time)}`;
};

const headingOf = (sale: ServiceSale) => {
  const [weekday = '', month = '', day = '', year = ''] = partsOf(sale);
  return `${weekdayNames[weekday] ?? ''}${formatDate(`${month} ${day}, ${year}`, dateFormats.mmmmDdYyyy)}`;
};

/** Groups the sales by day, with a heading for each day. */
export const toSaleRows = (sales: readonly ServiceSale[]): ({ heading: string } | ServiceSale)[] => {
  const days = new Map<string, ServiceSale[]>();
  for (const sale of sales) {
    const heading = headingOf(sale);
    days.set(heading, [...(days.get(heading) ?? []), sale]);
  }
  return [...days].flatMap(([heading, made]) => [{ heading }, ...made]);
};
