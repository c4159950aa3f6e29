import { useLayoutEffect, useState } from 'react';
import { type DeviceStatus, useGetDeviceStatus } from '@/auth/signIn/requests/useGetDeviceStatus';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { sessionOperations } from '@/core/session';
import { compareDates } from '@/core/values/dates';

const keep = (answer: DeviceStatus) =>
  keyValueStore.multiSet([
    [
      storageKeys.IS_DEVICE_BLOCKED,
      JSON.stringify({
        blocked: answer.isDeviceBlocked,
        message: answer.msg,
        blockedTime: answer.blockedTime,
        blockedUntil: answer.blockedUntil,
      }),
    ],
    [storageKeys.DEVICE_STATUS_TIMESTAMP, answer.nextCallTime],
    [storageKeys.IS_EXISTING_DEVICE, answer.isDeviceExisting ?? false],
    [storageKeys.IS_NEW_DEVICE, answer.isDeviceExisting === false],
    [storageKeys.IS_DEVICE_WHITELISTED, answer.isDeviceWhitelisted ?? false],
  ]);

/**
 * Finds out whether the server has blocked this device, and tells whether that is still to come. What it said last
 * holds until it has to be asked again, or can't answer.
 */
export const useDeviceStatus = () => {
  const [isPending, setPending] = useState(true);
  const { getDeviceStatus } = useGetDeviceStatus({
    onCompleted: (answer) => {
      keep(answer);
      sessionOperations.learn({ isBlocked: answer.isDeviceBlocked === true });
      setPending(false);
    },
    onFailed: () => setPending(false),
  });
  useLayoutEffect(() => {
    const { blocked } = keyValueStore.getJSONObject(storageKeys.IS_DEVICE_BLOCKED);
    sessionOperations.learn({ isBlocked: blocked === true });
    const nextCheck = String(keyValueStore.get(storageKeys.DEVICE_STATUS_TIMESTAMP));
    if (compareDates(new Date(), nextCheck)) getDeviceStatus();
    else setPending(false);
  }, []);
  return isPending;
};
