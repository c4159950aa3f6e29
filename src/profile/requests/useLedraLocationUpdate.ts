import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import type { RequestFailure } from '@/services/requests/requestFailure';
import { useZTMutation } from '@/services/requests/useZTMutation';
import { UPDATE_GPS_LOCATION } from './storeProfileDocuments';

interface Options {
  onCompleted?: (answer: unknown) => void;
  onFailed?: (error: RequestFailure) => void;
}

/** Sends the store's location to the store-credit service. */
export const useLedraLocationUpdate = ({ onCompleted, onFailed }: Options = {}) => {
  const { queryData, loading } = useZTMutation<{ response: object }>({
    query: UPDATE_GPS_LOCATION,
    location: 'UPDATE_GPS_LOCATION',
    onCompleted: ({ response }) => onCompleted?.(response),
    onError: onFailed,
  });
  const updateStoreGPSLocation = ({ longitude = '', latitude = '' }: Record<string, number | string | undefined>) =>
    queryData({
      variables: {
        account_id: keyValueStore.get(storageKeys.FMCG_ACCOUNT_ID),
        point_x: String(longitude),
        point_y: String(latitude),
      },
    });
  return { updateStoreGPSLocation, loading };
};
