import { serviceNow } from '@/core/serviceClock';
import { formatDate } from '@/core/values/dates';

/** True from one minute after the cut-off, which is a time of day such as "16:00". */
export const isPastCutOffTime = (cutOff?: string | null) =>
  Boolean(cutOff) && formatDate(serviceNow(), 'HH:mm') > String(cutOff).padStart(5, '0');
