import { Text, View } from 'react-native';
import type { SukiTransaction } from '@/contract/records/customer';
import { appStrings } from '@/core/appStrings';
import { Zoda } from '@/core/appTexts/customerBook';
import { dateFormats } from '@/core/values/dateFormats';
import { formatDate } from '@/core/values/dates';
import { getFormattedPesos } from '@/core/values/money';
import { amountOf, dayOf, isCredit } from '@/storetools/rules/customers/ledgerEntries';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

const { utangAmount, bayadAmount, dueDate, datePayment } = Zoda.formLabels;

/** An entry of the ledger that can't be edited. */
export const EntryDetails = ({ transaction }: { transaction: SukiTransaction }) => {
  const styles = useStyles();
  const isOwed = isCredit(transaction);
  const lines = [
    [isOwed ? utangAmount : bayadAmount, getFormattedPesos(amountOf(transaction))],
    [isOwed ? dueDate : datePayment, formatDate(dayOf(transaction), dateFormats.mmmmDdYyyy)],
    ...(isOwed ? [[appStrings.DETAILS, transaction.remarks]] : []),
  ];
  return lines.map(([label, value]) => (
    <View key={label} style={styles.line}>
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.value}>{value}</Text>
    </View>
  ));
};

const useStyles = createStyles((theme) => ({
  line: { gap: 2, paddingVertical: 12, borderBottomWidth: 1, borderBottomColor: theme.borderTertiary },
  label: { ...Typography.regularText, ...TextSize.row, color: theme.textMid },
  value: { ...Typography.boldText, ...TextSize.lead, color: theme.textHigh },
}));
