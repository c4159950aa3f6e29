import initSqlJs, { type Database } from 'sql.js';
import type { DatabaseFile, Row, SqlValue } from '@/platform/storage/database';

const read = (database: Database, statement: string, values: readonly SqlValue[]) => {
  const prepared = database.prepare(statement, [...values]);
  const rows: Row[] = [];
  while (prepared.step()) rows.push(prepared.getAsObject() as Row);
  prepared.free();
  return { rows, rowsAffected: database.getRowsModified(), insertId: 0 };
};

/**
 * Replaces the database files of a phone in unit tests. A test can stop the app after any statement. Committed data is
 * still there when the test opens the database again.
 */
export const memoryDatabases = () => {
  const files = new Map<string, Uint8Array>();
  let left = Number.POSITIVE_INFINITY;
  let whenEnded = () => {};

  const phone = {
    files,
    /** Runs before each statement. A test can replace it by a function that throws, so that the statement fails. */
    check: (_statement: string) => {},
    /**
     * After this number of statements, the database no longer answers. The promise resolves at the first statement
     * without an answer.
     */
    endAfter: (statements: number) => {
      left = statements;
      return new Promise<void>((resolve) => {
        whenEnded = resolve;
      });
    },

    openDatabaseFile: async (name: string): Promise<DatabaseFile> => {
      const { Database } = await initSqlJs();
      const database = new Database(files.get(name));
      return {
        run: async (statement, values = []) => {
          if (left-- <= 0) {
            whenEnded();
            return new Promise(() => {});
          }
          phone.check(statement);
          const result = read(database, statement, values);
          if (statement === 'COMMIT') files.set(name, database.export());
          return result;
        },
        close: async () => database.close(),
      };
    },
    removeDatabaseFile: async (name: string) => void files.delete(name),
  };
  return phone;
};
