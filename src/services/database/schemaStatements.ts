import { columnLists, listedTables, tableDefinitions } from './tableDefinitions';

const drop = (table: string) => `DROP TABLE IF EXISTS ${table}`;
const renew = (table: string, definition: string) => [drop(table), definition];
const addColumn = (table: string, column: string) => [`ALTER TABLE ${table} ADD COLUMN ${column}`];

const categoryColumns = columnLists.insert_categories.join(', ');
const copyCategories = (from: string, to: string) =>
  `INSERT INTO ${to} (${categoryColumns}) SELECT ${categoryColumns} FROM ${from}`;

/** The statements that create, change and drop tables. */
export const schemaStatements = {
  UPGRADE_CATEGORIES: [
    drop('temp_categories'),
    listedTables.temp_categories,
    copyCategories('categories', 'temp_categories'),
    'DROP TABLE categories',
    tableDefinitions.CREATE_CATEGORIES_TABLE,
    copyCategories('temp_categories', 'categories'),
    drop('temp_categories'),
  ],
  UPGRADE_LOCALITY: renew('locality', tableDefinitions.CREATE_LOCALITY_TABLE),
  CREATE_E_SERVICES: renew('e_services', tableDefinitions.CREATE_E_SERVICES_TABLE),
  CREATE_MESSAGES: renew('messages', tableDefinitions.CREATE_MESSAGES_TABLE),
  CREATE_TOKARA_TOPUP_OPTIONS: renew('topup_options', tableDefinitions.CREATE_TOPUP_LIST_TABLE),
  CREATE_MISSIONS: renew('missions', listedTables.missions),
  CREATE_SUKI: renew('suki', listedTables.suki),
  UPGRADE_SUKI: addColumn('suki', 'suki_id TEXT'),
  CREATE_FREQUENTLY_USED_BILLERS_TABLE: renew('frequently_used_billers', listedTables.frequently_used_billers),
  CREATE_BILLER_CATEGORIES: renew('billers_categories', tableDefinitions.CREATE_BILLERS_CATEGORIES_TABLE),
  CREATE_SUKI_BOOK: renew('suki_book', listedTables.suki_book),
  DROP_KEYWORD_SEARCH_RESULTS: [drop('keyword_search_results')],
  CREATE_TOKARA_TOPUP_CATEGORIES: renew('topup_categories', tableDefinitions.CREATE_TOPUP_CATEGORIES_TABLE),
  DROP_TOKARA_TOPUP_OPTIONS: [drop('topup_options')],
  CREATE_RECHARGE_TYPES: renew('recharge_types', listedTables.recharge_types),
  UPGRADE_CREDIT_SERVICES: addColumn('credit_service', 'is_enabled BOOLEAN'),
  CREATE_ESERVICE_TRANSACTIONS: renew('eservice_transactions', listedTables.eservice_transactions),
  DROP_PRODUCTS: [drop('products')],
  DROP_CUSTOM_LIST: [drop('dynamic_custom_list')],
  DROP_PROMOS: [drop('promos')],
  DROP_PINAKAMABENTA: [drop('pinakamabenta')],
  DROP_CONTENT_CARDS: [drop('contentcards')],
  DROP_RECOMMENDATIONS: [drop('recommendations')],
  DROP_MISSIONS: [drop('missions')],
  DROP_HOME_BANNERS: [drop('home_banners')],
  ADD_DISCLAIMER_CATEGORIES: addColumn('categories', 'disclaimer TEXT'),
  DROP_PROFILE: [drop('profile')],
  DROP_LAST_UPDATE_TIME: [drop('last_update_time')],
  ADD_ADDED_AT_CART: addColumn('cart', 'addedAt TEXT'),
  DROP_ESERVICES: [drop('e_services')],
  DROP_LEDRA: [drop('credit_service')],
  DROP_TOPUP_LIST: [drop('topup_categories')],
  DROP_RECHARGE_TYPES: [drop('recharge_types')],
  DROP_FREQUENTLY_USED_BILLERS: [drop('frequently_used_billers')],
  CREATE_CART: renew('cart', tableDefinitions.CREATE_CART_TABLE),
} as const satisfies Record<string, readonly string[]>;
