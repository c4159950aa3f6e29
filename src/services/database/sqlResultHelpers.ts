import { parseJSONArrayString } from '@/core/values/json';
import type { Row, StatementResult } from '@/platform/storage/database';

/** The result of a database operation. If the operation has failed, `error` is true, and nothing is thrown. */
export interface ResultRecord<T> {
  error: boolean;
  results: T;
  query?: string;
  /** The message of the database's own error. */
  message?: string;
  code?: string;
}

export const success = <T>(results: T, query?: string): ResultRecord<T> => ({
  error: false,
  results,
  ...(query && { query }),
});

/** The result of a failed operation, with the reason. `results` is the value that callers get in this case. */
export const failure = <T>(reason: unknown, results: T, query?: string): ResultRecord<T> => {
  const { message = String(reason), code } = Object(reason) as { message?: string; code?: string };
  return { message, ...(code && { code }), ...success(results, query), error: true };
};

/**
 * The products from the server, with their lists parsed. If there are none, it gives the products that came with the
 * app.
 * @public
 */
export const resolveArrayProducts = ({ rows }: Pick<StatementResult, 'rows'>) => {
  const own = rows.filter(({ is_preloaded }) => is_preloaded !== 1);
  if (own.length === 0) return success(rows);
  return success(
    own.map((row) => ({
      ...row,
      wholesale_items: parseJSONArrayString(row.wholesale_items ?? '[]'),
      tags: parseJSONArrayString(row.tags ?? '[]'),
    })),
  );
};

/** The first row, or the statement's result when there is none. */
export const resolveReturnOne = (result: StatementResult): ResultRecord<Row | StatementResult> =>
  success(result.rows[0] ?? result);

interface InsertCounters {
  inserted: number;
  notInserted: number;
  arrayEmpty: boolean;
}

/** Adds the result of one inserted row to `counters`. After the last row, it calls `onEnd` and `complete`. @public */
export const resolveBulkInsert = (
  complete: (record: ResultRecord<InsertCounters>) => void,
  onEnd: () => void,
  { rowsAffected }: Pick<StatementResult, 'rowsAffected'>,
  counters: InsertCounters,
  total: number,
  index: number,
) => {
  if (rowsAffected > 0) counters.inserted += 1;
  if (index + 1 < total) return;
  onEnd();
  complete(success(counters));
};
