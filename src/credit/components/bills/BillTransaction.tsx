import { Text, View } from 'react-native';
import type { CreditTransactionRecord } from '@/contract/records/credit';
import { formatDate } from '@/core/values/dates';
import { getFormattedPesos } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { billTexts as texts } from '@/credit/billTexts';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { ZTCheckbox } from '@/ui/fields/ZTCheckbox';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface BillTransactionProps {
  transaction?: Partial<CreditTransactionRecord> & { content?: string };
  /**
   * True if the row is part of a bill. Then the amount of a purchase has no minus sign, and the row also shows the fee.
   */
  isOwed?: boolean;
  showCheckBox?: boolean;
  isSelected?: boolean;
  onSelected?: (id: number, isSelected: boolean) => void;
  testID: string;
}

/** A row for one transaction of store credit. */
export const BillTransaction = ({
  transaction = {},
  isOwed = false,
  showCheckBox = false,
  isSelected = false,
  onSelected,
  testID,
}: BillTransactionProps) => {
  const styles = useStyles();
  const { id = 0, credit, debit, remarks, content, transaction_date } = transaction;
  const change = toNumber(credit) - toNumber(debit);
  const fee = isOwed ? toNumber(transaction.interest_amount) : 0;
  return (
    <TouchableOpacity
      style={styles.row}
      accessible={false}
      disabled={!showCheckBox}
      onPress={() => onSelected?.(id, !isSelected)}
      {...getID(testID)}
    >
      {showCheckBox && (
        <ZTCheckbox
          useValueFromScreen
          data={{ value: isSelected }}
          onChecked={(_data, _position, isChecked) => onSelected?.(id, isChecked)}
          checkBoxSize={20}
          requiredWidth="auto"
          accessibilityLabel={remarks}
        />
      )}
      <View style={styles.words}>
        <Text style={styles.name}>{remarks}</Text>
        {content && <Text style={styles.note}>{content}</Text>}
        {fee > 0 && <Text style={styles.note}>{texts.WITH_FEE(getFormattedPesos(fee))}</Text>}
        {transaction_date && <Text style={styles.note}>{formatDate(transaction_date, 'h:mm A')}</Text>}
      </View>
      <Text style={styles.amount}>{getFormattedPesos(isOwed ? -change : change)}</Text>
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  row: {
    ...Containers.rowBetweenStart,
    gap: 12,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderTertiary,
  },
  words: { flex: 1 },
  name: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textHigh },
  note: { ...Typography.regularText, ...TextSize.note, color: theme.textLow },
  amount: { ...Typography.semiBoldText, ...TextSize.row, color: theme.textHigh },
}));
