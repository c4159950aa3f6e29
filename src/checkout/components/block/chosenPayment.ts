import { PAYMENT_OPTIONS } from '@/checkout/rules/payment/orderPaymentConstants';
import { paymentTitle } from '@/checkout/rules/payment/paymentTitle';
import { PAYMENT_OPTIONS as OPTION_IDS } from '@/contract/payments';
import type { MerchantOrderPayload } from '@/contract/records/cart';

/** The way to pay that an order has, with what it pays; cash covers all that is left. */
export const chosenPayment = (
  { payment_option_id, points_to_use, credits_to_use }: MerchantOrderPayload,
  due: number,
) => {
  const option = PAYMENT_OPTIONS.find(({ id }) => id === payment_option_id);
  const amount = payment_option_id === OPTION_IDS.COD ? due : points_to_use + credits_to_use;
  return { title: option && paymentTitle(option), mode: option?.mode, amount };
};
