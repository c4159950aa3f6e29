import { ScrollView, Text, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { restPaths } from '@/contract/paths/restPaths';
import type { IssueTypeRecord } from '@/contract/records/credit';
import { appStrings } from '@/core/appStrings';
import { useDraft } from '@/core/drafts';
import type { ScreenProps } from '@/core/feature';
import { useTellInFront } from '@/core/screenFocus';
import { envConfig } from '@/core/settings/envConfig';
import { DisplayReportIssues } from '@/credit/components/bills/DisplayReportIssues';
import { ReportIssue } from '@/credit/reports/components/ReportIssue';
import { useReportIssue } from '@/credit/reports/requests/useReportIssue';
import {
  isAnswered,
  noAnswers,
  orderIssueTypes,
  reportedDetails,
  withChosen,
  withDetail,
} from '@/credit/reports/rules/issueReports';
import { reportTexts as texts } from '@/credit/reportTexts';
import { LedraReportIssue } from '@/credit/rules/content/reportIssue';
import { ledraScreenTestIds } from '@/credit/testIds';
import { useLoadedRest } from '@/services/requests/useLoaded';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';
import { LoadedView } from '@/ui/loaders/LoadedView';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

const screenName = screenNames.LedraReportIssue;
const testID = ledraScreenTestIds.LEDRA_REPORT_ISSUE.REPORT_ISSUE;
const characterLimit = 1200;

/**
 * Lets the owner report a problem with a bill or with a purchase on it. They choose the problem first, and then fill in
 * the form for it.
 */
const LedraReportIssues = ({ route: { params }, navigation }: ScreenProps<'LedraReportIssues'>) => {
  const styles = useStyles();
  const { creditInfoId = '', creditTransactionIds, previousScreenName, billBreakdownList } = params;
  const types = useLoadedRest<readonly IssueTypeRecord[]>({
    baseURL: envConfig.VELORA_API_BASE_URL,
    path: restPaths.MY_LEDRA.GET_REPORT_ISSUES,
  });
  const draft = `about bill ${creditInfoId}`;
  const [issue, setIssue] = useDraft<IssueTypeRecord | undefined>(`issue ${draft}`, undefined);
  const [isForm, setForm] = useDraft(`form ${draft}`, false);
  const [answers, setAnswers] = useDraft(`answers ${draft}`, noAnswers);
  const form = issue?.app_screentype;

  const tellInFront = useTellInFront();
  const { sendReport, sending } = useReportIssue({
    onSent: (refId) =>
      tellInFront(() => navigation.replace('ReportIssueStates', { isError: false, refId, previousScreenName })),
    onNotSent: (errorMessage, requestData) =>
      tellInFront(() =>
        navigation.replace('ReportIssueStates', { isError: true, errorMessage, requestData, previousScreenName }),
      ),
  });

  const onPressBack = () => {
    if (!isForm || previousScreenName === screenNames.ActivityDetails) return navigation.goBack();
    setForm(false);
    setAnswers(noAnswers);
  };
  useBackHandler({ onPressBack: () => navigation.goBack() });

  const button = isForm ? ButtonNames.SUBMIT : ButtonNames.PROCEED;
  const goOn = () => {
    click_button({ parameters: { 'Button Name': button, current_screen_name: screenName } });
    if (!isForm) return setForm(true);
    sendReport({
      details: reportedDetails(form, answers),
      credit_info_id: creditInfoId,
      issue_type_id: issue?.id ?? 0,
    });
  };

  return (
    <SimpleTemplate
      headerTitle={LedraReportIssue.header}
      screenName={screenName}
      onPressBack={onPressBack}
      showCartButton={false}
      testID={testID}
    >
      {isForm ? (
        <ReportIssue
          issue={issue}
          answers={answers}
          characterLimit={characterLimit}
          creditInfoId={creditInfoId}
          creditTransactionIds={creditTransactionIds}
          billBreakdownList={billBreakdownList}
          onTransactionsSelected={(id, isChosen) => setAnswers((before) => withChosen(before, id, isChosen))}
          onChangeText={(text) => setAnswers((before) => (text.length > characterLimit ? before : { ...before, text }))}
          onDetailsChange={(value, name) => setAnswers((before) => withDetail(before, name, value))}
          testID={`${testID}-option`}
        />
      ) : (
        <ScrollView style={styles.page} contentContainerStyle={styles.content}>
          <ZTIcons icon={illustrationNames.PAPER_DOCUMENTS} />
          <Text style={styles.title} {...getID(`${testID}-title`)}>
            {LedraReportIssue.title}
          </Text>
          <LoadedView isSmall loaded={types} failedText={texts.FAILED_TO_FETCH_ISSUES} style={styles.types}>
            {(data) =>
              data.length ? (
                <View style={styles.types}>
                  <DisplayReportIssues
                    issueOptions={orderIssueTypes(data)}
                    selectedId={issue?.id}
                    handleOnSelection={setIssue}
                    testID={`${testID}-option`}
                  />
                </View>
              ) : (
                <ZTEmptyList message={texts.NO_ISSUES} />
              )
            }
          </LoadedView>
        </ScrollView>
      )}
      <ScreenFoot>
        <LargeButton
          label={isForm ? appStrings.SUBMIT : appStrings.CONTINUE}
          isDisabled={isForm ? !isAnswered(form, answers) : !issue}
          onPress={goOn}
          buttonTestID={`${testID}-${button}`}
        />
      </ScreenFoot>
      <LoadingModal show={sending !== ''} message={sending} testID={testID} />
    </SimpleTemplate>
  );
};

export default LedraReportIssues;

const useStyles = createStyles((theme) => ({
  page: { flex: 1 },
  content: { alignItems: 'center', paddingTop: 20, paddingHorizontal: 14, paddingBottom: 16 },
  title: { ...Typography.boldText, ...TextSize.title, marginVertical: 16, textAlign: 'center', color: theme.textHigh },
  types: { alignSelf: 'stretch' },
}));
