import type { SqlValue } from '@/platform/storage/database';
import { dbConfig } from './databases';
import { failure, resolveArray } from './sqlResultHelpers';

/** All rows that a statement gives; an empty list when it fails. */
export const select = (statement: string, values?: readonly SqlValue[]) =>
  dbConfig.transaction((run) => run(statement, values)).then(resolveArray, (error) => failure(error, []));
