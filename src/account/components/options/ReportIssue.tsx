import { useNavigateToReportTicketWebView } from '@/orders/components/useNavigateToReportTicketWebView';
import { AccountOption, type AccountOptionProps } from './AccountOption';

/** A row that opens the web page for reporting a problem. */
export const ReportIssue = (option: AccountOptionProps) => {
  const { navigateToAddIssue, isLoading } = useNavigateToReportTicketWebView();
  return <AccountOption {...option} loading={isLoading} handlePress={() => navigateToAddIssue({ tracking_id: '' })} />;
};
