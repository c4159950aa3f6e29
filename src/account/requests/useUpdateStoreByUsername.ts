import { useState } from 'react';
import { UPDATE_STORE_BY_USERNAME } from '@/auth/requests/selfSignUpQueries';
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
    onCompleted: async ({ response }) => {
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
