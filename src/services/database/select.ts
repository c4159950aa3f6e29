import { withoutNulls } from '@/core/values/json';
import type { SqlValue } from '@/platform/storage/database';
import { dbConfig } from './databases';
import { failure, success } from './sqlResultHelpers';

/** All rows that a statement gives, without what is empty in them; no rows when it fails. */
export const select = (statement: string, values?: readonly SqlValue[]) =>
  dbConfig
    .transaction((run) => run(statement, values))
    .then(
      ({ rows }) => success(withoutNulls(rows)),
      (error) => failure(error, []),
    );
