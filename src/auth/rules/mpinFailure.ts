import { mpinMessageParts } from '@/contract/mpinMessages';
import { MPIN_SETUP_ERROR } from '@/core/appTexts/security';
import type { RequestFailure } from '@/services/requests/requestFailure';

export interface MPINFailure {
  message?: string;
  /** True if the service has refused the MPIN. After any other failure, the owner can send the same digits again. */
  isRefusal?: boolean;
  isDeviceBlocked?: boolean;
  blockedTime?: number | string;
  blockedUntil?: string;
  /** True if no try is left. Then the MPIN is blocked for a time. */
  isLimitExceeded?: boolean;
}

const { BESES_PA_PARA_SUBUKANG_MULI: countEnds } = mpinMessageParts;
const { MPIN_ATTEMPT_EXCEEDED_BLOCK_TEXT_1: blockStarts, MPIN_ATTEMPT_EXCEEDED_BLOCK_TEXT_2: blockEnds } =
  mpinMessageParts;

/**
 * Finds out when the MPIN's block ends. It searches the server's message for the words of every language, because the
 * server may not use the app's language.
 */
const readBlockEnd = (message = '') => {
  const column = blockStarts.findIndex((start) => message.includes(start));
  if (column < 0) return undefined;
  return message
    .replace(blockStarts[column] as string, '')
    .replace(blockEnds[column] as string, '')
    .trim();
};

interface BlockedDevice {
  msg?: string;
  is_device_blocked?: boolean;
  blocked_time?: number | string;
  blocked_until?: string;
}

/**
 * Explains a refused MPIN. If the MPIN is blocked, the end of the block is in the error's `message`. If the phone is
 * blocked, it is in the error's `data`.
 */
export const toMPINFailure = (failure: RequestFailure): MPINFailure => {
  if (failure.networkError) return { message: failure.message };
  const [first] = failure.graphQLErrors;
  if (!first) return { message: MPIN_SETUP_ERROR };
  const { message, data } = first;
  const blockedUntil = readBlockEnd(message);
  if (blockedUntil !== undefined) {
    return { message, isDeviceBlocked: false, isLimitExceeded: true, blockedTime: 4, blockedUntil };
  }
  if (message) return { message };
  const { msg, is_device_blocked, blocked_time, blocked_until } = (data ?? {}) as BlockedDevice;
  return { message: msg, isDeviceBlocked: is_device_blocked, blockedTime: blocked_time, blockedUntil: blocked_until };
};

/** True if the server's message says how many tries are left. */
export const isAttemptsMessage = (message = '') => countEnds.some((end) => message.includes(end));

/** The number of tries left, read from the server's message. It is 0 if the message has none. */
export const getAttemptsLeft = (message = '') => {
  const [, left] = countEnds.map((end) => message.match(`(\\d+)\\s*${end}`)).find(Boolean) ?? [];
  return Number(left ?? 0);
};
