import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { read } from '@/core/state/store';
import { checkIsAreaServiceable } from '@/profile/rules/localities';
import { localitiesSlice } from '@/profile/state/localitiesSlice';
import {
  sqlSelectAllProvinces,
  sqlSelectBarangaysOfCity,
  sqlSelectCitiesOfProvince,
  sqlSelectIsServiceable,
} from '@/services/database/localityQueries';
import { getLocalityData } from './getLocalityData';

// The places are in the device's database. If it can't be opened, for example in a browser's second tab, the tree in
// `localitiesSlice` is used instead.

const tree = () => read(localitiesSlice.selectors.localities);

const select = (province?: string, city?: string) => {
  if (!province) return sqlSelectAllProvinces();
  return city ? sqlSelectBarangaysOfCity(city, province) : sqlSelectCitiesOfProvince(province);
};

const inTree = (province?: string, city?: string) => {
  if (!province) return Object.keys(tree());
  const cities = tree()[province]?.cities ?? {};
  return city ? (cities[city]?.barangays.map(({ barangay_value }) => barangay_value) ?? []) : Object.keys(cities);
};

/**
 * Lists all provinces, or the cities of the given province, or the barangays of the given city. The names are sorted.
 */
export const listPlaces = async (province?: string, city?: string): Promise<readonly string[]> => {
  const { error, results } = await select(province, city);
  const names = error ? inTree(province, city).sort() : results.flatMap((row) => Object.values(row));
  return names.filter(Boolean).map(String);
};

/**
 * True if stores in a barangay can get deliveries. For an unknown barangay it is false. If the lists of places are
 * missing, it is undefined.
 */
export const isPlaceServed = async (province: string, city: string, barangay: string) => {
  if (!(await listPlaces()).length) return undefined;
  const { error, results } = await sqlSelectIsServiceable(barangay, province, city);
  if (error) return checkIsAreaServiceable(province, city, barangay, tree());
  return Boolean(Number.parseInt(String((results as { is_serviceable?: unknown }).is_serviceable), 10));
};

const bringUpToDate = () =>
  new Promise<boolean>((resolve) =>
    getLocalityData({
      params: { last_updated_at: keyValueStore.get(storageKeys.LOCALITY_LAST_UPDATED_AT) },
      successApiCallback: (result) => resolve(result === true),
      failApiCallback: () => resolve(false),
    }),
  );

/**
 * Like `isPlaceServed`, but it loads the newest lists first. If that fails, it returns undefined instead of false,
 * because an old list must not refuse a store.
 */
export const isPlaceStillServed = async (province: string, city: string, barangay: string) => {
  const isUpToDate = await bringUpToDate();
  const isServed = await isPlaceServed(province, city, barangay);
  return isServed || isUpToDate ? isServed : undefined;
};
