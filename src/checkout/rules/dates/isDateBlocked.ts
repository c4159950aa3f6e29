import type { DeliveryDate } from '@/contract/records/order';

interface SupplierCart {
  /** True if the supplier still has to deliver an earlier order to the store. */
  hasExistingOrder: boolean;
  minimumOrder: number;
  /** The cart's total without fees. */
  cartAmount: number;
  deliveryFee: number;
}

/**
 * True if the owner can't choose this date because the cart is too small. The supplier can deliver such a cart only
 * together with an earlier order.
 */
export const isDateBlocked = (
  { with_existing_order }: DeliveryDate,
  { hasExistingOrder, minimumOrder, cartAmount, deliveryFee }: SupplierCart,
) => hasExistingOrder && !with_existing_order && minimumOrder > cartAmount && deliveryFee <= 0;
