import { paymentTexts as texts } from '@/checkout/paymentTexts';
import type { SelectedPayment } from '@/contract/records/payment';
import { appStrings } from '@/core/appStrings';
import { isPaymentTypeUsingLedra, isPaymentUsingLedraInstallments } from './paymentTests';

/**
 * The name of a way to pay, outside of the list of ways to pay. In that list, the kinds of store credit have shorter
 * names.
 */
export const paymentTitle = ({ type, mode, title }: SelectedPayment = {}) => {
  if (!isPaymentTypeUsingLedra(type)) return title;
  return isPaymentUsingLedraInstallments(mode) ? `${appStrings.LEDRA} ${texts.INSTALLMENT}` : appStrings.LEDRA;
};
