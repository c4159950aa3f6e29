/** A credit limit is for all services, for a group of services, or for a single service. */
export const LedraServiceTypes = { OVERALL: 'OVERALL', SERVICE_GROUP: 'SERVICE_GROUP', SERVICE: 'SERVICE' } as const;

/** Ids of the credit lines. Each credit line has its own limit and is for certain purchases or loans. */
export const LedraServiceTypeIds = {
  SERVICE_TYPE_VUDARUR: '1',
  SERVICE_TYPE_DURIDU: '2',
  SERVICE_TYPE_CASHLOAN: '3',
  SERVICE_TYPE_BUSINESS_LOAN: '4',
} as const;

/** The parts of the app from which the owner can open the introduction to store credit. */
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

/** The fee for store credit, called "interest" here, is a percentage or a fixed amount in pesos. */
export const LedraInterestTypes = { PERCENTAGE: 'PERCENTAGE', PESO: 'PESO' } as const;

/** Store credit is paid back at once, or in parts. */
export const LedraCreditTypes = { REGULAR: 'regular', INSTALLMENT: 'installment' } as const;
export const LedraCreditTypeIds = { REGULAR: 1, INSTALLMENT: 2 } as const;

/** The key of the credit line for cash loans. */
export const CASH_LOAN_SERVICE_KEY = 'cash_loans';

/** The id of the current bill. New purchases with store credit are added to this bill. */
export const RUNNING_BILL_ID = -1;

/** The name of the line with the late fee on a bill. */
export const LATE_FEE_SERVICE_NAME = 'late_fee';

/** How often an installment is due. Any other value than "WEEKLY" means monthly. */
export const BILLING_PERIODS = { WEEKLY: 'WEEKLY', MONTHLY: 'MONTHLY' } as const;

/** The status of a bill while the owner's payment on the bank's page isn't finished. */
export const PAYMENT_CONFIRMATION_PENDING = 'PAYMENT_CONFIRMATION_PENDING';

/** Purposes of a payment from a bank account. */
export const PaymentTypes = { CREDIT_CLEARANCE: 'CREDIT_CLEARANCE' } as const;

/** The error code if the owner asks for a higher limit too early. */
export const COOLING_PERIOD_ERROR_CODE = 9026;

/** Kinds of forms for reporting a problem with store credit. */
export const issueTypes = { DETAILS: 'details', GENERIC: 'generic', TRANSACTIONS: 'transactions' } as const;
