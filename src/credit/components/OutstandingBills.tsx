import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { view_all_ledrabills } from '@/analytics/events/wallet';
import { getCurrentTime } from '@/analytics/timing';
import { isCurrentRunningBill } from '@/checkout/rules/payment/paymentTests';
import { ButtonNames } from '@/contract/names/buttonNames';
import type { LedraBillRecord } from '@/contract/records/credit';
import { appStrings } from '@/core/appStrings';
import { navigate } from '@/core/navigation';
import { LEDRA_REBRANDING } from '@/core/productNames';
import { toFullDate } from '@/core/values/dates';
import { billTexts } from '@/credit/billTexts';
import { billTag } from '@/credit/rules/billTag';
import { outstandingBillsSlice } from '@/credit/state/outstandingBillsSlice';
import { ledraScreenTestIds } from '@/credit/testIds';
import { texts } from '@/credit/texts';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { DisplayAmount } from '@/ui/components/DisplayAmount';
import { StatusChip } from '@/ui/components/StatusChip';
import { HeadingWithAll } from '@/ui/lists/HeadingWithAll';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { HomeSectionLoader } from './HomeSectionLoader';

interface OutstandingBillsProps {
  testID?: string;
  screenName?: string;
}

/** The most urgent bills of store credit. A button opens the list of all bills. */
export const OutstandingBills = ({ testID = '', screenName = '' }: OutstandingBillsProps) => {
  const styles = useStyles();
  const loading = useSelector(outstandingBillsSlice.selectors.loading);
  const bills = useSelector(outstandingBillsSlice.selectors.overdueBills);
  if (loading) return <HomeSectionLoader />;
  // Leave out the current bill, because it isn't due yet.
  const urgent = bills.flatMap((bill) => {
    const tag = isCurrentRunningBill(bill.id) ? undefined : billTag(bill);
    return tag ? [{ bill, tag }] : [];
  });
  if (!bills.length) return null;

  const opened = () => ({ previousScreenName: screenName, ttiTimeStart: getCurrentTime() });
  const viewAll = () => {
    view_all_ledrabills({ parameters: { button_name: ButtonNames.ViewAll, current_screen_name: screenName } });
    navigate('MyLedraStack', { screen: 'MyLedraDashBoard', params: opened() });
  };
  const openBill = (bill: LedraBillRecord) =>
    navigate('MyLedraStack', { screen: 'LedraBillSummary', params: { bill, ...opened() } });
  return (
    <View style={styles.section} {...getID(testID)}>
      <HeadingWithAll title={billTexts.OUTSTANDING_BILLS} onViewAll={viewAll} />
      {urgent.map(({ bill, tag }) => (
        <TouchableOpacity
          key={bill.inAppId}
          style={styles.bill}
          activeOpacity={0.8}
          accessibilityRole="button"
          onPress={() => openBill(bill)}
          {...getID(testID + ledraScreenTestIds.OUTSTANDING_BILLS.BODY)}
        >
          <View style={styles.row}>
            <Text style={styles.name}>{`${LEDRA_REBRANDING.Ledra} ${texts.BILL_CAPITAL} #${bill.id}`}</Text>
            <StatusChip {...tag} />
          </View>
          <View style={styles.row}>
            <Text style={styles.note}>{`${appStrings.DUE_ON} ${toFullDate(bill.due_date)}`}</Text>
            <DisplayAmount amount={bill.total_loan_amount ?? 0} roundingType="round" />
          </View>
        </TouchableOpacity>
      ))}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  section: { paddingVertical: 16, paddingHorizontal: 14, backgroundColor: theme.surface },
  bill: { gap: 4, paddingVertical: 12, borderTopWidth: 1, borderTopColor: theme.borderTertiary },
  row: { ...Containers.rowBetweenCenter, gap: 12 },
  name: { ...Typography.titleText, flex: 1, lineHeight: 19, color: theme.textHigh },
  note: { ...Typography.regularText, ...TextSize.row, flex: 1, color: theme.textMid },
}));
