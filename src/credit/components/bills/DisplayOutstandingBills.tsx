import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { isCurrentRunningBill } from '@/checkout/rules/payment/paymentTests';
import { LedraCreditTypes } from '@/contract/credit';
import { iconNames } from '@/contract/names/iconNames';
import type { LedraBillRecord } from '@/contract/records/credit';
import { appStrings } from '@/core/appStrings';
import { toShortDate } from '@/core/values/dates';
import { toBoolean } from '@/core/values/typeTests';
import { billTexts as texts } from '@/credit/billTexts';
import { handleBillNavigation } from '@/credit/components/handleBillNavigation';
import { useGetOutStandingBills } from '@/credit/requests/outstandingBills';
import { getBillDetails } from '@/credit/rules/bills';
import { billTag } from '@/credit/rules/billTag';
import { LEDRA_BILL_NAVIGATION } from '@/credit/rules/content/dashboard';
import { ledraScreenTestIds } from '@/credit/testIds';
import { texts as creditTexts } from '@/credit/texts';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { DisplayAmount } from '@/ui/components/DisplayAmount';
import { StatusChip } from '@/ui/components/StatusChip';
import { FAIcon } from '@/ui/icons/FAIcon';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { LoadedList } from '@/ui/lists/LoadedList';
import { ZTEmptyList } from '@/ui/lists/ZTEmptyList';
import { cardRow } from '@/ui/styles/cardEdge';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

const ids = ledraScreenTestIds.OUTSTANDING_BILLS;

interface DisplayOutstandingBillsProps {
  testID: string;
  headerComponents?: () => ReactNode;
  footerComponents?: ReactNode;
  screenName?: string;
  /** The weekdays when the store pays its bills. */
  billingDays?: readonly string[];
  calculatingLimits?: boolean;
}

interface BillProps {
  bill: LedraBillRecord;
  /** True if the bill is for a purchase that hasn't been split into installments yet. */
  isProcessing: boolean;
  screenName: string;
  testID: string;
}

const Bill = ({ bill, isProcessing, screenName, testID }: BillProps) => {
  const styles = useStyles();
  const isInstallment = toBoolean(bill.is_ledra_installment_credit_bill);
  const tag = isProcessing ? undefined : billTag(bill);
  const isOverDue = tag?.kind === 'trouble';
  const { content } = getBillDetails({ id: bill.id, isInstallment });
  const dueDay = toShortDate(bill.due_date);
  const day =
    tag || isCurrentRunningBill(bill.id) || !dueDay ? appStrings.AMOUNT_DUE : `${appStrings.DUE_ON} ${dueDay}`;
  const type = isProcessing ? LEDRA_BILL_NAVIGATION.INFO : LEDRA_BILL_NAVIGATION.VIEW_BILL_SUMMARY;
  return (
    <TouchableOpacity
      style={[styles.bill, isOverDue && styles.overdue]}
      activeOpacity={0.8}
      accessibilityRole="button"
      onPress={() => handleBillNavigation({ type, selectedBill: bill, screenName })}
      {...getID(testID + ids.BODY)}
    >
      <View style={styles.words}>
        <View style={styles.row}>
          <Text style={styles.name}>{isProcessing ? creditTexts.INSTALLMENTS_BEING_PROCESSED : content}</Text>
          {tag && <StatusChip {...tag} />}
        </View>
        <View style={styles.row}>
          <Text style={styles.note}>{isProcessing ? creditTexts.AMOUNT_TO_BE_SPLIT : day}</Text>
          <DisplayAmount amount={bill.total_loan_amount ?? 0} roundingType="round" />
        </View>
        {isOverDue && (
          <View style={styles.pay}>
            <Text style={styles.payText}>{creditTexts.LEDRA_PAY_BILL_NOW}</Text>
          </View>
        )}
      </View>
      {!isOverDue && <FAIcon icon={isProcessing ? iconNames.CIRCLE_INFO : iconNames.CHEVRON_RIGHT} size={14} />}
    </TouchableOpacity>
  );
};

/** All unpaid bills, as the content of a screen. */
export const DisplayOutstandingBills = ({
  testID,
  headerComponents,
  footerComponents,
  screenName = '',
  billingDays = [],
  calculatingLimits = false,
}: DisplayOutstandingBillsProps) => {
  const styles = useStyles();
  const { billsSortedByDate, loaded } = useGetOutStandingBills();
  const groups = Object.entries(billsSortedByDate).sort(([a], [b]) => (a < b ? -1 : 1));
  const bills = groups.flatMap(([group, due]) =>
    due.map((bill) => ({ bill, isProcessing: group === LedraCreditTypes.INSTALLMENT })),
  );
  return (
    <LoadedList
      loaded={loaded}
      data={bills}
      style={styles.list}
      keyExtractor={({ bill }) => String(bill.inAppId)}
      renderItem={({ item }) => <Bill {...item} screenName={screenName} testID={testID} />}
      ListHeaderComponent={
        <>
          {headerComponents?.()}
          <View style={styles.header} {...getID(testID + ids.HEADER)}>
            <Text style={styles.title} accessibilityRole="header">
              {texts.OUTSTANDING_BILLS}
            </Text>
            {!calculatingLimits && billingDays.length > 0 && (
              <Text style={styles.days}>{`${texts.DUE_EVERY} ${billingDays.join(', ')}`}</Text>
            )}
          </View>
        </>
      }
      ListFooterComponent={<View style={styles.footer}>{footerComponents}</View>}
      empty={
        <ZTEmptyList
          picture={<ZTIcons icon={illustrationNames.SUCCESS} />}
          title={texts.NO_BILLS_TITLE}
          message={texts.NO_BILLS}
        />
      }
      failedText={creditTexts.FAILED_TO_FETCH_BILLS}
      isSmall
    />
  );
};

const useStyles = createStyles((theme) => ({
  list: { backgroundColor: theme.surface },
  header: {
    ...Containers.rowBetweenCenter,
    flexWrap: 'wrap',
    columnGap: 12,
    paddingTop: 16,
    paddingBottom: 8,
    paddingHorizontal: 14,
  },
  title: { ...Typography.boldText, ...TextSize.lead, color: theme.textHigh },
  days: { ...Typography.regularText, ...TextSize.note, color: theme.textLow },
  bill: {
    ...cardRow(theme),
    marginBottom: 8,
    marginHorizontal: 14,
  },
  overdue: { borderColor: theme.negativeBase, backgroundColor: theme.negativeBG },
  words: { flex: 1, gap: 4 },
  row: { ...Containers.rowBetweenCenter, gap: 12 },
  name: { ...Typography.titleText, flex: 1, lineHeight: 19, color: theme.textHigh },
  note: { ...Typography.regularText, ...TextSize.row, flex: 1, color: theme.textMid },
  pay: {
    ...Containers.columnCenterCenter,
    alignSelf: 'flex-end',
    minHeight: 44,
    marginTop: 8,
    paddingHorizontal: 16,
    borderRadius: 10,
    backgroundColor: theme.primaryBase,
  },
  payText: { ...Typography.boldText, ...TextSize.row, color: theme.colorBGTextHigh },
  footer: { paddingTop: 12 },
}));
