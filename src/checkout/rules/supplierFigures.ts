import type { PaymentInProgress } from '@/contract/records/payment';
import { sum, toNumber } from '@/core/values/numbers';
import { installmentPlan } from '@/credit/rules/installments';
import { isCashLoanPayment } from './payment/paymentTests';

/** The sums of a payment to a supplier, or of a cash loan. */
export const supplierFigures = (purchase: PaymentInProgress) => {
  const { serviceType, amountInfo, selectedPayment, selectedCreditOption: option = {} } = purchase;
  const amount = toNumber(isCashLoanPayment(serviceType) ? amountInfo?.modeValue : amountInfo?.totalAmount);
  const discount = toNumber(selectedPayment?.totalDiscountFromPromo);
  const { fee: creditFee, total } = installmentPlan({ amount: sum([amount, -discount]), option });
  return { amount, discount, creditFee, total };
};
