/**
 * The parts of each screen whose loading time is measured. A report joins the names of screen and part, such as
 * "MY_LEDRA.LEDRA_LIMIT".
 */
const groups = {
  ACCOUNT_OPTIONS: ['sevenAmAccountActivityPill'],
  ADD_SUKI_CUSTOMER: ['addSukiContactScreen'],
  ADD_SUKI_TRANSACTION: ['completeCreditTransactionSave', 'completeDebitTransactionSave'],
  ALL_CONTACTS_ACTIVITY: ['loadContactsFromPhone'],
  BILLER_CATEGORIES: ['banner', 'cashLoanEducation', 'frequentlyUsedBiller'],
  BILLER_PAYMENT_ACTIVITY: ['billerPaymentForm', 'BillsSukiList', 'getFormFieldsAPI'],
  BILLER_PAYMENT_PROCESSING_ACTIVITY: ['donePayBillOrderTransaction'],
  COMPLETE_STORE_PROFILE_ACTIVITY: ['completeStoreProfileAPI'],
  CONFIRM_SKU_DETAILS_ACTIVITY: ['confirmEServicSKUDetails'],
  CONTACT_US: ['SCREEN'],
  EDUCATIONAL_ACTIVITY: ['SCREEN1', 'SCREEN2'],
  E_KALYO_HISTORY: ['transactionDetails'],
  INFORMATIONAL_FLOW_QUESTIONS: ['informationalFlowQuestions'],
  INFORMATIONAL_THANKS_SCREEN: ['infromationalThanksScreen'],
  LEDRA_LIMITS_LOADING: ['IN_BACKGROUND', 'ON_APP_OPEN'],
  LINK_BANK_ACCOUNT: ['ACCOUNT_LINKING_SUCCESS', 'BANK_LOGIN_PAGE', 'BANK_SERVICE_UNAVAILABLE'],
  LOAD_ACTIVITY: ['mySukiCustomersList'],
  LOAD_REQUEST_PROCESSING_ACTIVITY: ['doneTelcoOrderTransaction'],
  MERCHANT_SELECTION: [
    'banner',
    'credit',
    'defaultProductList',
    'eVouchers',
    'flashSale',
    'gameBanner',
    'merchants',
    'nonEKalMissions',
    'recommendations',
    'sevenAmFlashSaleCarousel',
    'sukibook',
    'vouchers',
    'wallet',
  ],
  MESSAGES_ACTIVITY: ['messagesList'],
  MIRABO_PROMOS: [
    'miraboHowItWorks',
    'miraboInfo',
    'miraboPromosHome',
    'miraboPromoSelection',
    'miraboRedemptionFailed',
    'miraboRedemptionSuccess',
  ],
  MPIN_FLOW: ['CHANGE_PASSWORD', 'FORGOT_PASSWORD', 'SERVICE', 'TRY_AGAIN'],
  MY_ACTIVITY_DASHBOARD: ['recentActivitiesList', 'recentActivitiesListNextPage', 'shortcutsHeader'],
  MY_ACTIVITY_DETAILS: ['activityDetails'],
  MY_ACTIVITY_LIST: ['activitiesList', 'activitiesListNextPage'],
  MY_INSURANCE: [
    'myInsuranceBeneficiary',
    'myInsuranceConfirm',
    'myInsuranceDetails',
    'myInsuranceDOB',
    'myInsuranceName',
    'myInsuranceTerms',
  ],
  MY_LEDRA: ['LEDRA_BILL_BREAKDOWN', 'LEDRA_INSTALLMENT_BILL_SUMMARY', 'LEDRA_LIMIT', 'MY_LEDRA_DASHBOARD'],
  MY_TOKARA: [
    'tokaraTopUpConfirmationModal',
    'tokaraTopUpGamitAngBankTransfer',
    'tokaraTopUpKayShipper',
    'tokaraTopUpKayShipperDatesBottomSheet',
    'tokaraTopUpStatusScreen',
  ],
  ORDER_CANCELLATION: ['cancellationReasonsPopup', 'orderCancelledPopup'],
  ORDER_COMPLETE_ACTIVITY: ['orderPlaced', 'orderPlacedAPI'],
  ORDER_DASHBOARD_ACTIVITY: [
    'banners',
    'categoryList',
    'customList',
    'flashSale',
    'orderAgain',
    'sevenAmFlashSaleCarousel',
    'vouchers',
  ],
  ORDER_DELIVERY: ['free', 'next_day_available', 'no_next_day_available', 'normal', 'with_priority_fee'],
  OTP_VERIFICATION_ACTIVITY: ['OTPVerificationDone'],
  REMITTANCE_ACTIVITY: ['remittancePartnerSelection', 'remittanceRecieveCode', 'remittanceRecieveOrder'],
  REMITTANCE_PAYMENT_PROCESSING_ACTIVITY: ['doneRemittancePaymentTransaction'],
  REWARDS_ACTIVITY: ['REWARDS_LIST'],
  SCAN_QR_CODE: ['ActualQRScanTime', 'QRPHApplicationStatus'],
  SCAN_TO_PAY: ['PaymentErrorScreen', 'PaymentProcessingScreen'],
  SEARCH_BRAND_ACTIVITY: ['searchResults', 'searchSuggestionList', 'sevenAmSearchRecommendation'],
  SECURITY_QUESTIONS: ['SCREEN'],
  SERVICE_ITEMS_ACTIVITY: [
    'serviceItemsEWalletMerchants',
    'serviceItemsMerchants',
    'serviceItemsOnlineShoppingMerchants',
    'serviceItemsPayBillersList1',
    'serviceItemsPayBillersList2',
    'serviceItemsPayBillsCategoriesHeader',
    'serviceItemsWifiMerchants',
  ],
  SKU_ACTIVITY: ['skuListApi', 'vouchers'],
  SUKI_TRANSACTION_DETAILS: ['transactionDetailsScreen', 'transactionSaveSuccessDialog'],
  TOP_UP_REQUEST_PROCESSING_ACTIVITY: ['doneEWalletOrderTransaction'],
  TOP_UP_TOKARA: ['BANK_OTP_PAGE', 'TOPUP_SUCCESS'],
  VALURO: ['SEARCH_PRODUCTS'],
  VERIFY_ACTIVITY: ['VerifyAgentActivity', 'VerifyAgentConfirmActivity', 'VerifyAgentErrorActivity'],
  VOUCHERS_ACTIVITY: ['NearestVouchers'],
} as const;

const singles = [
  'ADD_ITEMS',
  'DELIVERY_DATES',
  'DONE_AUTHORIZATION',
  'FEATURED_CATEGORIES',
  'FEATURED_PRODUCTS_CAROUSEL',
  'FLASH_SALE_SKU_LIST',
  'ONLINE_CATEGORIES_LIST',
  'ORDER_HISTORY_ACTIVITY',
  'PROCESSING_SNACKBAR',
  'QUICK_LOAD',
  'RECOMMENDATIONS',
  'SAVE_SUKI',
  'SEVEN_AM_FLASH_SALE_SKU_LIST',
  'SEVEN_AM_FLASH_SALE_UPCOMING_DEALS',
  'SHOW_SAVE_SUKI_BTM_SHEET',
  'WHATS_NEW',
] as const;

type Names<Members extends readonly string[]> = { readonly [M in Members[number]]: string };
type Groups = { readonly [G in keyof typeof groups]: Names<(typeof groups)[G]> };

const named = <const Members extends readonly string[]>(group: string, members: Members) =>
  Object.fromEntries(members.map((member) => [member, `${group}.${member}`])) as Names<Members>;

/**
 * Returns an object that has a name for every possible id. A fixed list isn't possible, because the ids are only known
 * while the app runs.
 */
const byId = (group: string): Readonly<Record<string, string>> =>
  new Proxy({}, { get: (_, id) => `${group}.${String(id)}` });

export const ttiComponentNames = {
  ...(Object.fromEntries(Object.entries(groups).map(([group, members]) => [group, named(group, members)])) as Groups),
  ...(Object.fromEntries(singles.map((name) => [name, name])) as Names<typeof singles>),
  CASH_MANAGER: {
    ...named('CASH_MANAGER', ['CashManagerGuide', 'CashManagerIntro', 'CashManagerSurvey']),
    cashManagerHome: named('CASH_MANAGER.cashManagerHome', [
      'inputCashOnHand',
      'updateCashOnHand',
      'saveCashExpense',
      'editCashExpense',
      'getPreviousExpenses',
      'getFutureExpenses',
      'paginatePreviousExpenses',
      'paginateFutureExpenses',
    ]),
    salesReport: named('CASH_MANAGER.salesReport', ['firstView', 'refresh', 'previousPeriod', 'nextPeriod']),
  },
  /** A name for each option that `DateOption` shows. The key is the option's id. */
  PAYMENT_ACTIVITY: byId('PAYMENT_ACTIVITY'),
  /** A name for each type of e-service. The key is the type. */
  SELECT_TELCO_SKU_ACTIVITY: byId('SELECT_TELCO_SKU_ACTIVITY'),
  SIGN_UP_ACTIVITY: {
    ...named('SIGN_UP_ACTIVITY', ['captureImage', 'otherStoresQuestions', 'PersonalThanksModal', 'storeAddress2Form']),
    // These three names don't begin with "SIGN_UP_ACTIVITY".
    DeliveryAddress: 'DeliveryAddress',
    EditMapPin: 'EditMapPin',
    LocationConfirmation: 'LocationConfirmation',
  },
} as const;
