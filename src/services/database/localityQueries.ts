import type { LocalityRecord } from '@/contract/localities';
import { dbConfig } from './databases';
import { select } from './select';
import { failure, resolveReturnOne, success } from './sqlResultHelpers';

/** @public */
export const sqlSelectLocalityCount = () => select("SELECT * FROM locality WHERE is_deleted='0'");

export const sqlSelectAllProvinces = () =>
  select('SELECT DISTINCT province_value FROM locality WHERE is_deleted = 0 ORDER BY province_value');

export const sqlSelectCitiesOfProvince = (province: string) =>
  select("SELECT DISTINCT city_value FROM locality WHERE is_deleted='0' AND province_value=? ORDER BY city_value", [
    province,
  ]);

/** Pass the province, too, because several provinces have a city of the same name. */
export const sqlSelectBarangaysOfCity = (city: string, province?: string) =>
  select(
    `SELECT DISTINCT barangay_value FROM locality WHERE city_value=? AND is_deleted='0'
      AND (province_value=? OR ? IS NULL) ORDER BY barangay_value`,
    [city, province ?? null, province ?? null],
  );

export const sqlSelectBarangaysOfCityOfProvince = (
  place: readonly [province: string, city: string, barangay: string],
) =>
  select(
    "SELECT * FROM locality WHERE is_deleted='0' AND province_value=? AND city_value=? AND barangay_value=?",
    place,
  );

/**
 * Reads `is_serviceable` of a locality. The field is missing if the phone doesn't know the locality or can't read the
 * database.
 */
export const sqlSelectIsServiceable = (barangay: string, province: string, city: string) =>
  dbConfig
    .transaction((run) =>
      run(
        `SELECT is_serviceable FROM locality
          WHERE is_deleted = 0 AND barangay_value = ? AND province_value = ? AND city_value = ?`,
        [barangay, province, city],
      ),
    )
    .then(resolveReturnOne, (error) => failure(error, []));

export const sqlDeleteLocalities = () => select('DELETE FROM locality');

/** The service sends texts, numbers or booleans. A 0 or false must become "0". */
const asText = (value: unknown) => String(typeof value === 'boolean' ? Number(value) : (value ?? ''));

const columns: readonly (keyof LocalityRecord)[] = [
  ...(['id', 'locality', 'city', 'province', 'is_deleted', 'is_serviceable'] as const),
];

/** One statement for the whole list, because one for each row would keep a phone busy for seconds. */
const upsert = `INSERT OR REPLACE INTO locality
    ("id", "barangay_value", "city_value", "province_value", "is_deleted", "is_serviceable")
  SELECT ${columns.map((_, index) => `value ->> ${index}`).join(', ')} FROM json_each(?)`;

/** Resolves when all rows are stored, so that the caller can then store the time of this update. */
export const sqlUpsertLocality = async (localities: readonly Partial<LocalityRecord>[]) => {
  const total = Array.isArray(localities) ? localities.length : 0;
  const none = { inserted: 0, notInserted: total, arrayEmpty: total === 0 };
  if (total === 0) return { ...success(none), localMessage: 'localityArray.length = 0' };
  const rows = localities.map((locality) => columns.map((column) => asText(locality[column])));
  try {
    return success(await dbConfig.transaction((run) => run(upsert, [JSON.stringify(rows)])));
  } catch (error) {
    return failure(error, none);
  }
};
