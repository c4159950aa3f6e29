/** Buttons in the services bar of the home screen, except those for e-services. */
export const SERVICES_HEADERS_ITEMS = {
  Tokara: 'tokara',
  BrivoQRPH: 'brivo_qrph',
  Order: 'order',
  PayOutbound: 'pay_outbound',
  MORE: 'more',
} as const;

/** Form fields that have their own rules in the app. */
export const FormFieldType = {
  AMOUNT: 'amount',
  BILLER_PHONE_NUMBER: 'biller_phone_number',
  DATE: 'date',
  END_CONSUMER_PHONE_NUMBER: 'end_consumer_phone_number',
  PASS_ON: 'pass_on_cost',
  RECEIVER_MOBILE_NUMBER: 'receiver_mobile_number',
  REFERENCE_NUMBER: 'referenceNumber',
  SENDER_MOBILE_NUMBER: 'sender_mobile_number',
  TO_ACCOUNT_ID: 'to_account_id',
  TOTAL_AMOUNT: 'total_amount',
  VALIDATION_TOKEN: 'validation_token',
} as const;

/** The type of the billers that the app lists as suppliers. */
export const brivo = 'BRIVO';
export const BILLER_TYPE_BRIVO = brivo;
/** @public */
export const BILLERS_BY_TYPE = 'billersByType';

/**
 * Kinds of suppliers. Each kind has its own section in the list: `popular` for suppliers near the store, `outbound` for
 * other suppliers, and `brivo` for billers.
 */
export const SupplierTypes = { popular: 'popular', outbound: 'outbound', brivo } as const;

export const ONLINE_SHOPPING_MERCHANT = { Lazada: 'Lazada', Shopee: 'Shopee' } as const;
export const MERCHANT_REDIRECT_TYPE = { APP: 'APP' } as const;

export const telcoCategories = { TELCO: 'TELCO', GAMING: 'GAMING', SUBSCRIPTION: 'SUBSCRIPTION' } as const;

/** On the e-services screen, the tiles with these names open another part of the app. */
export const serviceNames = { MIRABO_PROMOS: 'Mirabo Promos', SUKI_BOOK: 'Zoda Book' } as const;

/** Kinds of fields in a biller's form. */
export const DynamicViewType = {
  Text: 'text',
  Radio: 'radio',
  Spinner: 'spinner',
  DatePicker: 'datepicker',
  Calendar: 'calendar',
  Phone: 'phone',
  Number: 'number',
  Checkbox: 'checkbox',
  Image: 'image',
} as const;

/** The ids of the mobile networks on the home screen, in the sequence in which they appear. */
export const quickLoadProviderIds: readonly number[] = [1, 2, 3];

/** Ways to pay for an e-service: coins or store credit. */
export const paymentModeCodes = { TOKARA: 'PMORA', LEDRA: 'VLORA' } as const;

export const receiptChannels = { SMS: 'SMS', EMAIL: 'EMAIL' } as const;

/** Lists of the payments that the store has made for its customers. */
export const TransactionBookType = {
  TELCO_BOOK: 'TELCO_BOOK',
  BILLS_BOOK: 'BILLS_BOOK',
  WALLETS_BOOK: 'WALLETS_BOOK',
} as const;

/** States of a registration for the free insurance. */
export const registration_status = { ACTIVE: 'ACTIVE', PENDING: 'PENDING' } as const;
