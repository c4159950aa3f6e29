import { useState } from 'react';
import { UPDATE_STORE_BY_USERNAME } from '@/auth/requests/selfSignUpQueries';
import type { StoreProfile } from '@/contract/records/profile';
import { storageKeys } from '@/contract/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { toJSONStringify } from '@/core/values/json';
import type { RequestFailure } from '@/services/requests/requestFailure';
import { useZTMutation } from '@/services/requests/useZTMutation';
import { Toast } from '@/ui/components/Toast';
import { getProfile, useUserContextData } from './userData';

export interface UpdatedStore {
  photo?: string | null;
  username?: string | null;
  point_x?: string | number | null;
  point_y?: string | number | null;
  additional_store_info?: string | null;
  gstin?: string | null;
}

interface Options {
  onCompleted?: (store?: UpdatedStore | null) => void;
  onError?: (error: RequestFailure) => void;
  /** Loads the profile anew before `onCompleted`. */
  isReloadProfile?: boolean;
}

/** The names under which the device keeps what the request sends. */
const storedNames: Readonly<Record<string, keyof StoreProfile>> = {
  pointX: 'point_x',
  pointY: 'point_y',
  address: 'address',
  city: 'city',
  homeDetails: 'home_details',
  landmark: 'landmark',
  subdivision: 'subdivision',
  gstin: 'gstin',
  storeFormat: 'store_format',
  name: 'name',
  province: 'province',
  locality: 'locality',
  filepath: 'photo',
};

/** What the server has taken counts on the device, too: screens ask there what a profile still lacks. */
const keepChanges = (variables: object = {}) => {
  const changes = Object.entries(variables).flatMap(([name, value]) =>
    value && storedNames[name] ? [[storedNames[name], value]] : [],
  );
  const profile = keyValueStore.getJSONObject<StoreProfile>(storageKeys.STORE_PROFILE);
  keyValueStore.set(storageKeys.STORE_PROFILE, toJSONStringify({ ...profile, ...Object.fromEntries(changes) }));
};

interface StoreFields {
  pointX?: string | number | null;
  pointY?: string | number | null;
  address?: string;
  city?: string;
  homeDetails?: string;
  landmark?: string;
  subdivision?: string;
  image?: unknown;
  additional_store_info?: string;
  gstin?: string;
  storeFormat?: string;
  name?: string;
  province?: string;
  locality?: string;
}

/** Changes what the server knows of the signed-in store. A field that isn't given stays as it is there. */
export const useUpdateStoreByUsername = ({ onCompleted, onError, isReloadProfile = false }: Options = {}) => {
  const [loading, setLoading] = useState(false);
  const { getProfileLoading } = useUserContextData();
  const { queryData, called } = useZTMutation<{ response?: UpdatedStore | null }>({
    query: UPDATE_STORE_BY_USERNAME,
    location: 'useUpdateStoreByUsername',
    onCompleted: async ({ response }, variables) => {
      keepChanges(variables);
      if (isReloadProfile && !getProfileLoading) await getProfile();
      onCompleted?.(response);
      setLoading(false);
    },
    onError: (error) => {
      onError?.(error);
      Toast({ message: `Error Update Store: ${error.message}` });
      setLoading(false);
    },
  });

  const updateStore = (variables: object) => queryData({ variables });

  const callUpdateStoreByUsername = ({
    pointX = null,
    pointY = null,
    address = '',
    city = '',
    homeDetails = '',
    landmark = '',
    subdivision = '',
    image = null,
    additional_store_info = '',
    gstin,
    storeFormat = '',
    name = '',
    province = '',
    locality = '',
  }: StoreFields) => {
    setLoading(true);
    return updateStore({
      ...{ pointX, pointY, address, city, homeDetails, landmark, subdivision, image, additional_store_info, gstin },
      ...{ storeFormat, name, province, locality },
    });
  };

  return { callUpdateStoreByUsername, updateStore, loading, called, getProfileLoading };
};
