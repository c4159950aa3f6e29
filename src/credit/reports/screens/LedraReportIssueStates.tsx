import { useState } from 'react';
import { click_button } from '@/analytics/events/popups';
import { ResultFrame } from '@/checkout/components/ResultFrame';
import { screenNames } from '@/contract/names/screenNames';
import type { ScreenProps } from '@/core/feature';
import { useReportIssue } from '@/credit/reports/requests/useReportIssue';
import { LedraReportIssue } from '@/credit/rules/content/reportIssue';
import { ledraScreenTestIds } from '@/credit/testIds';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { LoadingModal } from '@/ui/modals/LoadingModal';

const ids = ledraScreenTestIds.LEDRA_REPORT_ISSUE;

/** Shows whether the service has accepted a report. If not, the owner can send it again. */
const LedraReportIssueStates = ({ route: { params }, navigation }: ScreenProps<'LedraReportIssueStates'>) => {
  const { previousScreenName = screenNames.LedraBillSummary, requestData } = params;
  const [{ isError, errorMessage, refId }, setResult] = useState({
    isError: params.isError ?? true,
    errorMessage: params.errorMessage ?? '',
    refId: params.refId ?? '',
  });
  const { sendReport, sending } = useReportIssue({
    onSent: (id) => setResult({ isError: false, errorMessage: '', refId: id }),
    onNotSent: (message) => setResult({ isError: true, errorMessage: message, refId: '' }),
  });
  const isFromSummary = previousScreenName === screenNames.LedraBillSummary;
  const result = isError
    ? LedraReportIssue.failure(isFromSummary, errorMessage)
    : LedraReportIssue.success(refId, isFromSummary);

  const leave = () => navigation.goBack();
  const press = (label: string, act: () => void) => () => {
    click_button({ parameters: { 'Button Name': label, current_screen_name: result.screenName } });
    act();
  };
  return (
    <ResultFrame
      screenName={result.screenName}
      category={result.category}
      onPressBack={leave}
      image={isError ? illustrationNames.FAILED : illustrationNames.SUCCESS}
      title={result.title}
      description={result.content}
      testID={ids.REPORT_ISSUE}
      foot={
        <>
          <LargeButton
            label={result.primaryButton}
            onPress={press(result.primaryButton, isError && requestData ? () => sendReport(requestData) : leave)}
            buttonTestID="ledra-report-issue-first-btn"
          />
          {result.secondaryButton !== '' && (
            <LargeButton isPlain label={result.secondaryButton} onPress={press(result.secondaryButton, leave)} />
          )}
        </>
      }
    >
      <LoadingModal show={sending !== ''} message={sending} testID={ids.REPORT_ISSUE} />
    </ResultFrame>
  );
};

export default LedraReportIssueStates;
