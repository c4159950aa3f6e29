import type { AmountInfo, SelectedPayment } from '@/contract/records/payment';
import { isEmpty } from '@/core/values/isEmpty';
import { tokaraRoundedDown } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import {
  isPaymentUsingCOD,
  isPaymentUsingCreditCard,
  isPaymentUsingLedraInstallments,
  isPaymentUsingTokara,
} from './paymentTests';

interface Paying {
  payment: SelectedPayment;
  /** If its `modeValue` is missing, the owner still has to type how much of a balance to use. */
  amountInfo?: AmountInfo;
  /** The store's balance of coins. */
  points?: number;
}

const canPay = ({ payment, amountInfo = {}, points }: Paying) => {
  const balance = tokaraRoundedDown(points);
  const { totalAmount, modeValue = 0 } = amountInfo;
  const isUsable = balance > 0 || isEmpty(totalAmount);
  return isUsable && balance >= modeValue - toNumber(payment.totalDiscountFromPromo);
};

/** The next step after the owner has chosen a way to pay. */
export const nextPaymentStep = (paying: Paying) => {
  const { payment, amountInfo } = paying;
  if (isPaymentUsingCreditCard(payment.mode)) {
    return payment.merchantPaymentProfileID ? 'CreditCardPayment' : 'CardNotOffered';
  }
  if (isPaymentUsingLedraInstallments(payment.mode)) return 'LedraInstallmentSummary';
  if (isPaymentUsingTokara(payment.mode) && !canPay(paying)) return 'NotEnoughTokara';
  return isPaymentUsingCOD(payment.mode) || !isEmpty(amountInfo?.modeValue) ? 'OrderPayment' : 'OrderSelectedPayment';
};
