import { withoutNulls } from '@/core/values/json';
import type { SqlValue } from '@/platform/storage/database';
import { dbConfig } from './databases';
import { failure, success } from './sqlResultHelpers';

/** All rows of a statement's result, without their empty fields. If the statement fails, there are no rows. */
export const select = (statement: string, values?: readonly SqlValue[]) =>
  dbConfig
    .transaction((run) => run(statement, values))
    .then(
      ({ rows }) => success(withoutNulls(rows)),
      (error) => failure(error, []),
    );
