/** Shortcuts of the services header that are no e-services. */
export const SERVICES_HEADERS_ITEMS = {
  Tokara: 'tokara',
  BrivoQRPH: 'brivo_qrph',
  Order: 'order',
  PayOutbound: 'pay_outbound',
  MORE: 'more',
} as const;

/** Fields of forms that the app treats in a way of their own. */
export const FormFieldType = {
  AMOUNT: 'amount',
  DATE: 'date',
  END_CONSUMER_PHONE_NUMBER: 'end_consumer_phone_number',
  REFERENCE_NUMBER: 'referenceNumber',
  TO_ACCOUNT_ID: 'to_account_id',
} as const;

/** The kind of billers that are suppliers, and the key under which their list is kept. */
export const brivo = 'BRIVO';
export const BILLER_TYPE_BRIVO = brivo;
export const BILLERS_BY_TYPE = 'billersByType';

export const ONLINE_SHOPPING_MERCHANT = { Lazada: 'Lazada', Shopee: 'Shopee' } as const;
export const MERCHANT_REDIRECT_TYPE = { APP: 'APP' } as const;

/** The kinds of providers that sell load and the like. */
export const telcoCategories = { TELCO: 'TELCO', GAMING: 'GAMING', SUBSCRIPTION: 'SUBSCRIPTION' } as const;

/** Tiles among the services that open something else. */
export const serviceNames = { MIRABO_PROMOS: 'Mirabo Promos', SUKI_BOOK: 'Zoda Book' } as const;

/** How a field of a biller's form is filled in. */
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
