import { isCurrentRunningBill } from '@/checkout/rules/payment/paymentTests';
import { PAYMENT_CONFIRMATION_PENDING } from '@/contract/credit';
import type { InstallmentBillSummary, LedraBillRecord } from '@/contract/records/credit';
import type { Numeric } from '@/contract/records/values';
import { read } from '@/core/state/store';
import { toBoolean } from '@/core/values/typeTests';
import { transactionIds } from '@/credit/rules/transactionIds';
import { outstandingBillsSlice } from '@/credit/state/outstandingBillsSlice';
import { askUntilKnown } from '@/services/payments/askUntilKnown';
import type { Standing } from '@/services/payments/paymentKind';
import { sendSignedIn } from '@/services/requests/sendSignedIn';
import { loadOutstandingBills } from './outstandingBills';
import { planRequest } from './planRequest';

interface BillOfPayment {
  billId: Numeric;
  /**
   * The transactions that the owner wanted to pay. They show whether only a part of the bill was paid. The current bill
   * has no number yet, so they also identify it.
   */
  transactionIds?: LedraBillRecord['credit_transaction_ids'];
  /** The installment plan of the bill. The list of bills may lack later bills of a plan, even if they aren't paid. */
  planId?: number;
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

/** Loads the unpaid bills of an installment plan. */
const loadBillsOfPlan = async (planId: number) => {
  const { data } = await sendSignedIn<InstallmentBillSummary | null>(planRequest(planId));
  return data?.credit_info_summary?.filter(({ is_paid }) => !toBoolean(is_paid));
};

/** Installments that `billStatus` has found paid. The list of bills doesn't show it, because it may lack unpaid ones. */
const paidInstallments = new Set<string>();

/** True if the app knows that this bill was paid elsewhere. It sends no request. */
export const isBillGone = (bill: BillOfPayment) => {
  if (bill.planId) return paidInstallments.has(String(bill.billId));
  const { isListEmpty, failed, loading, billsSortedByDate } = read(outstandingBillsSlice.selectors.all);
  const isFresh = isListEmpty !== undefined && !failed && !loading;
  return isFresh && !Object.values(billsSortedByDate).flat().some(isBillOf(bill));
};

/**
 * Loads the bills again to find out whether one was paid. A paid bill is no longer in the list. If a bill of an
 * installment plan isn't there, the plan tells whether it was paid. Returns nothing if the answers don't show it.
 */
export const billStatus = async (paid: BillOfPayment): Promise<Standing | undefined> => {
  // The app may ask often, and the owner may be looking at the bills.
  const bills = await loadOutstandingBills(true);
  const isRunning = isCurrentRunningBill(paid.billId);
  const asked = transactionIds(paid.transactionIds);
  // Without the list of bills, the app can't know whether the bill was paid. To find the current bill in the list, the
  // app also needs the bill's transactions.
  if (!bills || (isRunning && !asked.length)) return;
  const leftOn = (bill: LedraBillRecord) =>
    transactionIds(bill.credit_transaction_ids).filter((id) => asked.includes(id));
  const isSame = isBillOf(paid);
  const listed = bills.filter(isSame);
  const same = listed.length || !paid.planId ? listed : (await loadBillsOfPlan(paid.planId))?.filter(isSame);
  if (!same) return;
  if (!same.length) {
    if (paid.planId) paidInstallments.add(String(paid.billId));
    return 'paid';
  }
  const isPartLeft = same.flatMap(leftOn).length < asked.length;
  return isPartLeft || same.some(({ status }) => status === PAYMENT_CONFIRMATION_PENDING) ? 'notKnown' : 'notPaid';
};

/**
 * Asks for a bill again and again while the owner is on the page of a bank. Calls `onDecided` once the bill is paid, or
 * once the bank has refused a payment that it was checking. The returned function ends this earlier.
 */
export const followBill = (bill: BillOfPayment, onDecided: (isPaid: boolean) => void) => {
  const seen = new Set<Standing>();
  const ask = async () => {
    const standing = await billStatus(bill);
    // Some services don't list a bill while its bank is still checking. So a bill is paid only if it was listed before.
    if (standing === 'paid') return seen.size > 0 || undefined;
    if (standing === 'notPaid' && seen.has('notKnown')) return false;
    if (standing) seen.add(standing);
  };
  ask().catch(() => undefined);
  return askUntilKnown(ask, onDecided);
};
