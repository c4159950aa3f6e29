import type { PaymentConfiguration } from '@/checkout/routes';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import type { PaymentInProgress } from '@/contract/records/payment';
import { getTotalByField } from '@/goods/rules/cart/payloads/payloadTotals';
import { isCreditCardPayment } from './paymentTests';

/**
 * The amounts with which orders are paid, for the success screen. Leave out the purchase for orders from several
 * suppliers, because they have none.
 */
export const paymentConfiguration = (
  payloads: readonly MerchantOrderPayload[],
  { selectedPayment, creditCardInfo }: PaymentInProgress = {},
): PaymentConfiguration => ({
  amount: getTotalByField('amount', payloads),
  finalShippingFee: getTotalByField('deliveryFee', payloads),
  useTokara: getTotalByField('points_to_use', payloads),
  useCredits: getTotalByField('credits_to_use', payloads),
  promoRebate: getTotalByField('rebate', payloads),
  creditCardInfo: isCreditCardPayment(selectedPayment?.type) ? (creditCardInfo ?? null) : null,
  totalDiscountFromPromo: selectedPayment?.totalDiscountFromPromo ?? 0,
});
