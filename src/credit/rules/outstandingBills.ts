import { LedraCreditTypeIds, LedraCreditTypes, RUNNING_BILL_ID } from '@/contract/credit';
import type { LedraBillRecord } from '@/contract/records/credit';
import { toNumber } from '@/core/values/numbers';
import { orderBy } from '@/core/values/orderBy';
import { daysUntilDue } from './days';

/** Purchases that are still being split into installments are one group. Other bills are grouped by due date. */
const groupOf = ({ id, credit_type_id, due_date = '' }: LedraBillRecord) =>
  Number(id) === RUNNING_BILL_ID && toNumber(credit_type_id) === LedraCreditTypeIds.INSTALLMENT
    ? LedraCreditTypes.INSTALLMENT
    : due_date;

const total = (bills: readonly LedraBillRecord[]) =>
  Number(bills.reduce((amount, bill) => amount + toNumber(bill.total_loan_amount), 0).toFixed(2));

/** Groups the bills that the store has to pay, and adds up their amounts. */
export const arrangeBills = (answer: readonly LedraBillRecord[]) => {
  const bills = answer.map((bill, place) => ({ ...bill, inAppId: `${bill.id}${bill.due_date}${place}` }));
  const billsSortedByDate: Record<string, LedraBillRecord[]> = {};
  for (const bill of bills) {
    const group = groupOf(bill);
    billsSortedByDate[group] = [...(billsSortedByDate[group] ?? []), bill];
  }
  return {
    billsSortedByDate,
    overdueBills: orderBy(bills, [({ due_date }) => daysUntilDue(due_date)]).slice(0, 3),
    unpaid: total(bills),
    overdueAmount: total(bills.filter(({ due_date }) => daysUntilDue(due_date) < 0)),
    isListEmpty: bills.length === 0,
  };
};
