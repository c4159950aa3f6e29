import type { LedraBillRecord } from '@/contract/records/credit';
import { type BillsHeader, getBillsHeader } from '@/credit/rules/bills';
import { daysUntilDue } from '@/credit/rules/days';
import type { Palette } from '@/ui/theme/palette';

/** A bill with the heading for its due date. */
export type ShownBill = LedraBillRecord & BillsHeader;

/** Separates the bills that are overdue or due within six days from the later ones. Both lists are sorted by date. */
export const splitBills = (
  billsSortedByDate: Readonly<Record<string, readonly LedraBillRecord[]>> = {},
  theme: Palette,
) => {
  const bills = Object.keys(billsSortedByDate)
    .sort()
    .flatMap((group) =>
      billsSortedByDate[group]!.map((bill): ShownBill => ({ ...bill, ...getBillsHeader(group, theme) })),
    );
  const isDue = ({ due_date }: ShownBill) => daysUntilDue(due_date) <= 6;
  const due = bills.filter(isDue);
  return {
    due,
    upcoming: bills.filter((bill) => !isDue(bill)),
    hasOverdue: due.some(({ isOverDue }) => isOverDue),
  };
};
