import { ORDER_DELIVERY_DATE_ERROR_TYPES } from '@/checkout/rules/payment/orderPaymentConstants';
import type { MerchantRecord } from '@/contract/records/merchant';
import { toNumber } from '@/core/values/numbers';

interface Checkout {
  isZentaroFulFillment?: boolean;
  deliveryFee?: number;
  /** True if the supplier has a special rule for stores that already have an order. */
  isMerchantHaveExistingOrderConfig?: boolean;
  hasOneExistingOrder?: boolean;
  hasNotMetMinAmount?: boolean;
  allowedCheckoutAmount?: number;
  cartAmount?: number;
}

/** True if a supplier's cart is still too small for an order. @public */
export const isCheckoutBlocked = ({
  isZentaroFulFillment = false,
  deliveryFee = 0,
  isMerchantHaveExistingOrderConfig = false,
  hasOneExistingOrder = false,
  hasNotMetMinAmount = false,
  allowedCheckoutAmount = 0,
  cartAmount = 0,
}: Checkout) => {
  if (!isMerchantHaveExistingOrderConfig && allowedCheckoutAmount >= cartAmount) return true;
  if (isZentaroFulFillment || deliveryFee !== 0) return false;
  return hasNotMetMinAmount && !(isMerchantHaveExistingOrderConfig && hasOneExistingOrder);
};

/** The kind of minimum that the cart doesn't reach. @public */
export const getCheckoutErrorType = ({
  merchant,
  cartAmount = 0,
}: {
  merchant?: Partial<MerchantRecord>;
  cartAmount?: number;
}) =>
  toNumber(merchant?.allowed_checkout_amount) > cartAmount
    ? ORDER_DELIVERY_DATE_ERROR_TYPES.ALLOWED_CHECKOUT_AMOUNT
    : ORDER_DELIVERY_DATE_ERROR_TYPES.CHECKOUT;
