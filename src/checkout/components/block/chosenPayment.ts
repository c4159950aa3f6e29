import { PAYMENT_OPTIONS } from '@/checkout/rules/payment/orderPaymentConstants';
import { paymentTitle } from '@/checkout/rules/payment/paymentTitle';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import { sum } from '@/core/values/numbers';
import { orderFigures } from '@/goods/rules/cart/orderFigures';

/** The chosen way to pay an order, with the sum that it covers. Cash covers the rest. */
export const chosenPayment = (payload: MerchantOrderPayload) => {
  const option = PAYMENT_OPTIONS.find(({ id }) => id === payload.payment_option_id);
  const { total, atTheDoor } = orderFigures(payload);
  return { title: option && paymentTitle(option), mode: option?.mode, amount: sum([total, -atTheDoor]) };
};
