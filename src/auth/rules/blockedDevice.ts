import type { Screens } from '@/core/routes';
import { dateFormats } from '@/core/values/dateFormats';
import { formatDate } from '@/core/values/dates';
import { parseJSONObjectString } from '@/core/values/json';

/** The server's answer about a block of this device, as the app stores it. */
export interface DeviceBlock {
  blocked?: boolean;
  message?: string;
  /** In hours. */
  blockedTime?: number | string;
  blockedUntil?: string;
}

/** The parameters for the screen of a blocked device. */
export const toBlockedParams = (block: DeviceBlock, mobile?: string): Screens['DeviceBlocked'] => ({
  message: JSON.stringify(block),
  blockedTime: block.blockedTime,
  blockedUntil: block.blockedUntil,
  hasCallZentaroHotline: true,
  mobile,
});

/**
 * The content of the screen for a blocked device: the server's reason, the length of the block in hours, and its end.
 */
export const describeDeviceBlock = ({
  message,
  errorMessage,
  blockedTime,
  blockedUntil,
}: Screens['DeviceBlocked']) => ({
  reason: errorMessage || parseJSONObjectString<DeviceBlock>(message).message || '',
  hours: Number(blockedTime) || 0,
  until: formatDate(blockedUntil, dateFormats.MMMDhmmA),
});
