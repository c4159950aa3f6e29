import type { Numeric } from './values';

/** A supplier whom the store pays by QR code. A supplier that delivers orders is a `MerchantRecord`. */
export interface SupplierRecord {
  merchant_name: string;
  display_name?: string;
  is_enabled?: Numeric | boolean;
  /** The position in the list: lower numbers come first. */
  rank?: number;
  image?: string;
}

/** A supplier whom the store pays by QR code, as an entry in one of the app's lists. */
export interface PaySupplier extends SupplierRecord {
  /** The position in the list, from 1. It doesn't identify the supplier. */
  id: number;
  name: string;
  type: string;
  /** Identifies the supplier in a list with sections. It consists of `id` and the heading of the section. */
  sid?: string;
}

/** An online shop or store that the owner can pay by QR code. */
export interface ScanToPayMerchant {
  id: Numeric;
  logo?: string;
  merchant_name?: string;
}
