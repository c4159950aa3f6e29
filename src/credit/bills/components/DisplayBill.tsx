import { Text, View } from 'react-native';
import { isCurrentRunningBill } from '@/checkout/rules/payment/paymentTests';
import { iconNames } from '@/contract/names/iconNames';
import type { LedraBillRecord } from '@/contract/records/credit';
import { appStrings } from '@/core/appStrings';
import { toShortDate } from '@/core/values/dates';
import { getFormattedPesos } from '@/core/values/money';
import { toBoolean } from '@/core/values/typeTests';
import { billTexts } from '@/credit/billTexts';
import { billTag } from '@/credit/rules/billTag';
import { ledraScreenTestIds } from '@/credit/testIds';
import { texts } from '@/credit/texts';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { StatusChip } from '@/ui/components/StatusChip';
import { FAIcon } from '@/ui/icons/FAIcon';
import { cardEdge } from '@/ui/styles/cardEdge';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

const ids = ledraScreenTestIds.OUTSTANDING_BILLS;

interface DisplayBillProps {
  bill: LedraBillRecord;
  /** Shows a button that opens the bill. */
  showSummary?: boolean;
  isSelected?: boolean;
  onBillPress?: (inAppId?: string, dueDate?: string) => void;
  onViewSummary?: (inAppId?: string, dueDate?: string) => void;
  testID: string;
  /** True if the bill is one part of an installment plan. Then the due date is at the top of the card. */
  displayDueDate?: boolean;
}

const RightArrow = ({ isDisabled }: { isDisabled: boolean }) => {
  const { primaryText, textDisabled } = useTheme();
  return (
    <View style={{ marginLeft: 12 }}>
      <FAIcon icon={iconNames.CHEVRON_RIGHT} size={14} color={isDisabled ? textDisabled : primaryText} />
    </View>
  );
};

export const DisplayBill = ({
  bill,
  showSummary = true,
  isSelected = false,
  onBillPress,
  onViewSummary,
  testID,
  displayDueDate = false,
}: DisplayBillProps) => {
  const styles = useStyles();
  const { id, inAppId, due_date, total_loan_amount } = bill;
  const isPaid = toBoolean(bill.is_paid);
  const isInstallment = toBoolean(bill.is_ledra_installment_credit_bill);
  const name = isInstallment || displayDueDate ? texts.INSTALLMENT_BILL : texts.BILL_CAPITAL;
  const tag = billTag(bill);
  const paid = isPaid && styles.paid;
  const shownTag = tag && <StatusChip {...tag} />;
  const card = { style: [styles.card, isSelected && styles.selected], ...getID(testID + ids.BODY) };
  const content = (
    <>
      {displayDueDate && (
        <View style={styles.row}>
          <Text style={[styles.name, paid]}>{toShortDate(due_date)}</Text>
          {shownTag}
        </View>
      )}
      <View style={styles.row}>
        <Text style={[displayDueDate ? styles.text : styles.name, paid]}>
          {isCurrentRunningBill(id) ? texts.CURRENT_BILL : `${name} #${id}`}
        </Text>
        {!displayDueDate && shownTag}
      </View>
      <View style={styles.row}>
        <Text style={[styles.text, paid]}>{appStrings.AMOUNT_DUE}</Text>
        <Text style={[styles.amount, paid]}>{getFormattedPesos(total_loan_amount)}</Text>
      </View>
      {showSummary && (
        <TouchableOpacity
          style={styles.link}
          disabled={isPaid}
          accessibilityRole="button"
          onPress={() => onViewSummary?.(inAppId, due_date)}
          {...getID(testID + ids.MANAGE_BILL_LINK)}
        >
          <Text style={[styles.linkText, paid]}>{isInstallment ? billTexts.VIEW_DETAILS : billTexts.OPEN_BILL}</Text>
          <RightArrow isDisabled={isPaid} />
        </TouchableOpacity>
      )}
    </>
  );
  // If the card does nothing when pressed, use a `View`. In a disabled button, screen readers would also call the inner
  // button unavailable.
  if (isPaid || !onBillPress) return <View {...card}>{content}</View>;
  return (
    <TouchableOpacity {...card} activeOpacity={showSummary ? 1 : 0.9} onPress={() => onBillPress(inAppId, due_date)}>
      {content}
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  card: { ...cardEdge(theme), padding: 12, marginBottom: 8 },
  selected: { borderWidth: 2, borderColor: theme.primaryText },
  row: { ...Containers.rowBetweenCenter, gap: 12 },
  name: { ...Typography.titleText, flex: 1, lineHeight: 22, color: theme.textHigh },
  text: { ...Typography.regularText, ...TextSize.text, flex: 1, color: theme.textMid },
  amount: { ...Typography.boldText, ...TextSize.lead, color: theme.textHigh },
  link: {
    ...Containers.rowStartCenter,
    justifyContent: 'flex-end',
    minHeight: 44,
    marginTop: 8,
    marginBottom: -12,
    borderTopWidth: 1,
    borderTopColor: theme.borderTertiary,
  },
  linkText: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textPrimary },
  paid: { color: theme.textDisabled },
}));
