import { isPercentage } from '@/contract/payments';
import type { FormField } from '@/contract/records/form';
import type { Payee, PaymentInProgress } from '@/contract/records/payment';
import { roundNumberToTwoDecimals } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { fetchBillerAmount, isSMS } from '@/eservices/rules/billForm';

export interface BillSums {
  bill: number;
  /** The biller's own fee. */
  fee: number;
  smsFee: number;
  due: number;
}

/** The sums of a bill: the bill itself, the fees, and the total that the customer pays. */
export const billSums = (
  { pass_on_cost, pass_on_cost_type }: Payee,
  fields: readonly FormField[],
  smsFee = 0,
): BillSums => {
  const bill = fetchBillerAmount(fields);
  const cost = toNumber(pass_on_cost);
  const fee = roundNumberToTwoDecimals(isPercentage(pass_on_cost_type) ? (bill * cost) / 100 : cost);
  return { bill, fee, smsFee, due: roundNumberToTwoDecimals(bill + fee + smsFee) };
};

/** The cost of the SMS that the biller sends as a receipt. It is 0 if the biller sends no SMS. */
export const ownSmsFee = ({ comms_options = [] }: Payee) =>
  toNumber(comms_options.find(({ comms_type }) => isSMS(comms_type))?.cost);

/** The purchase with the sums that the owner has confirmed. */
export const confirmedBill = (
  purchase: PaymentInProgress,
  { bill, fee, smsFee, due }: BillSums,
  comms_options: Payee['comms_options'],
): PaymentInProgress => {
  const { selectedMerchant: biller = {} } = purchase;
  return {
    ...purchase,
    selectedMerchant: { ...biller, comms_options, billerAmount: bill, billerFee: fee, smsFee },
    name: biller.short_name || biller.name,
    amount: due,
    skuStatus: 1,
    billingStatus: 1,
    amountInfo: { principalAmount: bill, totalAmount: due, modeValue: due, tokaraMinimumAmount: 0 },
  };
};
