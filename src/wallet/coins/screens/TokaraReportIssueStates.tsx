import { ResultFrame } from '@/checkout/components/ResultFrame';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { texts } from '@/wallet/coins/texts';

/**
 * The result of a report about coins. After a failure, it shows the reason, and the owner can go back to the report.
 */
const TokaraReportIssueStates = ({ route: { params }, navigation }: ScreenProps<'TokaraReportIssueStates'>) => {
  const { isError = false, refId, message } = params ?? {};
  // There is a message if the service has refused the report. Without a message, the report may have arrived.
  const failure = message ? texts.OOPS : texts.NOT_SURE;
  const title = isError ? failure : texts.YOUR_DISPUTE_IS_BEING_LOOKED;
  const leave = () => navigation.goBack();
  return (
    <ResultFrame
      screenName={isError ? 'ReportIssueFailure' : 'ReportIssueSuccess'}
      category={isError ? 'failed' : 'successful'}
      onPressBack={leave}
      image={isError ? illustrationNames.FAILED : illustrationNames.SUCCESS}
      title={title}
      description={isError ? message || texts.FAILURE_CONTENT : refId && `${texts.TICKET} #${refId}`}
      foot={
        <LargeButton
          label={isError ? appStrings.OK : appStrings.CONTINUE}
          onPress={leave}
          buttonTestID="coin-report-leave"
        />
      }
      testID="coin-report-result"
    />
  );
};

export default TokaraReportIssueStates;
