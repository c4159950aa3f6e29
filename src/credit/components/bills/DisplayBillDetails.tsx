import type { LedraBillRecord } from '@/contract/records/credit';

interface DisplayBillDetailsProps {
  bill?: LedraBillRecord;
  isLastBill?: boolean;
  isOverDue?: boolean;
  isProcessing?: boolean;
  testID?: string;
  onViewSummary?: () => void;
}

/** A bill as a row. */
export const DisplayBillDetails = (_props: DisplayBillDetailsProps) => null;
