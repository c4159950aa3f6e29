import { serviceNow } from '@/core/serviceClock';
import { type DateInput, formatDate, getTimeDifference } from '@/core/values/dates';
import { weekdayName } from '@/core/values/weekdays';

/** The number of whole days from today to a date, by the phone's calendar. It is negative if the date has passed. */
export const daysUntilDue = (date: DateInput) => getTimeDifference(formatDate(date), formatDate(serviceNow()));

/** The weekdays when a store pays, in the owner's language. The service sends them as "Monday,Thursday". */
export const getBillingDays = (collectionDay?: string) =>
  (collectionDay ?? '')
    .split(',')
    .map((day) => day.trim())
    .filter(Boolean)
    .map(weekdayName);
