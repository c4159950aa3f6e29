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

/** The running bill goes on with what is bought since: only what was to be paid counts. */
const standingOfRunning = (bills: readonly LedraBillRecord[], bill: BillOfPayment): Standing => {
  const due = new Set(bills.flatMap(({ credit_transaction_ids }) => transactionIds(credit_transaction_ids)));
  const asked = transactionIds(bill.transactionIds);
  const left = asked.filter((id) => due.has(id));
  if (!asked.length || (left.length && left.length < asked.length)) return 'notKnown';
  return left.length ? 'notPaid' : 'paid';
};

/** How the payment of a bill has ended, by the bills read anew: one that is gone is paid. */
export const billStatus = async (bill: BillOfPayment): Promise<Standing> => {
  // Without a list nobody can say that the bill is gone from it.
  if (!(await loadOutstandingBills())) return 'notKnown';
  const bills = Object.values(read(outstandingBillsSlice.selectors.billsSortedByDate)).flat();
  const same = bills.filter(({ id }) => String(id) === String(bill.billId));
  if (same.some(({ status }) => status === PAYMENT_CONFIRMATION_PENDING)) return 'notKnown';
  if (isCurrentRunningBill(bill.billId) && same.length) return standingOfRunning(same, bill);
  return same.length ? 'notPaid' : 'paid';
};
