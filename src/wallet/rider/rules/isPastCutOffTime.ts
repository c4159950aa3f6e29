import { serviceNow } from '@/core/serviceClock';
import { formatDate } from '@/core/values/dates';

/** Whether it is past a time of day, written "16:00", by a minute at least. */
export const isPastCutOffTime = (cutOff?: string | null) =>
  Boolean(cutOff) && formatDate(serviceNow(), 'HH:mm') > String(cutOff).padStart(5, '0');
