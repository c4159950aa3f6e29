import { ScrollView, Text, View } from 'react-native';
import { getCurrentTime } from '@/analytics/timing';
import { isCurrentRunningBill } from '@/checkout/rules/payment/paymentTests';
import { PAYMENT_CONFIRMATION_PENDING } from '@/contract/credit';
import { screenNames } from '@/contract/names/screenNames';
import { restPaths } from '@/contract/paths/restPaths';
import type { BillSummary as Summary } from '@/contract/records/credit';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { envConfig } from '@/core/settings/envConfig';
import { toShortDate } from '@/core/values/dates';
import { getFormattedPesos } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { payBill } from '@/credit/bills/components/payBill';
import { reportBill } from '@/credit/bills/components/reportBill';
import { useBillReports } from '@/credit/bills/components/useBillReports';
import { billFilter } from '@/credit/bills/requests/billTransactions';
import { billLines } from '@/credit/bills/rules/billLines';
import { billTexts } from '@/credit/billTexts';
import { BillSummaryButtons } from '@/credit/components/bills/BillSummaryButtons';
import { SummaryDetails } from '@/credit/components/bills/SummaryDetails';
import { daysUntilDue } from '@/credit/rules/days';
import { ledraScreenTestIds } from '@/credit/testIds';
import { texts } from '@/credit/texts';
import { useLoadedRest } from '@/services/requests/useLoaded';
import { LoadedView } from '@/ui/loaders/LoadedView';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

const ids = ledraScreenTestIds.LEDRA_BILL_SUMMARY;

const screen = screenNames.LedraBillSummary;

/** One bill of store credit: the amount for each service, and a button to pay the bill. */
const BillSummary = ({ route: { params }, navigation }: ScreenProps<'BillSummary'>) => {
  const styles = useStyles();
  const { bill = {}, previousScreenName, ttiTimeStart } = params;
  const isRunning = isCurrentRunningBill(bill.id);
  const isOverdue = !isRunning && daysUntilDue(bill.due_date) < 0;
  const dueDay = toShortDate(bill.due_date);
  const summary = useLoadedRest<Summary>({
    baseURL: envConfig.VELORA_API_BASE_URL,
    path: restPaths.MY_LEDRA.BILL_SUMMARY,
    params: billFilter(bill),
  });
  useBillReports({ screen, bill, previousScreenName, ttiTimeStart });

  const due = toNumber(bill.total_loan_amount);
  const openBreakdown = () =>
    navigation.navigate('LedraBillBreakdown', { bill, previousScreenName: screen, ttiTimeStart: getCurrentTime() });
  return (
    <SimpleTemplate
      headerTitle={isRunning ? texts.CURRENT_BILL : `${texts.BILL_CAPITAL} #${bill.id}`}
      screenName={screen}
      showCartButton={false}
      testID={ids.BILL_SUMMARY}
    >
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <View style={styles.head}>
          <Text style={styles.amount} {...getID(ids.DUE_AMOUNT)}>
            {getFormattedPesos(due)}
          </Text>
          <Text style={[styles.date, isOverdue && styles.overdue]} {...getID(ids.DUE_DATE)}>
            {isRunning || !dueDay
              ? billTexts.NOT_YET_DUE
              : `${isOverdue ? texts.OVERDUE_SINCE : appStrings.DUE_ON} ${dueDay}`}
          </Text>
        </View>
        <LoadedView isSmall loaded={summary} failedText={billTexts.FAILED_TO_FETCH_BILL_SUMMARY}>
          {(data) => (
            <SummaryDetails
              summary={billLines(data.credits_summary ?? [])}
              payments={data.payments_summary ?? []}
              totalDue={due}
              testID={ids.BILL_SUMMARY}
              onViewBreakdown={openBreakdown}
            />
          )}
        </LoadedView>
      </ScrollView>
      <BillSummaryButtons
        handleBillPayment={due > 0 ? () => payBill(bill, screen) : undefined}
        handleReportIssue={() => reportBill(bill, screen)}
        showReportIssueOption={!isRunning}
        isAtBank={bill.status === PAYMENT_CONFIRMATION_PENDING}
        testID={ids.BILL_SUMMARY}
      />
    </SimpleTemplate>
  );
};

export default BillSummary;

const useStyles = createStyles((theme) => ({
  page: { flex: 1 },
  content: { paddingHorizontal: 14, paddingBottom: 16 },
  head: { alignItems: 'center', gap: 4, paddingVertical: 20 },
  amount: { ...Typography.boldText, fontSize: 32, lineHeight: 44, color: theme.textHigh },
  date: { ...Typography.semiBoldText, ...TextSize.text, paddingHorizontal: 12, color: theme.textMid },
  overdue: { borderRadius: 12, overflow: 'hidden', backgroundColor: theme.negativeBG, color: theme.negativeText },
}));
