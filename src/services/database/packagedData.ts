import { localities } from '@/contract/localities';
import { envConfig } from '@/core/settings/envConfig';
import { columnLists } from './tableDefinitions';

const quoted = (value: string | number) => `'${String(value).replaceAll("'", "''")}'`;

const insert = (table: string, columns: readonly string[], rows: readonly (string | number)[][]) =>
  `INSERT INTO ${table} (${columns.map((name) => `"${name}"`).join(', ')}) VALUES ${rows
    .map((row) => `(${row.map(quoted).join(',')})`)
    .join(',')}`;

/** The localities as of `LOCALITY_LAST_UPDATED_AT`. */
export const preloadedLocalitySql = insert(
  'locality',
  ['id', 'barangay_value', 'city_value', 'province_value', 'is_deleted', 'is_serviceable'],
  localities.map(({ id, locality, city, province, is_deleted, is_serviceable }) => [
    id,
    locality,
    city,
    province,
    is_deleted,
    is_serviceable,
  ]),
);

const packagedProducts = [
  { id: 'preloaded-1', display_name: 'Instant noodles, chicken', unit_measure: 'pack', price: 9.5 },
  { id: 'preloaded-2', display_name: 'Sardines in tomato sauce', unit_measure: 'can', price: 24 },
  { id: 'preloaded-3', display_name: 'White sugar, 1 kg', unit_measure: 'bag', price: 78 },
];

const productValues = {
  merchant_id: envConfig.ZT_DEFAULT_MERCHANT_ID,
  is_available: 1,
  is_single: 1,
  wholesale_items: '[]',
  tags: '[]',
  is_preloaded: 1,
};

/** Zentaro's products, to show until the first list has come from the server. */
export const preloadedProductSql = insert(
  'products',
  columnLists.insert_products,
  packagedProducts.map((product) => {
    const values: Record<string, string | number> = { ...productValues, ...product };
    return columnLists.insert_products.map((column) => values[column] ?? '');
  }),
);
