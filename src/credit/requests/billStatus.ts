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
  /** The transactions that the owner wanted to pay. Only the running bill needs them. */
  transactionIds?: LedraBillRecord['credit_transaction_ids'];
}

/**
 * Tells whether a bill contains what the owner wanted to pay. The running bill changes, so its old transactions decide.
 */
export const isBillOf = ({ billId, transactionIds: toBePaid }: BillOfPayment) => {
  const asked = isCurrentRunningBill(billId) ? transactionIds(toBePaid) : [];
  return ({ id, credit_transaction_ids }: LedraBillRecord) =>
    asked.length
      ? transactionIds(credit_transaction_ids).some((one) => asked.includes(one))
      : String(id) === String(billId);
};

/** True if the app has up-to-date bills and this one isn't among them, because it was paid elsewhere. */
export const isBillGone = (bill: BillOfPayment) => {
  const { isListEmpty, failed, loading, billsSortedByDate } = read(outstandingBillsSlice.selectors.all);
  const isFresh = isListEmpty !== undefined && !failed && !loading;
  return isFresh && !Object.values(billsSortedByDate).flat().some(isBillOf(bill));
};

/**
 * Loads the bills again to find out how the payment of a bill has ended. If the bill is gone, it was paid. The running
 * bill stays if the store has bought more, and gets a number on the collection day. So for that bill, only the
 * transactions that the owner wanted to pay count.
 */
export const billStatus = async (paid: BillOfPayment): Promise<Standing> => {
  const bills = await loadOutstandingBills();
  const isRunning = isCurrentRunningBill(paid.billId);
  const asked = transactionIds(paid.transactionIds);
  // Without a list of bills, the app can't know whether the bill is gone.
  if (!bills || (isRunning && !asked.length)) return 'notKnown';
  const leftOn = (bill: LedraBillRecord) =>
    transactionIds(bill.credit_transaction_ids).filter((id) => asked.includes(id));
  const same = bills.filter(isBillOf(paid));
  if (!same.length) return 'paid';
  const isPartLeft = isRunning && same.flatMap(leftOn).length < asked.length;
  return isPartLeft || same.some(({ status }) => status === PAYMENT_CONFIRMATION_PENDING) ? 'notKnown' : 'notPaid';
};
