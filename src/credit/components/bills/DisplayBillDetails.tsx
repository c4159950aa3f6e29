import { Text, View } from 'react-native';
import { iconNames } from '@/contract/names/iconNames';
import type { LedraBillRecord } from '@/contract/records/credit';
import type { Numeric } from '@/contract/records/values';
import { getFormattedPesos } from '@/core/values/money';
import { toBoolean } from '@/core/values/typeTests';
import { getBillDetails } from '@/credit/rules/bills';
import { LEDRA_BILL_NAVIGATION } from '@/credit/rules/content/dashboard';
import { ledraScreenTestIds } from '@/credit/testIds';
import { ZTButton } from '@/ui/buttons/ZTButton';
import { FAIcon } from '@/ui/icons/FAIcon';
import { getSolidIcon } from '@/ui/icons/iconFamilies';
import { Containers } from '@/ui/styles/containers';
import { scaledWithText } from '@/ui/styles/dimensions';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

/** The bill whose button the owner has pressed. */
export interface PressedBill {
  id?: string;
  due_date?: string;
  /** One of `LEDRA_BILL_NAVIGATION`. */
  type: string;
  billId?: Numeric;
  btnName: string;
  isInstallment: boolean;
}

interface DisplayBillDetailsProps {
  bill?: LedraBillRecord;
  isLastBill?: boolean;
  isOverDue?: boolean;
  isProcessing?: boolean;
  testID?: string;
  onViewSummary?: (pressed: PressedBill) => void;
}

/** A row for a bill, with a button that opens the bill. */
export const DisplayBillDetails = ({
  bill = {},
  isLastBill = false,
  isOverDue = false,
  isProcessing = false,
  testID = '',
  onViewSummary,
}: DisplayBillDetailsProps) => {
  const styles = useStyles();
  const { id, inAppId, due_date, total_loan_amount } = bill;
  const isInstallment = toBoolean(bill.is_ledra_installment_credit_bill);
  const details = getBillDetails({ id, isInstallment, isProcessing, isOverDue });
  const { icon = getSolidIcon(iconNames.CHEVRON_RIGHT), btnName, content = '' } = details;
  const pale = isProcessing && styles.pale;
  const onPress = () =>
    onViewSummary?.({
      id: inAppId,
      due_date,
      type: isProcessing ? LEDRA_BILL_NAVIGATION.INFO : LEDRA_BILL_NAVIGATION.VIEW_BILL_SUMMARY,
      billId: id,
      btnName,
      isInstallment,
    });
  const label = isOverDue ? styles.urgentLabel : styles.label;
  return (
    <View
      style={[styles.row, !isLastBill && styles.line, !isLastBill && isOverDue && styles.urgentLine]}
      {...getID(`${testID}-detail`)}
    >
      <View style={[styles.words, { minWidth: scaledWithText(100) }]}>
        <Text style={[styles.amount, pale]} {...getID(ledraScreenTestIds.LEDRA_BILL_SUMMARY.DUE_AMOUNT)}>
          {getFormattedPesos(total_loan_amount)}
        </Text>
        <Text style={[styles.name, pale]}>{content}</Text>
      </View>
      <ZTButton
        label={btnName}
        onPress={onPress}
        buttonStyles={[styles.button, isOverDue && styles.urgentButton]}
        textStyles={label}
        rightIconComponent={<FAIcon icon={icon} size={12} color={label.color} />}
        hitSlop={4}
        buttonTestID={`${testID}-${btnName}`}
      />
    </View>
  );
};

const useStyles = createStyles((theme) => {
  const label = { ...Typography.semiBoldText, ...TextSize.row, flexShrink: 1 } as const;
  return {
    row: { ...Containers.rowBetweenCenter, flexWrap: 'wrap', gap: 12, padding: 12 },
    line: { borderBottomWidth: 1, borderBottomColor: theme.borderTertiary },
    urgentLine: { borderBottomColor: theme.borderNegative },
    words: { flex: 1 },
    amount: { ...Typography.boldText, ...TextSize.lead, color: theme.textHigh },
    name: { ...Typography.regularText, ...TextSize.row, color: theme.textHigh },
    pale: { color: theme.textLow },
    button: {
      ...Containers.rowCenterCenter,
      flexShrink: 0,
      gap: 8,
      minHeight: 40,
      paddingHorizontal: 12,
      borderWidth: 1,
      borderRadius: 10,
      borderColor: theme.primaryDefault,
      backgroundColor: theme.surface,
    },
    label: { ...label, color: theme.textPrimary },
    urgentButton: { borderColor: theme.negativeText, backgroundColor: theme.negativeText },
    urgentLabel: { ...label, color: theme.colorBGTextHigh },
  };
});
