import { BILLING_PERIODS } from '@/contract/credit';
import type { CreditService } from '@/contract/records/credit';
import { addDateByUnit } from '@/core/values/dates';
import { roundNumberToTwoDecimals, tokaraRoundedDown } from '@/core/values/money';
import { sum, toNumber } from '@/core/values/numbers';
import { getInterestTotalCreditPayment } from './getInterestTotalCreditPayment';

/**
 * Splits an amount into equal parts, rounded down to the centavo. The last part also gets the centavos that are left.
 */
const splitAmount = (total: number, count: number): readonly number[] => {
  if (!(count > 0)) return [];
  const part = tokaraRoundedDown(total / count);
  return Array.from({ length: count }, (_, place) => (place < count - 1 ? part : sum([total, -part * (count - 1)])));
};

interface Plan {
  /** The amount that the store pays with credit, after all discounts. */
  amount: number;
  /** The amount from which the fee is calculated. */
  feeBase?: number;
  option: Partial<CreditService>;
  /** The date of the plan's first bill. */
  billingDate?: string;
  /** The day of the delivery. The store may have to pay the first part on that day. */
  deliveryDate?: string;
}

/** The fee and the parts of an installment plan, with their dates, and the amount that the rider collects. */
export const installmentPlan = ({ amount, feeBase = amount, option, billingDate = '', deliveryDate = '' }: Plan) => {
  const { credit_interest, interest_type, billing_period, is_first_payment_on_delivery } = option;
  const { interest } = getInterestTotalCreditPayment({
    interestType: interest_type,
    creditInterest: credit_interest,
    credit: feeBase,
  });
  const fee = roundNumberToTwoDecimals(interest);
  const total = sum([amount, fee]);
  const unit = billing_period === BILLING_PERIODS.WEEKLY ? 'weeks' : 'months';
  const later = is_first_payment_on_delivery ? 1 : 0;
  const parts = splitAmount(total, toNumber(option.number_of_installments)).map((part, place) => ({
    amount: part,
    isOnDelivery: place < later,
    date: place < later ? deliveryDate : addDateByUnit(billingDate, 'YYYY-MM-DD', place - later, unit),
  }));
  return { fee, total, parts, dueOnDelivery: sum(parts.map((part) => (part.isOnDelivery ? part.amount : 0))) };
};
