import { paymentTexts as texts } from '@/checkout/paymentTexts';
import type { SelectedPayment } from '@/contract/records/payment';
import { appStrings } from '@/core/appStrings';
import { isPaymentTypeUsingLedra, isPaymentUsingLedraInstallments } from './paymentTests';

/** The full name of a way to pay. The list of ways to pay shows shorter names for store credit. */
export const paymentTitle = ({ type, mode, title }: SelectedPayment = {}) => {
  if (!isPaymentTypeUsingLedra(type)) return title;
  return isPaymentUsingLedraInstallments(mode) ? `${appStrings.LEDRA} ${texts.INSTALLMENT}` : appStrings.LEDRA;
};
