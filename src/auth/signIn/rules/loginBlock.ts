import { AUTHORIZATION_OTP_CONFIG } from '@/auth/rules/otpConstants';
import type { Screens } from '@/core/routes';
import { dateFormats } from '@/core/values/dateFormats';
import { convertToLocalDate, minuteToHour } from '@/core/values/dates';

/**
 * Describes how long a login is blocked, and until when. The server gives the length in minutes, and the end in UTC.
 */
export const describeBlock = ({ login_blocked_time, login_blocked_until }: Screens['LoginBlocked']) =>
  login_blocked_time && login_blocked_until
    ? {
        hours: minuteToHour(Number(login_blocked_time)),
        until: convertToLocalDate(login_blocked_until, dateFormats.mmmmDdHhMmA),
      }
    : { hours: String(AUTHORIZATION_OTP_CONFIG.MAX_HOURS_UNBLOCKED), until: '' };
