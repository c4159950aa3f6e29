import { isCurrentRunningBill } from '@/checkout/rules/payment/paymentTests';
import { PAYMENT_CONFIRMATION_PENDING } from '@/contract/credit';
import type { LedraBillRecord } from '@/contract/records/credit';
import type { Numeric } from '@/contract/records/values';
import { read } from '@/core/state/store';
import { transactionIds } from '@/credit/rules/transactionIds';
import { outstandingBillsSlice } from '@/credit/state/outstandingBillsSlice';
import type { Standing } from '@/services/payments/paymentKind';
import { loadOutstandingBills } from './outstandingBills';

interface BillOfPayment {
  billId: Numeric;
  /** Of the running bill: what was to be paid. */
  transactionIds?: LedraBillRecord['credit_transaction_ids'];
}

/** Whether a bill holds what was to be paid: purchases of the running bill stay what they are, wherever they go. */
export const isBillOf = ({ billId, transactionIds: toBePaid }: BillOfPayment) => {
  const asked = isCurrentRunningBill(billId) ? transactionIds(toBePaid) : [];
  return ({ id, credit_transaction_ids }: LedraBillRecord) =>
    asked.length
      ? transactionIds(credit_transaction_ids).some((one) => asked.includes(one))
      : String(id) === String(billId);
};

/** True if the bills that the app knows are fresh and this one isn't among them: it was paid elsewhere. */
export const isBillGone = (bill: BillOfPayment) => {
  const { isListEmpty, failed, loading, billsSortedByDate } = read(outstandingBillsSlice.selectors.all);
  const isFresh = isListEmpty !== undefined && !failed && !loading;
  return isFresh && !Object.values(billsSortedByDate).flat().some(isBillOf(bill));
};

/**
 * How the payment of a bill has ended, by the bills read anew: one that is gone is paid. The running bill goes on with
 * what is bought since, and gets a number on the collection day: only what was to be paid tells of it, wherever it is.
 */
export const billStatus = async (paid: BillOfPayment): Promise<Standing> => {
  const bills = await loadOutstandingBills();
  const isRunning = isCurrentRunningBill(paid.billId);
  const asked = transactionIds(paid.transactionIds);
  // Without a list nobody can say that the bill is gone from it.
  if (!bills || (isRunning && !asked.length)) return 'notKnown';
  const leftOn = (bill: LedraBillRecord) =>
    transactionIds(bill.credit_transaction_ids).filter((id) => asked.includes(id));
  const same = bills.filter(isBillOf(paid));
  if (!same.length) return 'paid';
  const isPartLeft = isRunning && same.flatMap(leftOn).length < asked.length;
  return isPartLeft || same.some(({ status }) => status === PAYMENT_CONFIRMATION_PENDING) ? 'notKnown' : 'notPaid';
};
