import { databaseVersionKey, isOldCartMovedKey, storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { getAccessToken } from '@/core/session/tokens';
import { envConfig } from '@/core/settings/envConfig';
import { recordError } from '@/platform/vendors/crashReports';
import { dbConfig } from './databases';
import { migrationSteps } from './migrationSteps';
import { getPragmaVersion, setPragmaVersion } from './sqliteDatabase';

interface Check {
  /** Called with false when the upgrade has ended, has failed or takes too long. The app can open then. */
  setDbMigrate?: (isMigrating: false) => void;
  /** Copies the rows of the table `cart` into the app's state. */
  migrateCart?: () => Promise<void>;
}

const newest = envConfig.SQLITE_PRAGMA_USER_VERSION;
/** Marks an unfinished upgrade. The database gets the newest version only after all steps are done. */
const unfinished = newest - 1;
/** Before this version, the database stored the cart. Now the cart is only in the app's state. */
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
  // Forget when the messages and customers were last updated, so that the app loads all of them again.
  keyValueStore.multiSet([
    [storageKeys.MESSAGES_LAST_UPDATED_AT_APP, ''],
    [storageKeys.SUKIBOOK_LAST_UPDATED, ''],
  ]);
  if (stored < cartVersion && getAccessToken() && !keyValueStore.getBoolean(isOldCartMovedKey)) {
    await migrateCart?.();
    keyValueStore.set(isOldCartMovedKey, true);
  }
};

/**
 * In milliseconds. The app waits this long for the database, because a slow browser needs seconds to load the driver.
 * If the app opened earlier, it wouldn't find the owner's sign-in.
 */
const patience = 10_000;

/** Upgrades the database to this build's version. If a step fails, the next start goes on with that step. */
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
    // The next start of the app reads this key. If the key holds the newest version, the app doesn't wait for the
    // database.
    keyValueStore.set(databaseVersionKey, newest);
    if (results.data !== newest) await setPragmaVersion();
    release();
  } catch (error) {
    recordError(error);
    goOnWithout();
  }
};
