import { ScrollView, Text, View } from 'react-native';
import { eventNames } from '@/analytics/eventNames';
import { click_button, log_event } from '@/analytics/events/popups';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import { restPaths } from '@/contract/paths/restPaths';
import { appStrings } from '@/core/appStrings';
import { useDraft } from '@/core/drafts';
import type { ScreenProps } from '@/core/feature';
import { useTellInFront } from '@/core/screenFocus';
import { envConfig } from '@/core/settings/envConfig';
import { usePending } from '@/core/usePending';
import { convertToLocalDate, formatDate, toShortDate } from '@/core/values/dates';
import { useRestAPIs } from '@/services/requests/useRestAPIs';
import { LargeButton } from '@/ui/buttons/LargeButton';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ScreenFoot } from '@/ui/components/ScreenFoot';
import { RadioMark } from '@/ui/fields/RadioMark';
import { ZTTextArea } from '@/ui/fields/ZTTextArea';
import { LoadingModal } from '@/ui/modals/LoadingModal';
import { cardEdge } from '@/ui/styles/cardEdge';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { disputeForm, OTHER_REASON, reasons } from '@/wallet/coins/rules/dispute';
import { texts } from '@/wallet/coins/texts';
import { CoinAmount } from '@/wallet/components/CoinAmount';
import { titleOf } from '@/wallet/rules/coinEntry';

const screen = screenNames.TokaraReportIssue;

const Detail = ({ name, value }: { name: string; value: string }) => {
  const styles = useStyles();
  return (
    <View style={styles.detail}>
      <Text style={styles.note}>{name}</Text>
      <Text style={styles.note}>{value}</Text>
    </View>
  );
};

/** Lets the owner report a wrong entry of the coin history. The owner chooses a reason and gets a ticket number. */
const TokaraReportIssues = ({ route: { params }, navigation }: ScreenProps<'TokaraReportIssues'>) => {
  const styles = useStyles();
  const { selectedItem = {}, previousScreenName } = params ?? {};
  const [reason, setReason] = useDraft(`reason about coins ${selectedItem.id}`, 0);
  const [words, setWords] = useDraft(`words about coins ${selectedItem.id}`, '');
  const { pending, waitFor } = usePending();
  const tellInFront = useTellInFront();
  const fail = (message?: string) =>
    tellInFront(() => navigation.navigate('ReportIssueStates', { isError: true, message, previousScreenName }));
  const { postData } = useRestAPIs<{ ticket_id?: string } | null>({
    onCompleted: ({ data }) => {
      const refId = data?.ticket_id;
      tellInFront(() => navigation.replace('ReportIssueStates', { isError: false, refId, previousScreenName }));
    },
    onFailed: ({ text, isRefusal }) => fail(isRefusal ? text : undefined),
  });

  const isOther = reason === OTHER_REASON;
  const message = isOther ? words.trim() : reasons.find(({ id }) => id === reason)?.type;
  const handleIssue = (chosen: string) =>
    waitFor(texts.REPORTING_ISSUE_PLEASE_WAIT, () => {
      click_button({ parameters: { 'Button Name': ButtonNames.SUBMIT, current_screen_name: screen } });
      log_event({
        eventName: eventNames.FINISH_DISPUTE_TOKARA_TRANSACTION,
        parameters: { reason: chosen, current_screen_name: screen },
      });
      const data = disputeForm(selectedItem, chosen);
      const path = restPaths.TOKARA_WALLET.DISPUTE_TRANSACTION;
      return postData({ baseURL: envConfig.TELCO_API_BASE_URL, path, data });
    });
  const at = selectedItem.created_at_local ?? convertToLocalDate(selectedItem.createdAt);
  return (
    <SimpleTemplate headerTitle={texts.YOUR_TOKARA} screenName={screen} showCartButton={false}>
      <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        <View style={styles.entry}>
          <Text style={styles.heading}>{appStrings.TRANSACTION_DETAILS}</Text>
          <View style={styles.detail}>
            <Text style={styles.title}>{titleOf(selectedItem)}</Text>
            <CoinAmount entry={selectedItem} />
          </View>
          <Detail name={appStrings.DATE} value={toShortDate(at)} />
          <Detail name={texts.TIME} value={formatDate(at, 'h:mm A')} />
        </View>
        <Text style={styles.question} accessibilityRole="header">
          {texts.WHAT_WAS_WRONG_WITH_THIS_TRANSACTION}
        </Text>
        {reasons.map(({ id, type }) => (
          <TouchableOpacity
            key={id}
            style={styles.reason}
            activeOpacity={0.8}
            onPress={() => setReason(id)}
            accessibilityRole="radio"
            aria-checked={id === reason}
            {...getID(`coin-report-reason-${id}`)}
          >
            <RadioMark isSelected={id === reason} />
            <Text style={styles.reasonText}>{type}</Text>
          </TouchableOpacity>
        ))}
        {isOther && (
          <ZTTextArea label={texts.TELL_US} value={words} onChangeText={setWords} textAreaID="coin-report-words" />
        )}
      </ScrollView>
      <ScreenFoot>
        <LargeButton
          label={appStrings.SUBMIT}
          isDisabled={!message}
          onPress={() => message && handleIssue(message)}
          buttonTestID="coin-report-submit"
        />
      </ScreenFoot>
      <LoadingModal show={pending !== ''} message={pending} />
    </SimpleTemplate>
  );
};

export default TokaraReportIssues;

const useStyles = createStyles((theme) => ({
  page: { paddingHorizontal: 14, paddingBottom: 16 },
  entry: { ...cardEdge(theme), gap: 4, padding: 12 },
  heading: { ...Typography.regularText, ...TextSize.note, color: theme.textLow },
  detail: { ...Containers.rowBetweenStart, gap: 12 },
  title: { ...Typography.titleText, flex: 1, lineHeight: 20, color: theme.textHigh },
  note: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  question: { ...Typography.boldText, ...TextSize.lead, paddingTop: 20, paddingBottom: 8, color: theme.textHigh },
  reason: { ...Containers.rowStartCenter, gap: 12, minHeight: 48, paddingVertical: 8 },
  reasonText: { ...Typography.regularText, flex: 1, fontSize: 15, lineHeight: 22, color: theme.textHigh },
}));
