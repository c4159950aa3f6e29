import type { LedraBillRecord } from '@/contract/records/credit';
import { type BillsHeader, getBillsHeader } from '@/credit/rules/bills';
import { daysUntilDue } from '@/credit/rules/days';
import type { Palette } from '@/ui/theme/palette';

/** A bill with how its day is told. */
export type ShownBill = LedraBillRecord & BillsHeader;

/** The bills that are due today, within six more days or before, and those that come later, each by their days. */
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
