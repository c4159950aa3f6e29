import { databaseVersionKey } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import { createDatabase, type Run } from './createDatabase';

const loadSchema = () => import('./schema');

/** The file in which the first versions stored the owner's profile. */
export const oldDbConfig = createDatabase('ZtStoreline.db', async (run) => {
  const { tableDefinitions } = await loadSchema();
  await run(tableDefinitions.CREATE_PROFILE_TABLE);
});

const hasOldProfile = () =>
  oldDbConfig.transaction(async (run) => {
    const { rows } = await run("SELECT name FROM sqlite_master WHERE name = 'profile'");
    return rows.length > 0 && (await run('SELECT id FROM profile LIMIT 1')).rows.length > 0;
  });

/**
 * The last version that stored the profile in `oldDbConfig`. If a profile is still there, a new database starts at this
 * version, so that the upgrade copies the profile.
 */
const oldFileVersion = 6;

const fillNew = async (run: Run) => {
  const { renewTables } = await loadSchema();
  await renewTables(run);
  const isFirst = !(await hasOldProfile());
  const version = isFirst ? envConfig.SQLITE_PRAGMA_USER_VERSION : oldFileVersion;
  await run(`PRAGMA user_version = ${version}`);
  keyValueStore.set(databaseVersionKey, version);
  if (isFirst) await oldDbConfig.remove();
};

export const dbConfig = createDatabase(`${envConfig.production ? 'Production' : 'Staging'}ZtStoreline.db`, fillNew);
