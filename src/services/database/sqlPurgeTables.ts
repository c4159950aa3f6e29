import { isOldCartMovedKey } from '@/contract/names/storageKeys';
import { keyValueStore } from '@/core/keyValueStore';
import { envConfig } from '@/core/settings/envConfig';
import type { SqlValue } from '@/platform/storage/database';
import { dbConfig, oldDbConfig } from './databases';
import { failure, success } from './sqlResultHelpers';

/** Tables in which only some rows are deleted, each with the condition for these rows. */
const parts: Record<string, readonly [condition: string, ...values: SqlValue[]]> = {
  categories: ['merchant_id = ?', envConfig.ZT_DEFAULT_MERCHANT_ID],
  products: ['is_preloaded != 1'],
};

const purged = [
  'profile',
  'last_update_time',
  'home_banners',
  'dynamic_custom_list',
  'recent_searches',
  'wallets',
  'merchants',
  'categories',
  'products',
  'pinakamabenta',
  'promos',
  'cart',
  'e_services',
  'messages',
  'credit_service',
  'billers_categories',
  'frequently_used_billers',
  'topup_categories',
  // Delete the customers and sales, too, because the next owner must not see them.
  'suki',
  'suki_book',
  'eservice_transactions',
];

/** Empties the tables of the account. Rows that came with the app stay. */
export const sqlPurgeTables = async () => {
  // This key stops a later upgrade from copying the old cart into the app. So the next owner doesn't get this cart,
  // even if it can't be deleted below.
  keyValueStore.set(isOldCartMovedKey, true);
  try {
    // Delete the old file, because it may still contain the owner's token. With this token, an interrupted upgrade
    // would sign the owner in again.
    await oldDbConfig.remove().catch(() => {});
    await dbConfig.transaction(async (run) => {
      const places = purged.map(() => '?').join(', ');
      const { rows } = await run(`SELECT name FROM sqlite_master WHERE type = 'table' AND name IN (${places})`, purged);
      for (const { name } of rows) {
        const [condition, ...values] = parts[String(name)] ?? ['true'];
        await run(`DELETE FROM ${name} WHERE ${condition}`, values).catch(() => {});
      }
    });
    return success({ status: 'ok' } as const, 'sqlPurgeTables');
  } catch (error) {
    return failure(error, { status: 'fail' } as const);
  }
};
