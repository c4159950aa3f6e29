import { storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import type { Run } from './createDatabase';
import { preloadedLocalitySql } from './packagedData';
import { schemaStatements } from './schemaStatements';
import { tableDefinitions } from './tableDefinitions';

/** The tables of the newest version, each with the statements that make it. */
const newestTables: Record<string, readonly string[]> = {
  recent_searches: [tableDefinitions.CREATE_RECENT_SEARCHES],
  wallets: [tableDefinitions.CREATE_WALLETS],
  merchants: [tableDefinitions.CREATE_MERCHANTS_TABLE],
  categories: [tableDefinitions.CREATE_CATEGORIES_TABLE, ...schemaStatements.ADD_DISCLAIMER_CATEGORIES],
  cart: schemaStatements.CREATE_CART,
  locality: schemaStatements.UPGRADE_LOCALITY,
  messages: schemaStatements.CREATE_MESSAGES,
  billers_categories: schemaStatements.CREATE_BILLER_CATEGORIES,
  suki: schemaStatements.CREATE_SUKI,
  suki_book: schemaStatements.CREATE_SUKI_BOOK,
  eservice_transactions: schemaStatements.CREATE_ESERVICE_TRANSACTIONS,
};

const columnsOf = async (run: Run, table: string) => {
  const { rows } = await run('SELECT name FROM pragma_table_info(?)', [table]);
  return rows.map(({ name }) => String(name));
};

/** Makes a table in its newest form, and copies the rows of the old table into it. */
const renewTable = async (run: Run, table: string, statements: readonly string[]) => {
  const earlier = `earlier_${table}`;
  const known = await columnsOf(run, table);
  if (known.length > 0) await run(`ALTER TABLE ${table} RENAME TO ${earlier}`);
  for (const statement of statements) await run(statement);
  if (known.length === 0) return;
  const columns = (await columnsOf(run, table)).filter((name) => known.includes(name)).join(', ');
  await run(`INSERT OR REPLACE INTO ${table} (${columns}) SELECT ${columns} FROM ${earlier}`);
  await run(`DROP TABLE ${earlier}`);
};

export const loadPackagedLocalities = async (run: Run) => {
  await run(preloadedLocalitySql);
  keyValueStore.set(storageKeys.LOCALITY_LAST_UPDATED_AT, envConfig.LOCALITY_LAST_UPDATED_AT);
};

export const renewTables = async (run: Run) => {
  for (const [table, statements] of Object.entries(newestTables)) await renewTable(run, table, statements);
  const { rows } = await run('SELECT id FROM locality LIMIT 1');
  if (rows.length === 0) await loadPackagedLocalities(run);
};
