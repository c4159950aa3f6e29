/** Paths of the service that lists what a store has ordered, paid and received. */
export const ACTIVITIES_PATHS = {
  categories: 'categories',
  activities: 'activities',
  activity: 'activity',
} as const;

/** Its names for the kinds of activities. */
export const ACTIVITY_CATEGORY_CAMELCASE_NAMES = {
  myOrders: 'myOrders',
  myDUridu: 'myDUridu',
  supplierPayments: 'supplierPayments',
  myTokara: 'myTokara',
  myLedra: 'myLedra',
  dashBoard: 'dashBoard',
} as const;
