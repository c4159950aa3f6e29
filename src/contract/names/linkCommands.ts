/**
 * Links into the app: the path of each link, and the command that it runs. Never change a path, because the back end
 * writes these paths into messages, banners and campaigns. Write links with "_", because most links from outside don't
 * work with "-".
 */
export const linkCommands = {
  home: 'navigateToProductHome',
  merchant_selection: 'navigateToMerchantSelection',

  // Products and cart
  app_link: 'sku',
  add_to_cart: 'navigateAddToCart',
  cart: 'navigateToOrderPerMerchant',
  merchant: 'navigateByMerchantId',
  merchant_listing: 'navigateToMerchantListing',
  category: 'navigateToCategoryId',
  product_categories: 'navigateToProductCategories',
  brand: 'navigateToBrandId',
  custom_list: 'navigateToCustomList',
  product: 'navigateToProductScreen',
  search: 'navigateToProductListByDisplayName',
  seven_am_deals: 'navigateToSevenAmDeals',
  flash_sale: 'navigateToFlashSale',
  promo_items: 'navigateToPromoItems',
  pinakamabenta: 'navigateToPinakamabenta',
  super_deals: 'navigateToSuperDealsList',
  vouchers: 'navigateToVoucherList',

  // E-services
  services: 'navigateToEServiceScreen',
  services_telco: 'navigateToTelco',
  services_bill_payments: 'navigateToBillers',
  services_wallet: 'navigateToWallets',
  services_digital_provider: 'navigateToDigitalProviders',
  gaming_pins: 'navigateToGamingPins',
  remittance: 'navigateToRemittance',
  online_shopping: 'navigateToOnlineMerchants',
  express: 'navigateToExpressScreen',

  // Wallet, credit and suppliers
  wallet_summary: 'navigateToWalletSummaryActivity',
  tokara_history: 'navigateToTokaraHistory',
  tokara_top_up: 'navigateToTokaraTopUp',
  credit_summary: 'navigateToCreditSummaryActivity',
  credit_limit: 'navigateToRequestCreditLimit',
  ledra_education: 'navigateToLedraEducation',
  ledra_user_agreement: 'navigateToLedraUserAgreement',
  pay_suppliers: 'navigateToPayOutboundMerchantList',
  pay_supplier_education: 'navigateToPaySupplierEducation',
  qrph: 'navigateToQRPH',
  qrph_education: 'navigateToQrphEducation',
  collector: 'navigateToQRDetails',
  verify_personnel: 'navigateToVerifyBrivoPersonnel',

  // Activities and messages
  activities: 'navigateToActivities',
  order: 'navigateToAccountOrder',
  duridu_history: 'navigateToDUriduHistory',
  transaction: 'navigateToTransactionDetails',
  messages: 'navigateToMessagesHome',
  chat: 'navigateToChatHome',

  // Account and store
  account: 'navigateToAccountHome',
  account_details: 'navigateToMyAccountDetailsScreen',
  upgrade_to_silver: 'navigateToSilverUpgradeEducationScreen',
  loyalty: 'navigateToMyLoyaltyStatus',
  insurance: 'navigateToMyInsurance',
  rewards: 'navigateToRewardsList',
  contact_us: 'navigateToContactUs',
  suki_book: 'navigateToSukiBook',
  suki_credit: 'navigateToSukiCredit',
  cash_manager: 'navigateToCashManagerHome',
  mirabo: 'navigateToMiraboHome',
  valurohome: 'navigateToValuroHome',
  theme: 'SetTheme',
} as const;

export type LinkCommandKey = keyof typeof linkCommands;
export type LinkCommandName = (typeof linkCommands)[LinkCommandKey];

export const isLinkCommand = (key: string): key is LinkCommandKey => Object.hasOwn(linkCommands, key);

/** Parameters that the URL of a link can have. */
export const linkParameters = [
  'id',
  'category',
  'query',
  'merchant_id',
  'source',
  'subcat_id',
  // Only links with the path `app_link` use the parameters below.
  'category_id',
  'product',
  'brand_id',
] as const;
export type LinkParameter = (typeof linkParameters)[number];

/** Turns the path of a link, or the name of a screen, into a key of `linkCommands`. */
export const getModifiedDeeplinkPath = (path: string) => path.replaceAll('/', '').replaceAll('-', '_').toLowerCase();
