import { serviceNow } from '@/core/serviceClock';
import { type DateInput, formatDate, getTimeDifference } from '@/core/values/dates';
import { weekdayName } from '@/core/values/weekdays';

/** Whole days from today to a date by the phone's calendar: 0 today, below 0 once it is past. */
export const daysUntilDue = (date: DateInput) => getTimeDifference(formatDate(date), formatDate(serviceNow()));

/** The weekdays on which a store pays, which its service names as "Monday,Thursday". */
export const getBillingDays = (collectionDay?: string) =>
  (collectionDay ?? '')
    .split(',')
    .map((day) => day.trim())
    .filter(Boolean)
    .map(weekdayName);
