import type { Row, StatementResult } from '@/platform/storage/database';
import { recordError } from '@/platform/vendors/crashReports';
import { dbConfig } from './databases';
import { select } from './select';
import { failure, type ResultRecord, success } from './sqlResultHelpers';

const none: Record<string, never> = {};

const reported = <T>(record: ResultRecord<T>) => {
  if (record.error) recordError(new Error(record.message));
  return record;
};

export const handleSelectAllCart = () => select('SELECT * FROM cart');

/** Removes the products that were put into the cart before the first product list had come. @public */
export const handleDeleteItemsInCart = () =>
  dbConfig
    .transaction((run) => run("DELETE FROM  cart WHERE id LIKE '%preloaded%';"))
    .then(
      ({ rowsAffected = 0 }) => success({ rowsAffected }),
      (error) => failure(error, none),
    );

/** @public */
export const sqlSelectAllMessages = () => select('SELECT * FROM messages ORDER BY created_at DESC');

/** @public */
export const getSukis = () => select('SELECT * FROM suki ORDER BY first_name').then(reported);

/** @public */
export const handleGetAllCategories = async () => {
  const record = await select('SELECT * FROM categories');
  return record.error ? { ...record, results: none } : record;
};

/** @public */
export const sqlSelectTransactions = () => select('SELECT * FROM eservice_transactions');

/** The latest search for each word, the most recent word first. @public */
export const selectRecentSearches = () =>
  select('SELECT * FROM recent_searches GROUP BY search_key HAVING id == MAX(id) ORDER BY id DESC LIMIT 10;');

/** @public */
export const deleteAllRecentSearches = () =>
  dbConfig
    .transaction((run) => run('DELETE FROM recent_searches'))
    .then(
      (result): ResultRecord<StatementResult | typeof none> => success(result.rowsAffected > 0 ? result : none),
      (error) => failure(error, none, 'deleteRecentSearches'),
    );

/** @public */
export const splitSearchTextByWord = (text: string) => text.split(' ').filter(Boolean);

export const sqlSelectFrequentlyUsedBillers = () =>
  select(
    'SELECT biller_id FROM frequently_used_billers WHERE total_count > 0 ORDER BY last_transaction_time DESC LIMIT 4',
  );

export const sqlSelectAllLastUpdateTime = async (): Promise<ResultRecord<Row[] | typeof none>> => {
  const record = reported(await select('SELECT * FROM last_update_time;'));
  return record.results.length > 0 ? record : { ...record, results: none };
};
