interface BillSummaryButtonsProps {
  /** No button without it. */
  handleBillPayment?: () => void;
  handleReportIssue?: () => void;
  showReportIssueOption?: boolean;
  testID?: string;
}

export const BillSummaryButtons = (_props: BillSummaryButtonsProps) => null;
