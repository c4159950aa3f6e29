import { StyleSheet, View } from 'react-native';
import { PayLaterBilling } from '@/checkout/credit/components/PayLaterBilling';
import { LedraInterestTypes, RUNNING_BILL_ID } from '@/contract/credit';
import type { IssueTypeRecord } from '@/contract/records/credit';
import { dispatch } from '@/core/state/store';
import { formatDate } from '@/core/values/dates';
import { DisplayBillDetails } from '@/credit/components/bills/DisplayBillDetails';
import { DisplayOutstandingBills } from '@/credit/components/bills/DisplayOutstandingBills';
import { DisplayReportIssues } from '@/credit/components/bills/DisplayReportIssues';
import { ReportDetailsForm } from '@/credit/components/bills/ReportDetailsForm';
import { DisplayDailyLimit } from '@/credit/components/DisplayDailyLimit';
import { LedraLimit } from '@/credit/components/LedraLimit';
import { MyLedraDashboard } from '@/credit/rules/content/dashboard';
import { arrangeBills } from '@/credit/rules/outstandingBills';
import { updateOutstandingBills } from '@/credit/state/outstandingBillsSlice';
import { Sample } from './Sample';

const { vudarur, duridu, locked, temporarilyLocked } = MyLedraDashboard;
const due = (days: number) => formatDate(Date.now() + days * 86_400_000);
const bills = [
  { id: 1187, due_date: due(-2), total_loan_amount: '850' },
  { id: 1192, due_date: due(1), total_loan_amount: '400.5' },
  { id: RUNNING_BILL_ID, due_date: due(9), total_loan_amount: '12250' },
];
const issue = (id: number, type: string) => ({ id, type, app_screentype: 'generic' }) as IssueTypeRecord;

export const Credit = () => {
  dispatch(updateOutstandingBills(arrangeBills(bills)));
  return (
    <>
      <Sample name="LedraLimit, DisplayDailyLimit">
        <View style={styles.row}>
          <LedraLimit type={vudarur} amount={6500} maxLimit={8000} hasTwoLimits testID="vudarur" />
          <LedraLimit type={duridu} amount={2999.5} maxLimit={3000.5} testID="duridu" />
        </View>
        <DisplayDailyLimit dailyLimit={2000} overallLimit={11000} />
        <DisplayDailyLimit dailyLimit={0} overallLimit={11000} />
        <View style={styles.row}>
          <LedraLimit type={vudarur} loading hasTwoLimits testID="vudarur" />
          <LedraLimit type={duridu} amount={3000} isLockedTemporarily testID="duridu" />
        </View>
        <DisplayDailyLimit loading />
        <LedraLimit type={temporarilyLocked} isLocked isLockedTemporarily testID="locked-for-now" />
        <LedraLimit type={locked} isLocked testID="locked" />
      </Sample>
      <Sample name="DisplayOutstandingBills">
        <DisplayOutstandingBills testID="bills" billingDays={['Monday', 'Thursday']} />
      </Sample>
      <Sample name="DisplayBillDetails">
        <DisplayBillDetails bill={bills[0]} isOverDue />
        <DisplayBillDetails bill={bills[1]} />
        <DisplayBillDetails bill={{ ...bills[2], is_ledra_installment_credit_bill: 1 }} isProcessing isLastBill />
      </Sample>
      <Sample name="DisplayReportIssues, ReportDetailsForm">
        <DisplayReportIssues
          selectedId={1}
          issueOptions={[issue(1, 'Mali ang halaga na nakolekta sa akin ng shipper'), issue(2, 'Hindi ko ito binili')]}
        />
        <ReportDetailsForm />
      </Sample>
      <Sample name="PayLaterBilling">
        <PayLaterBilling
          usedCredit={1000}
          processingFee={3}
          interestType={LedraInterestTypes.PERCENTAGE}
          payLaterDueDate={due(9)}
          payLaterDescription="Magbayad sa loob ng 7 araw"
        />
      </Sample>
    </>
  );
};

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
