import { Text, View } from 'react-native';
import { click_button } from '@/analytics/events/popups';
import { view_credit_bill } from '@/analytics/events/wallet';
import { getCurrentTime } from '@/analytics/timing';
import { ttiComponentNames } from '@/analytics/timingNames';
import { KeyValueText } from '@/checkout/components/summary/KeyValueText';
import { ButtonNames } from '@/contract/names/buttonNames';
import { screenNames } from '@/contract/names/screenNames';
import type { InstallmentBillSummary } from '@/contract/records/credit';
import { appStrings } from '@/core/appStrings';
import type { ScreenProps } from '@/core/feature';
import { getFormattedPesos, roundNumberToTwoDecimals } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { DisplayBill } from '@/credit/bills/components/DisplayBill';
import { useBillReports } from '@/credit/bills/components/useBillReports';
import { billTexts as texts } from '@/credit/billTexts';
import { planRequest } from '@/credit/requests/planRequest';
import { ledraScreenTestIds } from '@/credit/testIds';
import { useLoadedRest } from '@/services/requests/useLoaded';
import { LoadedList } from '@/ui/lists/LoadedList';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';
import { cardEdge } from '@/ui/styles/cardEdge';
import { TextSize, Typography } from '@/ui/styles/typography';
import { SimpleTemplate } from '@/ui/templates/SimpleTemplate';
import { createStyles } from '@/ui/theme/createStyles';

const screen = screenNames.InstallmentSummary;
const testID = ledraScreenTestIds.LEDRA_INSTALLMENT_BILL_SUMMARY.INSTALLMENT_SUMMARY;

const Plan = ({ plan }: { plan: NonNullable<InstallmentBillSummary['ledra_installment_summary']> }) => {
  const styles = useStyles();
  const rate = toNumber(plan.initial_interest_percentage);
  const fee =
    rate > 0 ? `${appStrings.PROCESSING_FEE} (${roundNumberToTwoDecimals(rate)}%)` : appStrings.PROCESSING_FEE;
  return (
    <View style={styles.card}>
      {plan.remarks ? <Text style={styles.remarks}>{plan.remarks}</Text> : null}
      <Text style={styles.title}>{texts.INSTALLMENT_SUMMARY}</Text>
      <KeyValueText keyText={appStrings.ORDER_SUBTOTAL} valueText={getFormattedPesos(plan.initial_principal_amount)} />
      <KeyValueText keyText={fee} valueText={getFormattedPesos(plan.initial_interest_amount)} />
      <KeyValueText keyText={texts.TOTAL_COST} valueText={getFormattedPesos(plan.initial_due_amount)} />
    </View>
  );
};

/** A purchase that the store pays back in parts, with a bill for each part. */
const InstallmentSummary = ({ route: { params }, navigation }: ScreenProps<'InstallmentSummary'>) => {
  const styles = useStyles();
  const { bill = {}, previousScreenName, ttiTimeStart } = params;
  const { ledra_installment_credit_info_id } = bill;
  const summary = useLoadedRest<InstallmentBillSummary>(planRequest(ledra_installment_credit_info_id));
  useBillReports({
    screen,
    bill,
    previousScreenName,
    ttiTimeStart,
    componentName: ttiComponentNames.MY_LEDRA.LEDRA_INSTALLMENT_BILL_SUMMARY,
    report: view_credit_bill,
  });

  const { data } = summary;
  const bills =
    data &&
    (data.credit_info_summary ?? []).map((one) => ({
      ...one,
      ledra_installment_credit_info_id,
      inAppId: String(one.id),
    }));
  const openBill = (inAppId?: string) => {
    const chosen = bills?.find((one) => one.inAppId === inAppId);
    if (!chosen) return;
    const button = { 'Button Name': ButtonNames.MANAGE_LEDRA_BILL, current_screen_name: screen };
    click_button({ parameters: { ...button, credit_info_id: chosen.id, installment_plan_id: chosen.id } });
    navigation.navigate('LedraBillSummary', {
      bill: chosen,
      previousScreenName: screen,
      ttiTimeStart: getCurrentTime(),
    });
  };
  const plan = data?.ledra_installment_summary;
  return (
    <SimpleTemplate headerTitle={texts.INSTALLMENT} screenName={screen} showCartButton={false} testID={testID}>
      <LoadedList
        loaded={summary}
        data={bills}
        keyExtractor={({ inAppId }) => inAppId}
        contentContainerStyle={styles.list}
        ListHeaderComponentStyle={!bills?.length && styles.alone}
        ListHeaderComponent={
          <>
            {plan && <Plan plan={plan} />}
            {bills?.length ? <Text style={styles.title}>{texts.UPCOMING_PAYMENTS}</Text> : null}
          </>
        }
        renderItem={({ item }) => <DisplayBill displayDueDate bill={item} onViewSummary={openBill} testID={testID} />}
        empty={<ZTEmptyList message={texts.NO_PAYMENTS} />}
        failedText={texts.FAILED_TO_FETCH_INSTALLMENT_BILL_SUMMARY}
      />
    </SimpleTemplate>
  );
};

export default InstallmentSummary;

const useStyles = createStyles((theme) => ({
  list: { paddingHorizontal: 14, paddingBottom: 16 },
  alone: { paddingHorizontal: 14 },
  card: { ...cardEdge(theme), padding: 14, marginBottom: 16 },
  remarks: { ...Typography.semiBoldText, ...TextSize.row, marginBottom: 8, color: theme.textHigh },
  title: { ...Typography.boldText, ...TextSize.lead, marginBottom: 8, color: theme.textHigh },
}));
