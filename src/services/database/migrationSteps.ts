import { databaseVersionKey, storageKeys } from '@/contract/names/storageKeys';
import type { ProfileRecord } from '@/contract/records/profile';
import { keyValueStore } from '@/core/keyValueStore';
import { nativeBridge } from '@/core/nativeBridge';
import { getRefreshToken } from '@/core/session/tokens';
import { envConfig } from '@/core/settings/envConfig';
import { describeProfile } from '@/core/values/profile';
import { dbConfig, oldDbConfig } from './databases';
import { sqlSelectAllLastUpdateTime, sqlSelectFrequentlyUsedBillers } from './listQueries';
import { sqlSelectProfile, ztStorelineSelectProfile } from './profileQueries';
import { alterTable } from './sqliteDatabase';
import type { ResultRecord } from './sqlResultHelpers';

const { CONTACT_NO, FMCG_ACCOUNT_ID, FMCG_STORE_ID, FREQUENTLY_USED_BILLERS, IS_NEW_REFRESH_TOKEN } = storageKeys;
const { IS_UPDATES, LEDRA_ON_BOARDING, MESSAGES_LAST_UPDATED_AT_APP, PROFILE } = storageKeys;

type Schema = typeof import('./schema');

/**
 * Gives the rows of a table. A missing table counts as empty. Any other failure is thrown, so that no table is dropped
 * before its rows were read.
 */
const read = async <T>(reading: Promise<ResultRecord<T>>): Promise<T> => {
  const { error, message = '', results } = await reading;
  if (error && !/no such table/i.test(message)) throw new Error(message);
  return results;
};

/** Stores a value from a table, unless it is empty. It throws if that fails, so that the table isn't dropped. */
const store = (key: string, value: unknown) => {
  if (!value || value === '{}') return;
  keyValueStore.set(key, value);
  if (keyValueStore.get(key) !== value) throw new Error(`${key} can't be stored`);
};

const adopt = (key: string, value: unknown) => {
  if (!keyValueStore.get(key)) store(key, value);
};

/**
 * Copies a value out of the database. After an interrupted upgrade, the app may already have stored a newer value. That
 * value stays.
 */
const move = (key: string, value: unknown) => (keyValueStore.get(databaseVersionKey) ? adopt : store)(key, value);

/**
 * The steps of an upgrade, by the version that each one leads to. A step returns the statements that change the tables.
 * It must be able to run twice, because an interrupted step starts again.
 */
export const migrationSteps: Readonly<Record<number, (schema: Schema) => Promise<readonly string[]>>> = {
  7: async () => {
    const { value, access_token } = await read(ztStorelineSelectProfile());
    adopt(envConfig.ACCCESS_TOKEN, access_token);
    adopt(envConfig.PROFILE_DETAILS, value);
    if (access_token) adopt(PROFILE, value);
    return [];
  },

  33: async () => {
    // Read the values and store them again, so that each missing value becomes an empty text.
    keyValueStore.multiSet(keyValueStore.multiGet([FMCG_ACCOUNT_ID, FMCG_STORE_ID, IS_UPDATES]));
    return [];
  },

  38: async ({ schemaStatements }) => [
    ...schemaStatements.DROP_KEYWORD_SEARCH_RESULTS,
    ...schemaStatements.DROP_PRODUCTS,
    ...schemaStatements.DROP_PROMOS,
    ...schemaStatements.DROP_CONTENT_CARDS,
    ...schemaStatements.DROP_CUSTOM_LIST,
    ...schemaStatements.DROP_PINAKAMABENTA,
  ],

  40: async () => {
    const { account } = describeProfile(keyValueStore.getJSONObject<ProfileRecord>(PROFILE)).fmcg_profile;
    move(CONTACT_NO, account?.store?.contact_no);
    return [];
  },

  41: async () => {
    if (getRefreshToken()) keyValueStore.set(IS_NEW_REFRESH_TOKEN, true);
    return [];
  },

  49: async ({ schemaStatements }) => {
    nativeBridge.nativeGetMessagesLastUpdatedAt((time) => {
      // `time` says when the messages were last updated. If it arrives after the upgrade has ended, don't store it.
      // Otherwise, the app would fetch only newer messages, but it has to fetch all of them again.
      const isLate = keyValueStore.get(databaseVersionKey) === envConfig.SQLITE_PRAGMA_USER_VERSION;
      if (time && !isLate) keyValueStore.set(MESSAGES_LAST_UPDATED_AT_APP, time);
    });
    await alterTable({ upgrade_query: schemaStatements.ADD_DISCLAIMER_CATEGORIES });
    move(PROFILE, await read(sqlSelectProfile()));
    return schemaStatements.DROP_PROFILE;
  },

  50: async ({ schemaStatements }) => {
    const times = await read(sqlSelectAllLastUpdateTime());
    if (Array.isArray(times)) for (const { id, last_update_time } of times) move(String(id), last_update_time);
    return schemaStatements.DROP_LAST_UPDATE_TIME;
  },

  55: async ({ schemaStatements }) => {
    keyValueStore.set(LEDRA_ON_BOARDING, false);
    return [
      ...schemaStatements.DROP_LEDRA,
      ...schemaStatements.DROP_TOPUP_LIST,
      ...schemaStatements.DROP_RECHARGE_TYPES,
    ];
  },

  56: async ({ schemaStatements }) => {
    const billers = await read(sqlSelectFrequentlyUsedBillers());
    move(FREQUENTLY_USED_BILLERS, JSON.stringify(billers.map(({ biller_id }) => biller_id)));
    return schemaStatements.DROP_FREQUENTLY_USED_BILLERS;
  },

  57: async ({ renewTables, schemaStatements }) => {
    await dbConfig.transaction(renewTables);
    // The first step has copied the profile from the old file. Delete the file, because its token must not stay
    // readable.
    await oldDbConfig.remove();
    return [
      ...schemaStatements.DROP_RECOMMENDATIONS,
      ...schemaStatements.DROP_MISSIONS,
      ...schemaStatements.DROP_HOME_BANNERS,
      ...schemaStatements.DROP_ESERVICES,
      ...schemaStatements.DROP_TOKARA_TOPUP_OPTIONS,
    ];
  },
};
