import { useEffect, useState } from 'react';
import { type DeviceStatus, useGetDeviceStatus } from '@/auth/signIn/requests/useGetDeviceStatus';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { compareDates } from '@/core/values/dates';

const isStoredAsBlocked = () => keyValueStore.getJSONObject(storageKeys.IS_DEVICE_BLOCKED).blocked === true;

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

/** Whether the server has blocked this device. What it said last holds until it has to be asked again, or can't answer. */
export const useDeviceStatus = () => {
  const [status, setStatus] = useState(() => ({ isPending: true, isBlocked: isStoredAsBlocked() }));
  const { getDeviceStatus } = useGetDeviceStatus({
    onCompleted: (answer) => {
      keep(answer);
      setStatus({ isPending: false, isBlocked: answer.isDeviceBlocked === true });
    },
    onFailed: () => setStatus(({ isBlocked }) => ({ isPending: false, isBlocked })),
  });
  useEffect(() => {
    const nextCheck = String(keyValueStore.get(storageKeys.DEVICE_STATUS_TIMESTAMP));
    if (compareDates(new Date(), nextCheck)) getDeviceStatus();
    else setStatus(({ isBlocked }) => ({ isPending: false, isBlocked }));
  }, []);
  return status;
};
