import type { JsonText } from './values';

/** Who sells load, takes bills or sends money through an e-service. */
export interface EServiceProvider {
  id: string | number;
  key?: string;
  name?: string;
  category?: string;
  /** "1" online, "0" offline. */
  status?: string;
  image?: string;
  [field: string]: unknown;
}

/** A recent e-service payment, kept on the device until its end is known and seen. */
export interface EServiceTransactionEntry {
  serviceName: string;
  /** An `EServicePayload`. */
  payload: JsonText;
  /** Without the leading 0. */
  phone_number: string;
  /** Milliseconds since 1970. */
  timestamp: number;
  status: string;
  is_seen: boolean;
}

export interface EServicePayload {
  /** The app's own id of the payment: it tells entries apart. */
  order_id: string;
  name?: string;
  provider?: string;
  sku?: string;
  amount?: string;
}
