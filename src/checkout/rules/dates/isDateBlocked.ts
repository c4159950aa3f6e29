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
 * A small order without a delivery fee can only come together with an earlier order, so the other dates are blocked.
 */
export const isDateBlocked = (
  { with_existing_order }: DeliveryDate,
  { hasExistingOrder, minimumOrder, cartAmount, deliveryFee }: SupplierCart,
) => hasExistingOrder && !with_existing_order && minimumOrder > cartAmount && deliveryFee <= 0;
