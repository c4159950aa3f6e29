import type { BankAccountState } from '@/contract/banks';
import type { JsonText } from './values';

export interface LinkedBankAccount {
  id: number;
  la_id: string;
  lat_id: string;
  payment_method_id: string;
  status: BankAccountState;
  /** An `AccountInfo`. */
  account_info: JsonText;
  /** The id of the bank. */
  xendit_source_id: number;
  xendit_customer_id: number;
}

export interface AccountInfo {
  /** The account number. */
  account_details?: string;
  account_type?: string;
}

/** The bank account from which the owner pays, with the texts that the app shows for it. */
export interface SelectedBankAccount extends LinkedBankAccount {
  /** The bank's name with the account number. */
  name?: string;
  nameWithAccountType?: string;
  image?: string;
}

/** The store's record at the service that links accounts. If it has no id, the service doesn't know the store yet. */
export interface BankCustomer {
  customer_id?: number | string;
  given_names?: string;
  surname?: string;
}

export interface LinkedBankAccounts {
  accounts: readonly LinkedBankAccount[];
  customer?: BankCustomer;
}

/** A way to pay through a bank. */
export interface BankPaymentOption {
  provider: { id: number; name: string; type: string; is_enabled: boolean };
  source: {
    id: number;
    name: string;
    is_enabled: boolean;
    category_id: number;
    category: { id: number; name: string };
    image_source: string;
    max_amount: number;
    min_amount: number;
  };
  is_enabled: boolean;
}

/** A bank, as the service that links accounts sends it. */
export interface BankSource {
  id: number;
  channel_code: string;
  /** A heading and its steps, as "How to link|1. Sign in.|2. Agree." */
  instructions: string;
  /** The `source.id` of the bank's payment option. */
  source_id: number;
  is_visible: boolean;
  display_order: number;
}

/** A bank that can be linked, with the data of its payment option. */
export interface ProviderBank extends BankSource {
  provider_id?: number;
  is_enabled: boolean;
  source: Partial<BankPaymentOption['source']>;
  provider: Partial<BankPaymentOption['provider']>;
}

/**
 * `authorizer_url` is the bank's page on which the owner allows the app to use the account. At the end, that page opens
 * one of the other two URLs.
 */
export interface BankLogin {
  authorizer_url: string;
  success_redirect_url: string;
  failure_redirect_url: string;
}
