import type { PaymentConfiguration } from '@/checkout/routes';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import type { PaymentInProgress } from '@/contract/records/payment';
import { getTotalByField } from '@/goods/rules/cart/payloads/payloadTotals';
import { isCreditCardPayment } from './paymentTests';

/**
 * The sums of the orders and of their payments. For a single order, also pass its purchase, because it contains the
 * card and the discount for paying in the chosen way. Leave the purchase out for orders from several suppliers.
 */
export const paymentConfiguration = (
  payloads: readonly MerchantOrderPayload[],
  { selectedPayment, creditCardInfo }: PaymentInProgress = {},
): PaymentConfiguration => ({
  amount: getTotalByField('amount', payloads),
  finalShippingFee: getTotalByField('deliveryFee', payloads),
  useTokara: getTotalByField('points_to_use', payloads),
  useCredits: getTotalByField('credits_to_use', payloads),
  promoRebate: getTotalByField('promoRebate', payloads),
  creditCardInfo: isCreditCardPayment(selectedPayment?.type) ? (creditCardInfo ?? null) : null,
  totalDiscountFromPromo: selectedPayment?.totalDiscountFromPromo ?? 0,
});
