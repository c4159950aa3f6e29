import { formatDate } from '@/core/values/dates';

/** Whether the phone's clock is past a time of day, written "16:00", by a minute at least. */
export const isPastCutOffTime = (cutOff?: string | null) =>
  Boolean(cutOff) && formatDate(new Date(), 'HH:mm') > String(cutOff).padStart(5, '0');
