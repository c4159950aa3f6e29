const create = (table: string, ...columns: string[]) => `CREATE TABLE IF NOT EXISTS ${table} (${columns.join(', ')})`;
const texts = (...names: string[]) => names.map((name) => `${name} TEXT`);

const textKey = 'id VARCHAR(255) PRIMARY KEY';
const numberKey = 'id INTEGER PRIMARY KEY';
const counter = `${numberKey} AUTOINCREMENT`;

export const tableName = 'profile';
export const missions = 'missions';
export const suki = 'suki';
export const suki_book = 'suki_book';
export const merchants = 'merchants';
export const categories = 'categories';
export const products = 'products';
export const pinakamabenta = 'pinakamabenta';
export const promos = 'promos';
export const cart = 'cart';

const createCategories = (table: string) =>
  create(
    table,
    textKey,
    ...['merchant_id', 'name', 'namespace'].map((name) => `${name} VARCHAR(255)`),
    'image TEXT',
    "related_tags TEXT DEFAULT '[]'",
  );

/** The tables as the database file holds them. Flags are 0 or 1. Records and lists are JSON texts. */
export const tableDefinitions = {
  CREATE_PROFILE_TABLE: create(tableName, textKey, "value TEXT DEFAULT '{}'", 'access_token TEXT'),
  CREATE_RECENT_SEARCHES: create(
    'recent_searches',
    counter,
    'search_key VARCHAR(255)',
    'search_by VARCHAR(255)',
    'show_tokara_banner BOOLEAN DEFAULT 0',
    "search_ids TEXT DEFAULT ''",
  ),
  CREATE_LAST_UPDATE_TIME_TABLE: create('last_update_time', textKey, 'last_update_time TEXT'),
  CREATE_WALLETS: create('wallets', counter, ...texts('tokara', 'paylater')),
  CREATE_HOME_BANNERS_TABLE: create(
    'home_banners',
    textKey,
    ...texts('banner_url', 'created_at', 'is_deleted', 'is_specific', 'name', 'priority', 'screen_id', 'screen_params'),
    ...texts('screen_type', 'segment_updated_at', 'type', 'updated_at', 'version', 'start_date', 'end_date'),
    ...texts('location_names'),
  ),
  CREATE_DYNAMIC_CUSTOM_LIST_TABLE: create(
    'dynamic_custom_list',
    textKey,
    ...texts('name', 'photo'),
    ...['priority', 'banner', 'description', 'borderColor'].map((name) => `${name} TEXT DEFAULT ''`),
    "mother_products TEXT DEFAULT '[]'",
    'start_time VARCHAR(255)',
    'end_time VARCHAR(255)',
  ),
  CREATE_MERCHANTS_TABLE: create(
    merchants,
    textKey,
    'code VARCHAR(255)',
    'name TEXT',
    "substitute_name TEXT DEFAULT ''",
    "substitute_image TEXT DEFAULT ''",
    ...texts('description', 'image'),
    'earliest_delivery_day VARCHAR(255)',
    'minimum_order FLOAT DEFAULT 0',
    'shipping_fee FLOAT DEFAULT 0',
    'credit_service_key TEXT',
  ),
  CREATE_CATEGORIES_TABLE: createCategories(categories),
  CREATE_PRODUCTS_TABLE: create(
    products,
    textKey,
    ...texts('product_template_id', 'merchant_id', 'warehouse_product_id', 'fulfiller_reference_id', 'brand_name'),
    ...texts('brand_image', 'image', 'display_name', 'trade_name', 'unit_measure'),
    'price FLOAT',
    ...texts('format', 'size'),
    'is_available BOOLEAN',
    'is_single BOOLEAN',
    ...texts('wholesale_items', 'tags', 'mother_product_id', 'meta'),
    'is_new BOOLEAN',
    'points_rate FLOAT',
    ...texts('volume', 'variant_name'),
    'order_count INTEGER DEFAULT 0',
    ...texts('fmcg_category_id', 'fmcg_brand_id', 'fmcg_sub_category_id'),
    'is_disabled BOOLEAN DEFAULT 0',
    'max_qty INTEGER DEFAULT 0',
    'IsAvailableFromHidePromo BOOLEAN DEFAULT 0',
    'substitutes TEXT',
    'is_preloaded BOOLEAN',
    'is_recommended BOOLEAN',
  ),
  CREATE_PINAKAMABENTA_TABLE: create(pinakamabenta, textKey, 'priority TEXT'),
  CREATE_PROMOS_TABLE: create(
    promos,
    textKey,
    'motherProductId VARCHAR(255)',
    'rule_type VARCHAR(255)',
    'metric VARCHAR(255)',
    'target_value FLOAT DEFAULT 0',
    'promotion_id VARCHAR(255)',
    ...texts('name', 'description', 'display_start_time', 'display_end_time', 'price_start_time', 'price_end_time'),
    ...texts('status', 'supplier_id', 'max_budget', 'is_deleted', 'created_by', 'created_at', 'updated_at'),
    ...texts('campaign_status', 'promo_type', 'rebate_type', 'rebate_value', 'per_store_limit', 'voucher_code'),
    ...texts('redirection_link', 'voucher_value', 'voucher_description', 'voucher_details', 'voucher_image'),
    ...texts('voucher_banner_image', 'rule_id', 'criteria', 'applicable_ids', 'rule_operator', 'rules_operator'),
    ...texts('rule_description', 'rule_progress_bar', 'rule_redirection_link', 'reward_metric', 'max_discount'),
  ),
  CREATE_CART_TABLE: create(
    cart,
    textKey,
    'merchant_id VARCHAR(255)',
    'quantity INTEGER',
    "product_info TEXT DEFAULT '{}'",
    'addedAt TEXT',
    'amount FLOAT DEFAULT 0',
  ),
  CREATE_LOCALITY_TABLE: create(
    'locality',
    textKey,
    ...texts('barangay_value', 'city_value', 'province_value', 'is_deleted', 'is_serviceable'),
  ),
  CREATE_E_SERVICES_TABLE: create('e_services', numberKey, ...texts('serviceName', 'serviceResponse')),
  CREATE_MESSAGES_TABLE: create(
    'messages',
    textKey,
    ...texts('category', 'campaign_name', 'subject', 'schedule', 'created_at', 'updated_at', 'text', 'redirect_to'),
    ...texts('cta_button_text', 'image', 'file', 'inbox_params', 'is_read'),
  ),
  CREATE_TOPUP_LIST_TABLE: create(
    'topup_options',
    ...texts('heading', 'subheading', 'imageSource'),
    'navigateToSubmitProf BOOLEAN',
    ...texts('topUpTitle', 'instructions1', 'boldInstructions', 'instructions2', 'icon_color'),
  ),
  CREATE_TOPUP_CATEGORIES_TABLE: create(
    'topup_categories',
    'categoryId INT PRIMARY KEY',
    'categoryIsEnabled BOOLEAN',
    ...texts('categorySubHeading', 'categoryTitle', 'options', 'imageSource', 'iconColor'),
  ),
  CREATE_BILLERS_CATEGORIES_TABLE: create(
    'billers_categories',
    numberKey,
    ...texts('name', 'image'),
    'biller_order INTEGER',
  ),
} as const;

/** More table definitions. Only `schemaStatements` uses them. */
export const listedTables = {
  temp_categories: createCategories('temp_categories'),
  missions: create(
    missions,
    textKey,
    'earned_points FLOAT DEFAULT 0',
    'target_points FLOAT DEFAULT 0',
    ...texts('status', 'due_date', 'created_at', 'name', 'slug', 'details', 'description', 'image', 'redirect'),
    ...texts('rewardName', 'rewardDescription', 'rewardImage', 'value', 'metric'),
    "rewardOptions TEXT DEFAULT '[]'",
    'start_date TEXT',
    'forTierUp FLOAT DEFAULT 0',
    "meta TEXT DEFAULT ''",
    'classification VARCHAR(255)',
    'user_limit INTEGER',
    'is_fully_claimed BOOLEAN',
  ),
  suki: create(suki, textKey, ...texts('phone_number', 'first_name', 'last_name', 'suki_id', 'active_services')),
  suki_book: create(suki_book, textKey, ...texts('mobile_number', 'first_name', 'last_name')),
  recharge_types: create(
    'recharge_types',
    'id INT PRIMARY KEY',
    'is_active BOOLEAN',
    ...texts('description', 'name', 'updated_at'),
    ...['max_limit', 'min_limit', 'processing_fee'].map((name) => `${name} DOUBLE`),
  ),
  eservice_transactions: create(
    'eservice_transactions',
    counter,
    ...texts('serviceName', 'payload', 'phone_number'),
    'timestamp INTEGER',
    'status TEXT',
    'is_seen INTEGER',
  ),
  frequently_used_billers: create(
    'frequently_used_billers',
    'biller_id TEXT PRIMARY KEY',
    'total_count INTEGER DEFAULT 0',
    'last_transaction_time TEXT',
  ),
} as const;

/** The columns of each INSERT statement, in their order. */
export const columnLists = {
  insert_products: [
    'id',
    'product_template_id',
    'merchant_id',
    'warehouse_product_id',
    'fulfiller_reference_id',
    'brand_name',
    'brand_image',
    'image',
    'display_name',
    'trade_name',
    'unit_measure',
    'price',
    'format',
    'size',
    'is_available',
    'is_single',
    'wholesale_items',
    'tags',
    'mother_product_id',
    'meta',
    'is_new',
    'points_rate',
    'volume',
    'variant_name',
    'order_count',
    'fmcg_category_id',
    'fmcg_brand_id',
    'fmcg_sub_category_id',
    'is_disabled',
    'max_qty',
    'IsAvailableFromHidePromo',
    'is_preloaded',
    'is_recommended',
    'substitutes',
  ],
  insert_merchants: [
    'id',
    'code',
    'name',
    'substitute_name',
    'substitute_image',
    'description',
    'image',
    'earliest_delivery_day',
    'minimum_order',
    'shipping_fee',
    'user_link',
    'banners',
    'credit_service_key',
    'is_default',
    'redirect_url',
  ],
  insert_categories: ['id', 'merchant_id', 'name', 'namespace', 'image', 'related_tags'],
} as const;
