import type { Screens } from '@/core/routes';
import { dateFormats } from '@/core/values/dateFormats';
import { formatDate } from '@/core/values/dates';
import { parseJSONObjectString } from '@/core/values/json';

/** What the server has said of this device, as it is kept. */
export interface DeviceBlock {
  blocked?: boolean;
  message?: string;
  /** Hours. */
  blockedTime?: number | string;
  blockedUntil?: string;
}

/** What the screen of a blocked device is opened with. */
export const toBlockedParams = (block: DeviceBlock, mobile?: string): Screens['DeviceBlocked'] => ({
  message: JSON.stringify(block),
  blockedTime: block.blockedTime,
  blockedUntil: block.blockedUntil,
  hasCallZentaroHotline: true,
  mobile,
});

/** What that screen tells of the block: the server's own words, its length in hours, and its end. */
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
