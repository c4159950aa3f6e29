import type { DeliveryDate } from './order';
import type { ProductRecord } from './product';

/** A product in the cart. */
export interface CartProductEntry {
  quantity: number;
  /** Pesos for all units, after the discount. */
  amount: number;
  productInfo: ProductRecord;
  merchant_id: string;
  /** When it was first added: milliseconds since 1970, as text. */
  addedAt: string;
  cart_item_birth: string;
  fromCashbackBundle: boolean;
  isDiscoveryItem?: boolean;
}

/** A delivery date that is held for the cart for a while. */
export interface DeliveryReservation {
  merchantID: string;
  reservedDeliveryDate: DeliveryDate;
  /** Milliseconds since 1970, as text. */
  startTime: string;
  endTime: string;
}
