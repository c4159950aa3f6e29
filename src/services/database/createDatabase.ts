import { type DatabaseFile, openDatabaseFile, removeDatabaseFile } from '@/platform/storage/database';

export type Run = DatabaseFile['run'];

const patience = 10_000;
let isDriverSilent = false;

/**
 * Fails if the database driver takes too long. A driver that couldn't load completely never answers. So after the first
 * failure, all later calls fail at once.
 */
const inTime = async <T>(answer: Promise<T>): Promise<T> => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_, reject) => {
    timer = setTimeout(() => {
      isDriverSilent = true;
      reject(new Error('The database driver does not answer'));
    }, patience);
  });
  const heard = answer.finally(() => {
    isDriverSilent = false;
    clearTimeout(timer);
  });
  return Promise.race([heard, late]);
};

const open = async (name: string) => {
  if (isDriverSilent) throw new Error('The database driver does not answer');
  return inTime(openDatabaseFile(name));
};

const atOnce = async <T>(run: Run, work: (run: Run) => Promise<T>): Promise<T> => {
  await run('BEGIN');
  try {
    const result = await work(run);
    await run('COMMIT');
    return result;
  } catch (error) {
    await run('ROLLBACK').catch(() => {});
    throw error;
  }
};

const isDamage = (error: unknown) =>
  /image is malformed|malformed database|not a database/i.test(String((error as Error)?.message));

/**
 * A database whose file opens when it is first used. `fill` makes the tables of a new file. A damaged file is replaced
 * by a new one. Transactions run one after the other, each as a whole or not at all.
 */
export const createDatabase = (name: string, fill: (run: Run) => Promise<unknown>) => {
  let file: DatabaseFile | undefined;
  let last: Promise<unknown> = Promise.resolve();

  const fillNew = async (run: Run) => {
    const { rows } = await run('SELECT name FROM sqlite_master LIMIT 1');
    if (rows.length === 0) await fill(run);
  };

  const ready = async () => {
    if (file) return file.run;
    const opened = await open(name);
    try {
      // Deleted values, such as tokens and numbers, must not stay readable in the file.
      await opened.run('PRAGMA secure_delete = ON');
      await atOnce(opened.run, fillNew);
    } catch (error) {
      await opened.close().catch(() => {});
      throw error;
    }
    file = opened;
    return file.run;
  };

  const discard = async () => {
    await file?.close().catch(() => {});
    file = undefined;
    await removeDatabaseFile(name);
  };

  const next = <T>(work: () => Promise<T>): Promise<T> => {
    const result = last.then(work);
    last = result.catch(() => {});
    return result;
  };

  return {
    transaction: <T>(work: (run: Run) => Promise<T>): Promise<T> =>
      next(async () => {
        try {
          return await atOnce(await ready(), work);
        } catch (error) {
          if (!isDamage(error)) throw error;
          await discard();
          return atOnce(await ready(), work);
        }
      }),
    /** Deletes the file, if there is one. The next transaction creates a new file. */
    remove: () =>
      next(async () => {
        // A phone can't delete a missing file. So open it first, which also creates it.
        await ready().catch(() => {});
        await discard();
      }),
  };
};
