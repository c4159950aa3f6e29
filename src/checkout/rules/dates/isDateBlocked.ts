import type { DeliveryDate } from '@/contract/records/order';

interface SupplierCart {
  /** The supplier still has an order of the store to deliver. */
  hasExistingOrder: boolean;
  minimumOrder: number;
  /** Without fees. */
  cartAmount: number;
  deliveryFee: number;
}

/** A small order that pays for no delivery can only come along with one that is already on its way. */
export const isDateBlocked = (
  { with_existing_order }: DeliveryDate,
  { hasExistingOrder, minimumOrder, cartAmount, deliveryFee }: SupplierCart,
) => hasExistingOrder && !with_existing_order && minimumOrder > cartAmount && deliveryFee <= 0;
