import { paymentTexts as texts } from '@/checkout/paymentTexts';
import { PAYMENT_OPTIONS, type PaymentOption } from '@/checkout/rules/orderPaymentConstants';
import { isPaymentTypeUsingLedra, isPaymentUsingLedraInstallments } from '@/checkout/rules/paymentTests';
import { PAYMENT_OPTIONS as OPTION_IDS } from '@/contract/payments';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import { appStrings } from '@/core/appStrings';

const titleOf = ({ type, mode, title }: Partial<PaymentOption> = {}) => {
  if (!isPaymentTypeUsingLedra(type)) return title;
  return isPaymentUsingLedraInstallments(mode) ? `${appStrings.LEDRA} ${texts.INSTALLMENT}` : appStrings.LEDRA;
};

/** The way to pay that an order has, with what it pays; cash covers all that is left. */
export const chosenPayment = (
  { payment_option_id, points_to_use, credits_to_use }: MerchantOrderPayload,
  due: number,
) => {
  const option = PAYMENT_OPTIONS.find(({ id }) => id === payment_option_id);
  const amount = payment_option_id === OPTION_IDS.COD ? due : points_to_use + credits_to_use;
  return { title: titleOf(option), mode: option?.mode, amount };
};
