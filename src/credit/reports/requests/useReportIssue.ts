import { restPaths } from '@/contract/paths/restPaths';
import type { IssueReport } from '@/contract/records/credit';
import type { Numeric } from '@/contract/records/values';
import { generateOrderId } from '@/core/generateOrderId';
import { envConfig } from '@/core/settings/envConfig';
import { usePending } from '@/core/usePending';
import { reportTexts as texts } from '@/credit/reportTexts';
import { useRestAPIs } from '@/services/requests/useRestAPIs';

interface Ends {
  onSent: (refId: string) => void;
  onNotSent: (message: string, report: IssueReport) => void;
}

/** Sends reports about store credit, one at a time. `onSent` gets the report's number, if the answer has one. */
export const useReportIssue = ({ onSent, onNotSent }: Ends) => {
  const { pending, waitFor } = usePending();
  const { postData } = useRestAPIs<{ id?: Numeric } | null, { report: IssueReport }>({
    onCompleted: ({ data }) => onSent(String(data?.id ?? '')),
    onFailed: ({ text }, { report }) => onNotSent(text, report),
  });
  const sendReport = (issue: Omit<IssueReport, 'client_reference_id'>) =>
    waitFor(texts.SENDING, () => {
      const report = { ...issue, client_reference_id: generateOrderId() };
      return postData({
        baseURL: envConfig.VELORA_API_BASE_URL,
        path: restPaths.MY_LEDRA.REPORT_ISSUE,
        data: report,
        otherData: { report },
      });
    });
  return { sendReport, sending: pending };
};
