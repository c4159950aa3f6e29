import { useEffect, useState } from 'react';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { dispatch } from '@/core/state/store';
import { toBoolean } from '@/core/values/typeTests';
import { getLocalityData } from '@/profile/requests/getLocalityData';
import { listPlaces } from '@/profile/requests/localityLists';
import { normalizeLocalities } from '@/profile/rules/localities';
import { setLocalitiesData } from '@/profile/state/localitiesSlice';
import { useGetLocalities } from './useGetLocalities';

/** Returns the names of places, or undefined while they are loading. */
const usePlaces = (isWanted: boolean, version: number, province = '', city = '') => {
  const [found, setFound] = useState<{ place: string; names: readonly string[] }>();
  const place = `${province}, ${city}`;
  useEffect(() => {
    let isCurrent = true;
    if (isWanted) listPlaces(province, city).then((names) => isCurrent && setFound({ place, names }));
    return () => {
      isCurrent = false;
    };
  }, [isWanted, version, place]);
  return found?.place === place ? found.names : undefined;
};

/** The names of places for the pickers of an address. Each list depends on the choice in the picker above. */
export const useLocalityLists = (province = '', city = '') => {
  const [version, setVersion] = useState(0);
  const [hasFailed, setFailed] = useState(false);
  const readAgain = () => setVersion((count) => count + 1);

  const { queryData } = useGetLocalities({
    onCompleted: async (localities) => {
      if (!localities.length) return setFailed(true);
      // The phone's table should contain the places now. If it is empty, the phone can't store them, so keep them in
      // memory.
      if (!(await listPlaces()).length) {
        const present = localities.filter(({ is_deleted }) => !toBoolean(is_deleted));
        const entries = present.map((locality) => ({
          ...locality,
          barangay_value: locality.locality,
          is_serviceable: toBoolean(locality.is_serviceable) ? '1' : '0',
        }));
        dispatch(setLocalitiesData(normalizeLocalities(entries)));
      }
      readAgain();
    },
    onError: () => setFailed(true),
  });

  const loadAll = () => {
    setFailed(false);
    queryData();
  };

  useEffect(() => {
    listPlaces().then((provinces) => {
      if (!provinces.length) return loadAll();
      getLocalityData({
        params: { last_updated_at: keyValueStore.get(storageKeys.LOCALITY_LAST_UPDATED_AT) },
        successApiCallback: readAgain,
        // Do nothing if the update fails, because the places on the phone are good enough.
        failApiCallback: () => {},
      });
    });
  }, []);

  const provinces = usePlaces(true, version);
  const hasPlaces = Boolean(provinces?.length);
  return {
    // An empty list means that the places haven't loaded yet.
    provinces: hasPlaces ? provinces : undefined,
    cities: usePlaces(hasPlaces && province !== '', version, province),
    barangays: usePlaces(hasPlaces && city !== '', version, province, city),
    hasFailed,
    loadAll,
  };
};
