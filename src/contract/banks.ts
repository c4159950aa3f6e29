/** Fields of linked accounts, of the banks that can be linked, and of the requests that link them. */
export const FIELDS = {
  ID: 'id',
  NAME: 'name',
  SOURCE: 'source',
  SOURCE_ID: 'source_id',
  IMAGE_SOURCE: 'image_source',
  INSTRUCTIONS: 'instructions',
  IS_ENABLED: 'is_enabled',
  IS_VISIBLE: 'is_visible',
  DISPLAY_ORDER: 'display_order',
  PROVIDER: 'provider',
  PROVIDER_ID: 'provider_id',
  CHANNEL_CODE: 'channel_code',
  STATUS: 'status',
  ACCOUNT_INFO: 'account_info',
  XENDIT_SOURCE_ID: 'xendit_source_id',
  XENDIT_ACCOUNT_ID: 'xendit_account_id',
  CUSTOMER: 'customer',
  CUSTOMER_ID: 'customer_id',
  // The app adds these two fields to the account that will pay.
  NAME_WITH_ACCOUNT_TYPE: 'nameWithAccountType',
  IMAGE: 'image',
} as const;

/** States of a linked bank account. If the account has expired, the owner can link it again. */
export const BANK_ACCOUNT_STATES = { ACTIVE: 'ACTIVE', EXPIRED: 'INACTIVE', PENDING: 'PENDING' } as const;
export type BankAccountState = (typeof BANK_ACCOUNT_STATES)[keyof typeof BANK_ACCOUNT_STATES];

/** Ids of the companies through which the owner can link a bank account. */
export const AVAILABLE_PROVIDERS = { XENDIT: 1 } as const;

/**
 * Banks whose page is too large for a phone. The app makes their page smaller. The value is the bank's `source.name`.
 */
export const BANKS = { CHINABANK: 'China Bank' } as const;
