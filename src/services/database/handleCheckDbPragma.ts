import { databaseVersionKey, storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { getAccessToken } from '@/core/session/tokens';
import { envConfig } from '@/core/settings/envConfig';
import { recordError } from '@/platform/vendors/crashReports';
import { dbConfig } from './databases';
import { migrationSteps } from './migrationSteps';
import { getPragmaVersion, setPragmaVersion } from './sqliteDatabase';

interface Check {
  /** Called with false once nobody has to wait for the database any more. */
  setDbMigrate?: (isMigrating: false) => void;
  /** Carries the rows of the table `cart` into the app's state. */
  migrateCart?: () => Promise<void>;
}

const newest = envConfig.SQLITE_PRAGMA_USER_VERSION;
/** The newest version is marked only when all that belongs to an upgrade is done. */
const unfinished = newest - 1;
/** From this version on, the cart lives in the app's state alone. */
const cartVersion = 57;

const takeStep = async (version: number) => {
  const statements = await migrationSteps[version]?.(await import('./schema'));
  await dbConfig.transaction(async (run) => {
    for (const statement of statements ?? []) await run(statement);
    await run(`PRAGMA user_version = ${Math.min(version, unfinished)}`);
  });
};

const upgradeToPersistedStore = async (stored: number, migrateCart: Check['migrateCart']) => {
  const steps = Object.keys(migrationSteps).map(Number);
  for (const version of steps) if (version > stored) await takeStep(version);
  // Messages and customers are asked for anew, from the first on.
  keyValueStore.multiSet([
    [storageKeys.MESSAGES_LAST_UPDATED_AT_APP, ''],
    [storageKeys.SUKIBOOK_LAST_UPDATED, ''],
  ]);
  if (stored < cartVersion && getAccessToken()) await migrateCart?.();
};

/** A browser on a busy or slow device needs seconds to load the driver: whoever is let in sooner seems signed out. */
const patience = 10_000;

/**
 * Brings the database to this build's version. A failure leaves the version of the last step that was done, from which
 * the next start goes on.
 */
export const handleCheckDbPragma = async ({ setDbMigrate, migrateCart }: Check = {}) => {
  const release = () => setDbMigrate?.(false);
  const goOnWithout = () => {
    keyValueStore.set(databaseVersionKey, unfinished);
    release();
  };
  const timer = setTimeout(goOnWithout, patience);
  try {
    const { error, message, results } = await getPragmaVersion();
    clearTimeout(timer);
    if (error || results.status === 'fail') throw new Error(message);
    if (results.data < newest) await upgradeToPersistedStore(results.data, migrateCart);
    // Known from here on, so that a mark that can't be written brings nothing back at the next start.
    keyValueStore.set(databaseVersionKey, newest);
    if (results.data !== newest) await setPragmaVersion();
    release();
  } catch (error) {
    recordError(error);
    goOnWithout();
  }
};
