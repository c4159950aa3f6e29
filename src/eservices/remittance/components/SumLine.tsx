import { Text, View } from 'react-native';
import { getFormattedPesos } from '@/core/values/money';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

/** A line of what a remittance comes to. */
export const SumLine = ({ label, amount }: { label: string; amount: number }) => {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.amount}>{getFormattedPesos(amount)}</Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, paddingVertical: 2 },
  label: { ...Typography.regularText, flexShrink: 1, fontSize: 13, lineHeight: 22, color: theme.textMid },
  amount: { ...Typography.boldText, fontSize: 13, lineHeight: 22, color: theme.textHigh },
}));
