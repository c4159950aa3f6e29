import { View } from 'react-native';
import { engage_with_bill_breakdown } from '@/analytics/events/wallet';
import { ttiComponentNames } from '@/analytics/timingNames';
import { KeyValueText } from '@/checkout/components/summary/KeyValueText';
import { PAYMENT_CONFIRMATION_PENDING } from '@/contract/credit';
import { screenNames } from '@/contract/names/screenNames';
import type { CreditTransactionRecord } from '@/contract/records/credit';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { getFormattedPesos } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { DayHeader } from '@/credit/bills/components/DayHeader';
import { payBill } from '@/credit/bills/components/payBill';
import { reportBill } from '@/credit/bills/components/reportBill';
import { useBillReports } from '@/credit/bills/components/useBillReports';
import { billTransactionsRequest } from '@/credit/bills/requests/billTransactions';
import { isDay, transactionDays } from '@/credit/bills/rules/transactionDays';
import { billTexts as texts } from '@/credit/billTexts';
import { BillSummaryButtons } from '@/credit/components/bills/BillSummaryButtons';
import { BillTransaction } from '@/credit/components/bills/BillTransaction';
import { ledraScreenTestIds } from '@/credit/testIds';
import { useLoadedRest } from '@/services/requests/useLoaded';
import { LoadedList } from '@/ui/lists/LoadedList';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { getID } from '@/ui/testIds';

const screen = screenNames.LedraBillBreakdown;
const testID = ledraScreenTestIds.LEDRA_BILL_BREAKDOWN.BILL_BREAKDOWN;

/** All purchases on a bill. */
const BillBreakDown = ({ route: { params } }: ScreenProps<'BillBreakDown'>) => {
  const { bill = {}, previousScreenName, ttiTimeStart } = params;
  const transactions = useLoadedRest<readonly CreditTransactionRecord[]>(billTransactionsRequest(bill));
  useBillReports({
    screen,
    bill,
    previousScreenName,
    ttiTimeStart,
    componentName: ttiComponentNames.MY_LEDRA.LEDRA_BILL_BREAKDOWN,
    report: engage_with_bill_breakdown,
  });
  const due = toNumber(bill.total_loan_amount);
  return (
    <SimpleTemplate headerTitle={texts.BREAKDOWN} screenName={screen} showCartButton={false} testID={testID}>
      <LoadedList
        isSmall
        loaded={transactions}
        data={transactions.data && transactionDays(transactions.data, bill)}
        keyExtractor={({ id }) => String(id)}
        contentContainerStyle={styles.list}
        renderItem={({ item }) =>
          isDay(item) ? (
            <DayHeader date={item.dateKey} />
          ) : (
            <BillTransaction isOwed transaction={item} testID={`${testID}-transaction`} />
          )
        }
        empty={<ZTEmptyList message={texts.NO_LINES} />}
        failedText={texts.FAILED_TO_FETCH_TRANSACTIONS}
      />
      <View style={styles.total} {...getID(`${testID}-total`)}>
        <KeyValueText keyText={appStrings.TOTAL_AMOUNT_DUE_CAPITAL} valueText={getFormattedPesos(due)} />
      </View>
      <BillSummaryButtons
        handleBillPayment={due > 0 ? () => payBill(bill, screen) : undefined}
        handleReportIssue={() => reportBill(bill, screen, transactions.data)}
        showReportIssueOption={toNumber(bill.id) > 0}
        isAtBank={bill.status === PAYMENT_CONFIRMATION_PENDING}
        testID={testID}
      />
    </SimpleTemplate>
  );
};

export default BillBreakDown;

const styles = { list: { paddingHorizontal: 14, paddingBottom: 16 }, total: { paddingTop: 8, paddingHorizontal: 14 } };
