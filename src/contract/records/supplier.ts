import type { Numeric } from './values';

/** Another supplier, who is paid by the code in the store. */
export interface SupplierRecord {
  merchant_name: string;
  display_name?: string;
  is_enabled?: Numeric | boolean;
  /** Lower ones first. */
  rank?: number;
  image?: string;
}

/** The same in a list of the app. */
export interface PaySupplier extends SupplierRecord {
  /** Its place in the list, from 1 on: no name for the supplier. */
  id: number;
  name: string;
  type: string;
  /** Its place in a section. */
  sid?: string;
}

/** An online shop or store that takes payments by a scanned code. */
export interface ScanToPayMerchant {
  id: Numeric;
  logo?: string;
  merchant_name?: string;
}
