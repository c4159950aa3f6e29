import { envConfig } from '@/core/settings/envConfig';
import { GET_DEVICE_STATUS } from '@/profile/requests/startDocuments';
import type { RequestFailure } from '@/services/requests/requestFailure';
import { useZTLazyQuery } from '@/services/requests/useZTLazyQuery';

export interface DeviceStatus {
  isDeviceBlocked?: boolean;
  /** After this time, the app asks the server for the status again. */
  nextCallTime?: string;
  msg?: string;
  blockedTime?: number | string;
  blockedUntil?: string;
  isDeviceExisting?: boolean;
  isDeviceWhitelisted?: boolean;
}

interface Callbacks {
  onCompleted?: (status: DeviceStatus) => void;
  onFailed?: (error?: RequestFailure) => void;
}

/** Asks the server whether this device is blocked. */
export const useGetDeviceStatus = ({ onCompleted, onFailed }: Callbacks = {}) => {
  const { queryData, loading } = useZTLazyQuery<{ response?: DeviceStatus | null }>({
    query: GET_DEVICE_STATUS,
    location: 'GET_DEVICE_STATUS',
    onCompleted: ({ response }) => (response ? onCompleted?.(response) : onFailed?.()),
    onError: onFailed,
  });
  const getDeviceStatus = () => queryData({ variables: { bypass: envConfig.DEVICE_STATUS_BYPASS } });
  return { getDeviceStatus, loading };
};
