import { Text, TouchableOpacity, View } from 'react-native';
import { useSelector } from 'react-redux';
import { view_all_ledrabills } from '@/analytics/events/wallet';
import { getCurrentTime } from '@/analytics/timing';
import { ButtonNames } from '@/contract/buttonNames';
import { iconNames } from '@/contract/iconNames';
import type { LedraBillRecord } from '@/contract/records/credit';
import { appStrings } from '@/core/appStrings';
import { toFullDate } from '@/core/dates';
import { navigate } from '@/core/navigation';
import { LEDRA_REBRANDING } from '@/core/productNames';
import { billTexts } from '@/credit/billTexts';
import { billTag } from '@/credit/rules/billTag';
import { outstandingBillsSlice } from '@/credit/state/outstandingBillsSlice';
import { ledraScreenTestIds } from '@/credit/testIds';
import { texts } from '@/credit/texts';
import { HomeSectionLoader } from '@/home/components/transactions/HomeSectionLoader';
import { StatusChip } from '@/ui/components/StatusChip';
import { FAIcon } from '@/ui/icons/FAIcon';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { DisplayAmount } from '@/wallet/components/DisplayAmount';

interface OutstandingBillsProps {
  testID?: string;
  screenName?: string;
}

/** The bills of store credit that are overdue, or due by tomorrow. */
export const OutstandingBills = ({ testID = '', screenName = '' }: OutstandingBillsProps) => {
  const styles = useStyles();
  const loading = useSelector(outstandingBillsSlice.selectors.loading);
  const bills = useSelector(outstandingBillsSlice.selectors.overdueBills);
  if (loading) return <HomeSectionLoader />;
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
      <View style={styles.top}>
        <Text style={styles.title} accessibilityRole="header">
          {billTexts.OUTSTANDING_BILLS}
        </Text>
        <TouchableOpacity style={styles.more} onPress={viewAll} hitSlop={10} accessibilityRole="button">
          <Text style={styles.link}>{appStrings.VIEW_ALL}</Text>
          <FAIcon icon={iconNames.CHEVRON_RIGHT} size={16} color={styles.link.color} />
        </TouchableOpacity>
      </View>
      {bills.map((bill) => {
        const tag = billTag(bill);
        if (!tag) return null;
        return (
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
              <Text style={styles.note}>{`${texts.DUE_ON} ${toFullDate(bill.due_date)}`}</Text>
              <DisplayAmount amount={bill.total_loan_amount ?? 0} roundingType="round" />
            </View>
          </TouchableOpacity>
        );
      })}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  section: { paddingVertical: 16, paddingHorizontal: 14, backgroundColor: theme.surface },
  top: { ...Containers.rowBetweenCenter, gap: 12, marginBottom: 4 },
  title: { ...Typography.boldText, flexShrink: 1, fontSize: 15, lineHeight: 24, color: theme.textHigh },
  more: { ...Containers.rowStartCenter, gap: 4 },
  link: { ...Typography.semiBoldText, fontSize: 13, lineHeight: 18, color: theme.textPrimary },
  bill: { gap: 4, paddingVertical: 12, borderTopWidth: 1, borderTopColor: theme.borderTertiary },
  row: { ...Containers.rowBetweenCenter, gap: 12 },
  name: { ...Typography.titleText, flex: 1, lineHeight: 19, color: theme.textHigh },
  note: { ...Typography.regularText, flex: 1, fontSize: 13, lineHeight: 18, color: theme.textMid },
}));
