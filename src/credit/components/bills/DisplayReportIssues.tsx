import type { IssueTypeRecord } from '@/contract/records/credit';

interface DisplayReportIssuesProps {
  issueOptions?: readonly IssueTypeRecord[];
  selectedId?: number;
  handleOnSelection?: (issue: IssueTypeRecord) => void;
  testID?: string;
}

/** What can be reported of a bill. */
export const DisplayReportIssues = (_props: DisplayReportIssuesProps) => null;
