export type SqlValue = string | number | null;
export type Row = Record<string, SqlValue>;

export interface StatementResult {
  rows: Row[];
  /** The number of rows that the last insert, update or delete has changed. */
  rowsAffected: number;
  insertId: number;
}

export interface DatabaseFile {
  /** Runs one statement. The values replace its question marks. */
  run: (statement: string, values?: readonly SqlValue[]) => Promise<StatementResult>;
  close: () => Promise<void>;
}

/** The driver is large, and in a browser it needs a worker. So it loads only when a database is first opened. */
const loadDriver = () => import('expo-sqlite');

/** Opens the database file of that name, and creates it if there is none. */
export const openDatabaseFile = async (name: string): Promise<DatabaseFile> => {
  const { openDatabaseAsync } = await loadDriver();
  const database = await openDatabaseAsync(name);
  return {
    run: async (source, values = []) => {
      const statement = await database.prepareAsync(source);
      try {
        const result = await statement.executeAsync<Row>([...values]);
        return { rows: await result.getAllAsync(), rowsAffected: result.changes, insertId: result.lastInsertRowId };
      } finally {
        // After a failed statement, this call fails too. Ignore this second error, because it would hide the first one.
        await statement.finalizeAsync().catch(() => {});
      }
    },
    close: () => database.closeAsync(),
  };
};

/** Deletes a database file, which must be closed. */
export const removeDatabaseFile = async (name: string) => {
  const { deleteDatabaseAsync } = await loadDriver();
  await deleteDatabaseAsync(name);
};
