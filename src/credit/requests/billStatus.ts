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
  /**
   * The transactions that the owner wanted to pay. They show whether only a part of the bill was paid. The current bill
   * has no number yet, so they also identify it.
   */
  transactionIds?: LedraBillRecord['credit_transaction_ids'];
}

/**
 * Returns a function that tests whether a bill is the one that the owner wanted to pay. It compares the numbers of the
 * bills. The current bill has no number yet, so the function compares its transactions instead.
 */
export const isBillOf = ({ billId, transactionIds: toBePaid }: BillOfPayment) => {
  const asked = isCurrentRunningBill(billId) ? transactionIds(toBePaid) : [];
  return ({ id, credit_transaction_ids }: LedraBillRecord) =>
    asked.length
      ? transactionIds(credit_transaction_ids).some((one) => asked.includes(one))
      : String(id) === String(billId);
};

/** True if the app's list of bills is up to date and doesn't contain this bill. Then the bill was paid elsewhere. */
export const isBillGone = (bill: BillOfPayment) => {
  const { isListEmpty, failed, loading, billsSortedByDate } = read(outstandingBillsSlice.selectors.all);
  const isFresh = isListEmpty !== undefined && !failed && !loading;
  return isFresh && !Object.values(billsSortedByDate).flat().some(isBillOf(bill));
};

/**
 * Loads the bills again to find out whether one was paid. A paid bill is no longer in the list. Returns nothing if the
 * list doesn't show it.
 */
export const billStatus = async (paid: BillOfPayment): Promise<Standing | undefined> => {
  const bills = await loadOutstandingBills();
  const isRunning = isCurrentRunningBill(paid.billId);
  const asked = transactionIds(paid.transactionIds);
  // Without the list of bills, the app can't know whether the bill was paid. To find the current bill in the list, the
  // app also needs the bill's transactions.
  if (!bills || (isRunning && !asked.length)) return;
  const leftOn = (bill: LedraBillRecord) =>
    transactionIds(bill.credit_transaction_ids).filter((id) => asked.includes(id));
  const same = bills.filter(isBillOf(paid));
  if (!same.length) return 'paid';
  const isPartLeft = same.flatMap(leftOn).length < asked.length;
  return isPartLeft || same.some(({ status }) => status === PAYMENT_CONFIRMATION_PENDING) ? 'notKnown' : 'notPaid';
};
