import { persistor } from '@/app/store';
import { databaseVersionKey, storageKeys } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { onSignedOut } from '@/core/session';
import { isNuro } from '@/core/settings/editions';
import { envConfig } from '@/core/settings/envConfig';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { hasDatabases } from '@/platform/storage/hasDatabases';
import { recordError } from '@/platform/vendors/crashReports';

/** True if the database is already up to date, so that the start doesn't have to wait. */
export const isKnownNewest = () => keyValueStore.get(databaseVersionKey) === envConfig.SQLITE_PRAGMA_USER_VERSION;

const bringUpToDate = async (setDbMigrate: () => void) => {
  const [{ handleCheckDbPragma }, { migrateCart }] = await Promise.all([
    import('@/services/database/handleCheckDbPragma'),
    import('@/cart/requests/migrateCart'),
  ]);
  await handleCheckDbPragma({
    setDbMigrate,
    migrateCart: async () => {
      await migrateCart();
      // If the cart couldn't be saved, this error stops the upgrade, and the database keeps the old cart. The next
      // start tries again.
      if ((await persistor.flush()).includes(myCartSlice.reducerPath)) throw new Error('No room for the cart');
    },
  });
};

/** The Nuro edition loads all localities from the server after each start, so this deletes the stored ones. */
const forgetLocalities = async () => {
  if (await hasDatabases()) await (await import('@/services/database/localityQueries')).sqlDeleteLocalities();
  keyValueStore.deleteItem(storageKeys.LOCALITY_LAST_UPDATED_AT);
};

/** Updates an old database, and then calls `onReady`. It calls `onReady` even if the update fails. */
export const checkDatabase = async (onReady: () => void) => {
  if (!isKnownNewest()) {
    if (await hasDatabases()) await bringUpToDate(onReady).catch(recordError);
    // There is no database yet, and a new one needs no update. So store the newest version now.
    else keyValueStore.set(databaseVersionKey, envConfig.SQLITE_PRAGMA_USER_VERSION);
  }
  onReady();
  if (isNuro()) forgetLocalities().catch(recordError);
};

onSignedOut(async () => {
  if (!(await hasDatabases())) return;
  import('@/services/database/sqlPurgeTables').then(({ sqlPurgeTables }) => sqlPurgeTables(), recordError);
});
