import initSqlJs from 'sql.js';
import { storageKeys } from '@/contract/names/storageKeys';
import { memoryDatabases } from './memoryDatabases';

// Some tests stop the app in the middle of an upgrade, but the app's timers go on. If they were real timers, the tests
// would never end.
jest.useFakeTimers();

const phone = memoryDatabases();
const mmkv = jest.requireMock('react-native-mmkv');
const secureStore = jest.requireMock('expo-secure-store');
const current = 'StagingZtStoreline.db';
const { CONTACT_NO, FREQUENTLY_USED_BILLERS, PROFILE, RECOMMENDATIONS_LAST_UPDATED_AT } = storageKeys;

const makeFile = async (name: string, version: number, statements: readonly string[]) => {
  const { Database } = await initSqlJs();
  const database = new Database();
  for (const statement of statements) database.run(statement);
  database.run(`PRAGMA user_version = ${version}`);
  phone.files.set(name, database.export());
  database.close();
};

const fmcg_profile = JSON.stringify({ account: { store: { contact_no: '09171234567' } } });
const profile = JSON.stringify({ name: 'Rosa', fmcg_profile });
const profileTable = (token: string) => [
  'CREATE TABLE profile (id VARCHAR(255) PRIMARY KEY, value TEXT, access_token TEXT)',
  `INSERT INTO profile VALUES ('PROFILE_DETAILS', '${profile}', '${token}')`,
];

/** The tables that every version uses, in their first form. */
const lasting = [
  "CREATE TABLE cart (id VARCHAR(255) PRIMARY KEY, quantity INTEGER, product_info TEXT DEFAULT '{}')",
  "INSERT INTO cart VALUES ('p1', 2, '{}')",
  'CREATE TABLE categories (id VARCHAR(255) PRIMARY KEY, name VARCHAR(255))',
  "INSERT INTO categories VALUES ('c1', 'Noodles'), ('c2', 'Soap')",
  'CREATE TABLE messages (id VARCHAR(255) PRIMARY KEY, subject TEXT)',
  "INSERT INTO messages VALUES ('m1', 'Hello')",
  'CREATE TABLE suki (id VARCHAR(255) PRIMARY KEY, phone_number TEXT)',
  "INSERT INTO suki VALUES ('s1', '0917')",
  'CREATE TABLE recent_searches (id INTEGER PRIMARY KEY AUTOINCREMENT, search_key VARCHAR(255))',
  "INSERT INTO recent_searches (search_key) VALUES ('milk'), ('soap')",
  'CREATE TABLE locality (id TEXT, barangay_value TEXT)',
  "INSERT INTO locality VALUES ('9001', 'Apoc-Apoc')",
  'CREATE TABLE eservice_transactions (id INTEGER PRIMARY KEY AUTOINCREMENT, payload TEXT)',
  "INSERT INTO eservice_transactions (payload) VALUES ('{}')",
];

/**
 * Old tables. The key is the version in which they were removed. If the upgrade moves their rows to `keyValueStore`,
 * `values` is the result.
 */
const retired: Record<number, { tables: readonly string[]; values?: Record<string, string> }> = {
  38: { tables: ['CREATE TABLE products (id TEXT)', 'CREATE TABLE promos (id TEXT)'] },
  49: { tables: profileTable('stale'), values: { [PROFILE]: profile } },
  50: {
    tables: [
      'CREATE TABLE last_update_time (id VARCHAR(255) PRIMARY KEY, last_update_time TEXT)',
      `INSERT INTO last_update_time VALUES ('${RECOMMENDATIONS_LAST_UPDATED_AT}', '2020-02-02')`,
    ],
    values: { [RECOMMENDATIONS_LAST_UPDATED_AT]: '2020-02-02' },
  },
  55: { tables: ['CREATE TABLE credit_service (id TEXT)'] },
  56: {
    tables: [
      'CREATE TABLE frequently_used_billers (biller_id TEXT, total_count INTEGER, last_transaction_time TEXT)',
      "INSERT INTO frequently_used_billers VALUES ('b1', 3, '1'), ('b2', 1, '2'), ('b3', 0, '3')",
    ],
    values: { [FREQUENTLY_USED_BILLERS]: '["b2","b1"]' },
  },
};

/** Loads the app's code again, as a new start does. */
const start = (settings = {}) => {
  jest.resetModules();
  jest.doMock('@/platform/host/runtimeSettings', () => ({ runtimeSettings: () => settings }));
  jest.doMock('@/platform/storage/database', () => phone);
  jest.doMock('react-native-mmkv', () => mmkv);
  jest.doMock('expo-secure-store', () => secureStore);
  const { keyValueStore } = require('@/core/keyValueStore') as typeof import('@/core/keyValueStore');
  const { dbConfig } = require('./databases') as typeof import('./databases');
  const { handleCheckDbPragma } = require('./handleCheckDbPragma') as typeof import('./handleCheckDbPragma');
  return { keyValueStore, dbConfig, handleCheckDbPragma };
};
type App = ReturnType<typeof start>;

/** Sets up a phone on which this version was the last one used. The owner was signed in. */
const leaveVersion = async (version: number) => {
  const { keyValueStore } = start();
  keyValueStore.clearAll();
  phone.files.clear();
  const tables = [...lasting];
  for (const [step, { tables: dropped, values = {} }] of Object.entries(retired)) {
    if (version < Number(step)) tables.push(...dropped);
    else keyValueStore.multiSet(Object.entries(values));
  }
  await makeFile(current, version, tables);
  if (version < 7) await makeFile('ZtStoreline.db', 0, profileTable('token'));
  else keyValueStore.set('ACCESS_TOKEN', 'token');
  if (version >= 40) keyValueStore.set(CONTACT_NO, '09171234567');
  else if (version >= 7) keyValueStore.set(PROFILE, profile);
};

const upgrade = async (app = start()) => {
  const setDbMigrate = jest.fn();
  const migrateCart = async () => app.keyValueStore.set('cart', 'moved');
  await app.handleCheckDbPragma({ setDbMigrate, migrateCart });
  expect(setDbMigrate).toHaveBeenCalledWith(false);
  return app;
};

const versionOf = async ({ dbConfig }: App) =>
  (await dbConfig.transaction((run) => run('PRAGMA user_version'))).rows[0]?.user_version;

/** Returns the database's version, the ids of the rows in each table, and the values in `keyValueStore`. */
const contents = async (app: App) => {
  const tables: Record<string, string> = {};
  await app.dbConfig.transaction(async (run) => {
    const { rows } = await run("SELECT name FROM sqlite_master WHERE type = 'table' AND name NOT LIKE 'sqlite%'");
    for (const { name } of rows) {
      const { rows: found } = await run(`SELECT group_concat(id) AS ids FROM ${name}`);
      tables[String(name)] = String(found[0]?.ids ?? '');
    }
  });
  const keys = ['ACCESS_TOKEN', 'cart', CONTACT_NO, PROFILE, RECOMMENDATIONS_LAST_UPDATED_AT, FREQUENTLY_USED_BILLERS];
  return { version: await versionOf(app), tables, values: app.keyValueStore.multiGet(keys).map(([, value]) => value) };
};

const upgraded = {
  version: 57,
  tables: {
    cart: 'p1',
    categories: 'c1,c2',
    messages: 'm1',
    suki: 's1',
    recent_searches: '1,2',
    locality: '9001',
    eservice_transactions: '1',
    wallets: '',
    merchants: '',
    billers_categories: '',
    suki_book: '',
  },
  values: ['token', 'moved', '09171234567', profile, '2020-02-02', '["b2","b1"]'],
};

test.each([0, 6, 7, 37, 39, 40, 48, 49, 50, 54, 55, 56])(
  'an upgrade from version %i keeps all data that the newest version uses, and removes the old file',
  async (version) => {
    await leaveVersion(version);
    expect(await contents(await upgrade())).toEqual(upgraded);
    expect([...phone.files.keys()]).toEqual([current]);
  },
);

test('an upgrade that is cut off before or after any of its transactions goes on at the next start', async () => {
  const commits: number[] = [];
  let statements = 0;
  phone.check = (statement) => {
    if (statement === 'COMMIT') commits.push(statements);
    statements++;
  };
  await leaveVersion(0);
  await upgrade();
  phone.check = () => {};
  expect(commits.length).toBeGreaterThan(10);

  for (const commit of commits) {
    for (const cut of [commit, commit + 1]) {
      await leaveVersion(0);
      const ended = phone.endAfter(cut);
      await Promise.race([ended, upgrade()]);
      phone.endAfter(Number.POSITIVE_INFINITY);
      expect(await contents(await upgrade())).toEqual(upgraded);
    }
  }
});

test.each([
  ['is moved at the next start', '', '["b2","b1"]'],
  ['gives way to what the app has stored since', '["b9"]', '["b9"]'],
])('if a table can not be read, its data %s', async (_, since, kept) => {
  await leaveVersion(48);
  phone.check = (statement) => {
    if (statement.includes('FROM frequently_used_billers')) throw new Error('disk I/O error');
  };
  const app = await upgrade();
  phone.check = () => {};
  expect(await versionOf(app)).toBe(55);
  app.keyValueStore.set(FREQUENTLY_USED_BILLERS, since);
  expect(await contents(await upgrade())).toEqual({ ...upgraded, values: [...upgraded.values.slice(0, -1), kept] });
});

test('a table is not dropped if the device has no room to store its rows elsewhere', async () => {
  await leaveVersion(48);
  const app = start();
  const { set } = app.keyValueStore;
  app.keyValueStore.set = (key, value) => key !== RECOMMENDATIONS_LAST_UPDATED_AT && set(key, value);
  expect(await versionOf(await upgrade(app))).toBe(49);
  expect(await contents(await upgrade())).toEqual(upgraded);
});

test('an upgrade that goes on after a sign-out signs nobody in', async () => {
  await leaveVersion(0);
  phone.check = (statement) => {
    if (statement === 'PRAGMA user_version = 7') throw new Error('disk is full');
  };
  const { keyValueStore } = await upgrade();
  phone.check = () => {};
  expect(keyValueStore.get('ACCESS_TOKEN')).toBe('token');
  keyValueStore.multiRemove(['ACCESS_TOKEN', PROFILE]);
  await (require('./sqlPurgeTables') as typeof import('./sqlPurgeTables')).sqlPurgeTables();
  const { version, values } = await contents(await upgrade());
  expect([version, values[0], values[3]]).toEqual([57, '', '']);
});

test('a later upgrade does not bring back the cart of an early version', async () => {
  await leaveVersion(56);
  const { keyValueStore } = await upgrade();
  keyValueStore.deleteItem('cart');
  const { version, values } = await contents(await upgrade(start({ SQLITE_PRAGMA_USER_VERSION: 58 })));
  expect([version, values[1]]).toEqual([58, '']);
});

test('the old cart is moved only once, even if the last step of the upgrade fails', async () => {
  await leaveVersion(56);
  phone.check = (statement) => {
    if (statement === 'PRAGMA user_version = 57') throw new Error('disk is full');
  };
  const { keyValueStore } = await upgrade();
  phone.check = () => {};
  expect(keyValueStore.get('cart')).toBe('moved');
  // Because this version is stored, the next start doesn't wait for the database.
  expect(keyValueStore.get('DATABASE_VERSION')).toBe(57);
  keyValueStore.deleteItem('cart');
  for (const build of [57, 58]) {
    const { version, values } = await contents(await upgrade(start({ SQLITE_PRAGMA_USER_VERSION: build })));
    expect([version, values[1]]).toEqual([build, '']);
  }
});

test('the next owner gets no old cart, even if the phone could not delete it at the sign-out', async () => {
  await leaveVersion(48);
  phone.check = (statement) => {
    if (/^(PRAGMA user_version =|DELETE)/.test(statement)) throw new Error('disk is full');
  };
  await upgrade();
  await (require('./sqlPurgeTables') as typeof import('./sqlPurgeTables')).sqlPurgeTables();
  phone.check = () => {};
  const { version, tables, values } = await contents(await upgrade());
  expect([version, tables.cart, values[1]]).toEqual([57, 'p1', '']);
});

test('a new phone starts with the newest version, and empty tables sign nobody out', async () => {
  phone.files.clear();
  const app = start();
  app.keyValueStore.clearAll();
  app.keyValueStore.multiSet([
    ['ACCESS_TOKEN', 'token'],
    [PROFILE, profile],
  ]);
  await upgrade(app);
  const { version, tables, values } = await contents(app);
  expect([version, tables.locality !== '', values[0], values[3]]).toEqual([57, true, 'token', profile]);
  expect([...phone.files.keys()]).toEqual([current]);
});

test('if the file of the first versions is the only one, its profile is kept', async () => {
  await leaveVersion(0);
  phone.files.delete(current);
  const { values } = await contents(await upgrade());
  expect(values.slice(0, 4)).toEqual(['token', 'moved', '09171234567', profile]);
});

test('a database of a later version is set back to this version without any step', async () => {
  await leaveVersion(48);
  await makeFile(current, 58, lasting);
  const { version, values } = await contents(await upgrade());
  expect([version, values[1]]).toEqual([57, '']);
});

test('a version that can not be read changes nothing', async () => {
  await leaveVersion(48);
  phone.check = (statement) => {
    if (statement === 'PRAGMA user_version') throw new Error('disk I/O error');
  };
  const app = await upgrade();
  phone.check = () => {};
  expect(await versionOf(app)).toBe(48);
});

test('the app does not wait for a driver that does not answer', async () => {
  jest.useFakeTimers();
  await leaveVersion(57);
  phone.endAfter(0);
  const setDbMigrate = jest.fn();
  start().handleCheckDbPragma({ setDbMigrate });
  await jest.advanceTimersByTimeAsync(10_000);
  expect(setDbMigrate).toHaveBeenCalledWith(false);
  phone.endAfter(Number.POSITIVE_INFINITY);
  jest.useRealTimers();
});
