/** Paths of the service that lists what a store has ordered, paid and received. */
export const ACTIVITIES_PATHS = {
  categories: 'categories',
  activities: 'activities',
  activity: 'activity',
} as const;

/** Path of the service that has the tax receipts of deliveries. */
export const INVOICE_URL_ENDPOINT = 'tax-receipt';

/** Parameters of the request for activities. With them, the service sends only the activities that match the filter. */
export const ACTIVITY_FILTER_FIELDS = { searchText: 'search_str', filterType: 'filter_type' } as const;

/** The service's names for the kinds of activities. */
export const ACTIVITY_CATEGORY_CAMELCASE_NAMES = {
  myOrders: 'myOrders',
  myDUridu: 'myDUridu',
  supplierPayments: 'supplierPayments',
  myTokara: 'myTokara',
  myLedra: 'myLedra',
  dashBoard: 'dashBoard',
} as const;

/** Actions that an activity can offer to the owner. */
export const ACTIVITY_ACTION_KEYS = { report_issue: 'report_issue', view_receipt: 'view_receipt' } as const;

/** Screens to which a button in an activity's details can lead. */
export const ACTIVITY_SECTION_ACTIONS = { VIEW_WALLET: 'view_wallet', VIEW_BILLS: 'view_bills' } as const;

/** Pictures of ways to pay. A template can use these names instead of a picture's URL. */
export const ACTIVITY_ICON_KEYS = {
  brivoWallet: 'brivo_wallet',
  ledra: 'ledra',
  ledraCredit: 'ledra_credit',
  tokara: 'tokara',
} as const;

/** States of the steps of an activity. If a step isn't reached yet, its state is its number. */
export const ACTIVITY_STEP_KEYS = {
  DONE: 'done',
  CURRENT: 'current',
  FAILED: 'failed',
  SECOND: '2',
  THIRD: '3',
  FOURTH: '4',
} as const;
