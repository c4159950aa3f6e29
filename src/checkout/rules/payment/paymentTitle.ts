import { paymentTexts as texts } from '@/checkout/paymentTexts';
import type { SelectedPayment } from '@/contract/records/payment';
import { appStrings } from '@/core/appStrings';
import { isPaymentTypeUsingLedra, isPaymentUsingLedraInstallments } from './paymentTests';

/**
 * The name of a way to pay, outside of the list. In the list, the kinds of store credit have short names, because they
 * are under the row for store credit.
 */
export const paymentTitle = ({ type, mode, title }: SelectedPayment = {}) => {
  if (!isPaymentTypeUsingLedra(type)) return title;
  return isPaymentUsingLedraInstallments(mode) ? `${appStrings.LEDRA} ${texts.INSTALLMENT}` : appStrings.LEDRA;
};
