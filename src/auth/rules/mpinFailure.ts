import { MPIN_SETUP_ERROR } from '@/core/appTexts/security';
import type { RequestFailure } from '@/services/requests/requestFailure';
import { VERIFICATION_SCREEN_DATA } from './mpinScreenTexts';

export interface MPINFailure {
  message?: string;
  isDeviceBlocked?: boolean;
  blockedTime?: number | string;
  blockedUntil?: string;
  /** All tries are used: the MPIN is blocked for a time. */
  isLimitExceeded?: boolean;
}

const { MPIN_ATTEMPT_EXCEEDED_BLOCK__TEXT_1: blockStart, MPIN_ATTEMPT_EXCEEDED_BLOCK_TEXT_2: blockEnd } =
  VERIFICATION_SCREEN_DATA;

interface BlockedDevice {
  msg?: string;
  is_device_blocked?: boolean;
  blocked_time?: number | string;
  blocked_until?: string;
}

/** What a refused MPIN means. The server tells of a blocked MPIN in words alone, with the end of the block among them. */
export const toMPINFailure = ({ networkError, graphQLErrors }: RequestFailure): MPINFailure => {
  if (networkError) return { message: networkError.message };
  const [first] = graphQLErrors;
  if (!first) return { message: MPIN_SETUP_ERROR };
  const { message, data } = first;
  if (message?.includes(blockStart)) {
    const blockedUntil = message.replace(blockStart, '').replace(blockEnd, '').trim();
    return { message, isDeviceBlocked: false, isLimitExceeded: true, blockedTime: 4, blockedUntil };
  }
  if (message) return { message };
  const { msg, is_device_blocked, blocked_time, blocked_until } = (data ?? {}) as BlockedDevice;
  return { message: msg, isDeviceBlocked: is_device_blocked, blockedTime: blocked_time, blockedUntil: blocked_until };
};

const { MPIN_ATTEMPT_BE_REPALCE_TEXT_2: countEnd } = VERIFICATION_SCREEN_DATA;

/** Whether the server's words tell how many tries are left. */
export const isAttemptsMessage = (message = '') => message.includes(countEnd);

/** The number of tries left, which stands between `countStart` and the words after it; 0 when there is none. */
export const getAttemptsLeft = (
  message = '',
  countStart: string = VERIFICATION_SCREEN_DATA.MPIN_ATTEMPT_BE_REPALCE_TEXT_1,
) => (isAttemptsMessage(message) ? Number(message.replace(countStart, '').replace(countEnd, '')) || 0 : 0);
