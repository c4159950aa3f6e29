import type { BillSummary, BillSummaryLine } from '@/contract/records/credit';

interface SummaryDetailsProps {
  summary: readonly BillSummaryLine[];
  payments?: BillSummary['payments_summary'];
  totalDue: number | string;
  testID: string;
  onViewBreakdown?: () => void;
}

/** What a bill is made of, what was paid of it and what is due. */
export const SummaryDetails = (_props: SummaryDetailsProps) => null;
