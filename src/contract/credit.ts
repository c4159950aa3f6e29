/** What a credit limit holds for. */
export const LedraServiceTypes = { OVERALL: 'OVERALL', SERVICE_GROUP: 'SERVICE_GROUP', SERVICE: 'SERVICE' } as const;

/** Ids of the credit lines, compared as texts. */
export const LedraServiceTypeIds = {
  SERVICE_TYPE_VUDARUR: '1',
  SERVICE_TYPE_DURIDU: '2',
  SERVICE_TYPE_CASHLOAN: '3',
  SERVICE_TYPE_BUSINESS_LOAN: '4',
} as const;

/** Where the introduction to store credit was opened. */
export const LEDRA_ONBOARDING_SOURCES = {
  BORROW: 'borrow',
  DEEPLINK: 'deeplink',
  MY_LEDRA: 'my_ledra',
  ORDER_HOME: 'order_home',
  PAY_LANDING: 'pay_landing',
  PAY_SUPPLIER: 'pay_supplier',
  PAYMENT: 'payment',
  SCAN_TO_PAY: 'scan_to_pay',
  WALLET_BAR: 'wallet_bar',
} as const;

/** How the fee of a credit option is counted. */
export const LedraInterestTypes = { PERCENTAGE: 'PERCENTAGE', PESO: 'PESO' } as const;
