import { localities } from '@/contract/localities';
import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { showToast } from '@/platform/messages/toast';
import { dbConfig, oldDbConfig } from './databases';
import * as lists from './listQueries';
import * as places from './localityQueries';
import type { memoryDatabases } from './memoryDatabases';
import { sqlSelectProfile, ztStorelineSelectProfile } from './profileQueries';
import { schemaStatements } from './schemaStatements';
import * as schema from './sqliteDatabase';
import { sqlPurgeTables } from './sqlPurgeTables';
import { resolveArrayProducts, resolveBulkInsert } from './sqlResultHelpers';
import { tableDefinitions } from './tableDefinitions';

jest.mock('@/platform/storage/database', () => require('./memoryDatabases').memoryDatabases());
jest.mock('@/platform/messages/toast', () => ({ showToast: jest.fn() }));
const phone: ReturnType<typeof memoryDatabases> = jest.requireMock('@/platform/storage/database');

const run = (...statements: string[]) =>
  dbConfig.transaction(async (runOne) => {
    for (const statement of statements) await runOne(statement);
  });
const idsOf = async (table: string) => {
  const { rows } = await dbConfig.transaction((runOne) => runOne(`SELECT id FROM ${table} ORDER BY id`));
  return rows.map(({ id }) => id);
};

beforeEach(() => dbConfig.remove());
afterEach(() => {
  phone.check = () => {};
});

describe('localities', () => {
  const [first] = localities;
  const tricky = { id: 'x1', locality: `Sitio "Bago" d'Oro`, city: first!.city, province: 'Cebu', is_deleted: '0' };

  test('each picker lists only places that lie in the last choice', async () => {
    await places.sqlUpsertLocality([{ ...tricky, is_serviceable: '1' }]);
    const names = async (query: Promise<{ results: object[] }>) => (await query).results.flatMap(Object.values);
    expect(await names(places.sqlSelectAllProvinces())).toEqual([
      'Bulacan',
      'Cebu',
      'Laguna',
      'Metro Manila',
      'Quezon',
    ]);
    expect(await names(places.sqlSelectCitiesOfProvince('Bulacan'))).toEqual(['Marilao', 'Meycauayan']);
    expect(await names(places.sqlSelectBarangaysOfCity('Marilao'))).toContain(tricky.locality);
    expect(await names(places.sqlSelectBarangaysOfCity('Marilao', 'Cebu'))).toEqual([tricky.locality]);
    expect(
      (await places.sqlSelectBarangaysOfCityOfProvince(['Cebu', 'Marilao', tricky.locality])).results,
    ).toMatchObject([{ id: 'x1' }]);
    expect(await places.sqlSelectIsServiceable(tricky.locality, 'Cebu', 'Marilao')).toMatchObject({
      results: { is_serviceable: '1' },
    });
    expect(await places.sqlSelectIsServiceable(tricky.locality, 'Bulacan', 'Marilao')).not.toHaveProperty(
      'results.is_serviceable',
    );
  });

  test('an upsert replaces by id, keeps a mark of 0, and completes when every row is stored', async () => {
    const many = Array.from({ length: 3000 }, (_, index) => ({
      ...tricky,
      id: `m${index}`,
      is_serviceable: 0 as never,
    }));
    await places.sqlUpsertLocality([{ ...first, locality: 'Renamed' }, ...many]);
    const saved = Buffer.from(phone.files.get('StagingZtStoreline.db')!);
    expect(saved.includes('m2999')).toBe(true);
    const { results } = await places.sqlSelectLocalityCount();
    expect(results).toHaveLength(localities.length + 3000);
    expect(results.find(({ id }) => id === first!.id)?.barangay_value).toBe('Renamed');
    expect(results.find(({ id }) => id === 'm2999')?.is_serviceable).toBe('0');
  });

  test('an empty list is no failure, but a list that could not be stored is one', async () => {
    for (const nothing of [[], { id: '1' }, undefined]) {
      expect(await places.sqlUpsertLocality(nothing as never)).toMatchObject({
        error: false,
        results: { inserted: 0, arrayEmpty: true },
      });
    }
    phone.check = (statement) => {
      if (statement.includes('INSERT OR REPLACE INTO locality')) throw new Error('disk is full');
    };
    expect(await places.sqlUpsertLocality([tricky])).toMatchObject({
      error: true,
      message: 'disk is full',
      results: { notInserted: 1 },
    });
  });
});

test('the newest search for each word, the last ten', async () => {
  const words = [...'abcdefghijk', 'c', 'c'];
  for (const word of words) await run(`INSERT INTO recent_searches (search_key) VALUES ('${word}')`);
  const { results } = await lists.selectRecentSearches();
  expect(results.map(({ search_key }) => search_key)).toEqual(['c', ...'kjihgfedb']);
  expect(results[0]?.id).toBe(13);
  expect((await lists.deleteAllRecentSearches()).results).toMatchObject({ rowsAffected: 13 });
  expect((await lists.deleteAllRecentSearches()).results).toEqual({});
});

test('products that came with the app leave the cart', async () => {
  await run("INSERT INTO cart (id) VALUES ('preloaded-1'), ('1-preloaded-x'), ('loaded')");
  expect((await lists.handleDeleteItemsInCart()).results).toEqual({ rowsAffected: 2 });
  expect((await lists.handleSelectAllCart()).results).toMatchObject([{ id: 'loaded' }]);
});

test('if a table is missing, each caller gets what it expects of a failure', async () => {
  await run('DROP TABLE suki', 'DROP TABLE categories');
  expect(await lists.getSukis()).toMatchObject({ error: true, message: 'no such table: suki', results: [] });
  expect(await lists.handleGetAllCategories()).toMatchObject({ error: true, results: {} });
  expect(await lists.sqlSelectAllLastUpdateTime()).toMatchObject({ error: true, results: {} });
  expect(await sqlSelectProfile()).toMatchObject({ error: true, results: '' });
});

test('a profile of the first versions, and one that is no JSON', async () => {
  const save = (value: string) =>
    oldDbConfig.transaction((runOne) =>
      runOne('INSERT OR REPLACE INTO profile VALUES (?, ?, ?)', [envConfig.PROFILE_DETAILS, value, 'token']),
    );
  const fmcg_profile = JSON.stringify({ account: { store: { referral_code: 'R1' } } });
  expect((await ztStorelineSelectProfile()).results).toEqual({});
  await save(JSON.stringify({ name: 'Rosa', fmcg_profile }));
  expect((await ztStorelineSelectProfile()).results).toMatchObject({
    name: 'Rosa',
    access_token: 'token',
    referral_code: 'R1',
    referral_msg: '',
  });
  await save('no JSON');
  expect((await ztStorelineSelectProfile()).results).toMatchObject({
    value: 'no JSON',
    fmcg_profile: {},
    vantiro_partner: {},
    referral_code: '',
  });
});

test('signing out empties what belongs to the account, and keeps what came with the app', async () => {
  await run(
    tableDefinitions.CREATE_PRODUCTS_TABLE,
    "INSERT INTO products (id, is_preloaded) VALUES ('own', 0), ('unmarked', NULL)",
    `INSERT INTO categories (id, merchant_id) VALUES ('a', '${envConfig.ZT_DEFAULT_MERCHANT_ID}'), ('b', 'other')`,
    "INSERT INTO suki (id) VALUES ('customer')",
  );
  expect(await schema.insertPreloadedProduct()).toBe(true);
  expect(await sqlPurgeTables()).toMatchObject({ error: false, query: 'sqlPurgeTables' });
  expect(await idsOf('products')).toEqual(['preloaded-1', 'preloaded-2', 'preloaded-3', 'unmarked']);
  expect(await idsOf('categories')).toEqual(['b']);
  expect(await idsOf('suki')).toEqual([]);
  expect(await idsOf('locality')).toHaveLength(localities.length);
});

describe('schema', () => {
  const { UPGRADE_CATEGORIES, CREATE_SUKI, UPGRADE_SUKI } = schemaStatements;

  test('seven statements renew a table and keep its rows; fewer change nothing', async () => {
    await run("INSERT INTO categories (id, name) VALUES ('a', 'Noodles'), ('b', 'Soap')");
    const upgrade = (upgrade_query: readonly string[]) =>
      schema.migrateToLatest({ upgrade_query, table_name: 'categories' });
    expect(await upgrade(UPGRADE_CATEGORIES)).toMatchObject({ error: false, query: 'upgradeLocalDB' });
    expect((await lists.handleGetAllCategories()).results).toMatchObject([{ name: 'Noodles' }, { name: 'Soap' }]);

    jest.mocked(showToast).mockClear();
    expect(await upgrade(['DELETE FROM categories', 'DROP TABLE categories'])).toMatchObject({
      error: true,
      results: { status: 'fail', res: { rowsAffected: 2 } },
    });
    expect(jest.mocked(showToast).mock.calls.map(([text]) => text.slice(0, 41))).toEqual([
      expect.stringMatching(/^toastSuccess categories 1 /),
      expect.stringMatching(/^ERROR migrateToLatest INDEX:2 categories/),
    ]);
    expect(await idsOf('categories')).toEqual(['a', 'b']);
  });

  test('a list is applied as a whole or not at all', async () => {
    await run("INSERT INTO suki (id) VALUES ('s1')");
    expect(await schema.alterTable({ upgrade_query: UPGRADE_SUKI })).toBe(false);
    expect(await schema.dropCreateTable({ upgrade_query: ['DELETE FROM suki', 'nonsense'] })).toBe(false);
    expect(await idsOf('suki')).toEqual(['s1']);
    expect(await schema.dropCreateTable({ upgrade_query: CREATE_SUKI })).toBe(true);
    expect(await idsOf('suki')).toEqual([]);
  });

  test('the packaged localities come with their time; names of tables can not carry statements', async () => {
    keyValueStore.set(storageKeys.LOCALITY_LAST_UPDATED_AT, 'later');
    await places.sqlDeleteLocalities();
    expect(await schema.insertPreloadedLocality()).toBe(true);
    expect(keyValueStore.get(storageKeys.LOCALITY_LAST_UPDATED_AT)).toBe(envConfig.LOCALITY_LAST_UPDATED_AT);
    expect(await schema.getTableRowCounts('locality')).toMatchObject({ results: { count: localities.length } });
    expect(await schema.getTableRowCounts('locality; DROP TABLE locality')).toMatchObject({ error: true });
    await schema.getTableInfo('last_update_time');
    expect(showToast).toHaveBeenLastCalledWith('last_update_time\n[]', { isShort: true });
  });
});

test('results', () => {
  const preloaded = { id: '1', is_preloaded: 1, tags: '["a"]' };
  expect(resolveArrayProducts({ rows: [preloaded] }).results).toEqual([preloaded]);
  expect(resolveArrayProducts({ rows: [preloaded, { id: '2', is_preloaded: null, tags: '["b"]' }] }).results).toEqual([
    { id: '2', is_preloaded: null, tags: ['b'], wholesale_items: [] },
  ]);

  const complete = jest.fn();
  const counters = { inserted: 0, notInserted: 1, arrayEmpty: false };
  for (const [index, rowsAffected] of [1, 0, 1].entries()) {
    resolveBulkInsert(complete, () => {}, { rowsAffected }, counters, 3, index);
  }
  expect(complete.mock.calls).toEqual([[{ error: false, results: { ...counters, inserted: 2 } }]]);
  expect(lists.splitSearchTextByWord('  cold   milk ')).toEqual(['cold', 'milk']);
});
