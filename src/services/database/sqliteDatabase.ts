import { envConfig } from '@/core/settings/envConfig';
import { showToast } from '@/platform/messages/toast';
import type { StatementResult } from '@/platform/storage/database';
import { recordError } from '@/platform/vendors/crashReports';
import type { Run } from './createDatabase';
import { dbConfig } from './databases';
import { failure, success } from './sqlResultHelpers';

const failed = { status: 'fail' } as const;
const toast = (text: string) => showToast(text, { isShort: true });
const named = (table: string) => `"${table.replaceAll('"', '""')}"`;

export const getPragmaVersion = () =>
  dbConfig
    .transaction((run) => run('PRAGMA user_version'))
    .then(
      ({ rows }) => success({ status: 'ok', data: Number(rows[0]?.user_version) } as const),
      (error) => failure(error, failed),
    );

export const setPragmaVersion = () =>
  dbConfig
    .transaction((run) => run(`PRAGMA user_version = ${envConfig.SQLITE_PRAGMA_USER_VERSION}`))
    .then(
      (result) => success({ status: 'ok', data: JSON.stringify(result) } as const),
      (error) => failure(error, failed),
    );

/** Shows the names of a table's columns. @public */
export const getTableInfo = async (table: string) => {
  try {
    const { rows } = await dbConfig.transaction((run) => run('SELECT name FROM pragma_table_info(?)', [table]));
    const names = rows.map(({ name }) => name);
    toast(`${table}\n${JSON.stringify(names, null, 3)}`);
    return success({ status: 'ok' } as const, 'getTableInfo');
  } catch (error) {
    return failure(error, failed);
  }
};

/** @public */
export const getTableRowCounts = (table: string) =>
  dbConfig
    .transaction((run) => run(`SELECT * FROM ${named(table)}`))
    .then(
      ({ rows }) => success({ table_name: table, data: rows, count: rows.length }),
      (error) => failure(error, failed),
    );

interface StatementList {
  upgrade_query?: readonly string[];
}

const upgradeLength = 7;

/** Runs the seven statements that give a table a new form and keep its rows. A toast shows each result. @public */
export const migrateToLatest = async ({ upgrade_query = [], table_name }: StatementList & { table_name: string }) => {
  let index = 0;
  let res: StatementResult | undefined;
  const runAll = async (run: Run) => {
    for (; index < upgradeLength; index++) {
      const statement = upgrade_query[index];
      if (!statement) throw new Error('The statement is missing');
      const result = await run(statement);
      if (index === 0) res = result;
      else toast(`toastSuccess ${table_name} ${index} ${JSON.stringify(result, null, 2)}`);
    }
  };
  try {
    await dbConfig.transaction(runAll);
    return success({ status: 'ok', res } as const, 'upgradeLocalDB');
  } catch (error) {
    const { error: _, results, ...reason } = failure(error, failed);
    const place = index === 0 ? table_name : `INDEX:${index} ${table_name}`;
    toast(`ERROR migrateToLatest ${place} - ${JSON.stringify(reason)}`);
    return index === 0 ? failure(error, results) : failure(error, { ...results, res }, 'upgradeLocalDB');
  }
};

/** Runs the work as one transaction. Returns true if all of it is done, and false if nothing has changed. */
const isDone = async (work: (run: Run) => Promise<unknown>) => {
  let hasBegun = false;
  try {
    await dbConfig.transaction((run) => {
      hasBegun = true;
      return work(run);
    });
    return true;
  } catch (error) {
    if (!hasBegun) recordError(error);
    return false;
  }
};

const runFirst = (count: number, { upgrade_query = [] }: StatementList) =>
  isDone(async (run) => {
    for (const statement of upgrade_query.slice(0, count)) await run(statement);
  });

/** @public */
export const dropCreateTable = (list: StatementList) => runFirst(2, list);
export const alterTable = (list: StatementList) => runFirst(1, list);

/** @public */
export const insertPreloadedProduct = () =>
  isDone(async (run) => {
    const { preloadedProductSql } = await import('./schema');
    await run(preloadedProductSql);
  });

/** @public */
export const insertPreloadedLocality = () =>
  isDone(async (run) => {
    const { loadPackagedLocalities } = await import('./schema');
    await loadPackagedLocalities(run);
  });
