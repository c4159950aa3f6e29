import { useEffect, useRef, useState } from 'react';
import type { StoreProfile } from '@/contract/records/profile';
import { emitAppEvent, REFETCH_API } from '@/core/events';
import { requirementTexts as texts } from '@/profile/requirementTexts';
import { updateSavedStoreProfile } from '@/profile/rules/storedStore';
import type { RequestFailure } from '@/services/requests/requestFailure';
import { forgetSharedAnswers } from '@/services/requests/runOperation';
import { useZTMutation } from '@/services/requests/useZTMutation';
import { Toast } from '@/ui/overlays/Toast';
import { UPDATE_STORE_BY_USERNAME } from './selfSignUpQueries';
import { getProfile, useUserContextData } from './userData';

interface UpdatedStore {
  photo?: string | null;
  username?: string | null;
  point_x?: string | number | null;
  point_y?: string | number | null;
  additional_store_info?: string | null;
  gstin?: string | null;
}

interface Options {
  onCompleted?: (store?: UpdatedStore) => void;
  onError?: (error: RequestFailure) => void;
  /** Loads the profile again before `onCompleted` is called. */
  isReloadProfile?: boolean;
}

/** The fields of the request, each with the name under which the device stores it. */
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
  additional_store_info: 'additional_store_info',
};

/** A new address replaces the whole old one, so the parts that aren't sent become empty. */
const noDetails = { home_details: '', street: '', subdivision: '', landmark: '' };

/**
 * Stores the changes on the device too. Screens check the stored profile to find out which details are still missing.
 */
const keepChanges = (variables: { address?: string } = {}) => {
  const changes = Object.entries(variables).flatMap(([name, value]) =>
    value && storedNames[name] ? [[storedNames[name], value]] : [],
  );
  updateSavedStoreProfile({ ...(variables.address && noDetails), ...Object.fromEntries(changes) });
};

interface StoreFields {
  pointX?: string | number | null;
  pointY?: string | number | null;
  address?: string;
  city?: string;
  homeDetails?: string;
  landmark?: string;
  subdivision?: string;
  additional_store_info?: string;
  gstin?: string;
  storeFormat?: string;
  name?: string;
  province?: string;
  locality?: string;
}

/** Changes the data of the signed-in store on the server. Fields that aren't given stay as they are. */
export const useUpdateStoreByUsername = ({ onCompleted, onError, isReloadProfile = false }: Options = {}) => {
  const [loading, setLoading] = useState(false);
  const { getProfileLoading } = useUserContextData();
  const isGone = useRef(false);
  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
    };
  }, []);
  const { queryData, called } = useZTMutation<{ response: UpdatedStore }>({
    query: UPDATE_STORE_BY_USERNAME,
    location: 'useUpdateStoreByUsername',
    onCompleted: async ({ response }, variables) => {
      keepChanges(variables);
      // Suppliers may deliver to a new address on other days, so the app has to load their data again.
      forgetSharedAnswers();
      if (isReloadProfile && !getProfileLoading) await getProfile();
      const hasLeft = isGone.current;
      onCompleted?.(response);
      if (!hasLeft) return;
      // The owner left the screen before the answer came. So a message says that the data is saved. The screen that is
      // open now loads its data again.
      Toast({ message: texts.SAVED, kind: 'good' });
      emitAppEvent(REFETCH_API);
    },
    onError: (error) => {
      onError?.(error);
      Toast({ message: `Error Update Store: ${error.message}` });
    },
  });

  const updateStore = (variables: object) => queryData({ variables });

  const callUpdateStoreByUsername = async ({
    pointX = null,
    pointY = null,
    address = '',
    city = '',
    homeDetails = '',
    landmark = '',
    subdivision = '',
    additional_store_info = '',
    gstin,
    storeFormat = '',
    name = '',
    province = '',
    locality = '',
  }: StoreFields) => {
    setLoading(true);
    const outcome = await updateStore({
      pointX,
      pointY,
      address,
      city,
      homeDetails,
      landmark,
      subdivision,
      additional_store_info,
      gstin,
      storeFormat,
      name,
      province,
      locality,
    });
    // If the sign-in is lost, no callback runs, so end the loader here.
    setLoading(false);
    return outcome;
  };

  return { callUpdateStoreByUsername, updateStore, loading, called, getProfileLoading };
};
