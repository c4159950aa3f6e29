import { Text, View } from 'react-native';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

interface AmountRow {
  label: string;
  value: string;
  testID?: string;
}

/** The fee and the total of an amount. The last row must be the total. */
export const AmountRows = ({ rows }: { rows: readonly AmountRow[] }) => {
  const styles = useStyles();
  return (
    <View>
      {rows.map(({ label, value, testID }, index) => {
        const isTotal = index === rows.length - 1;
        return (
          <View key={label} style={[styles.row, isTotal && styles.last]}>
            <Text style={[styles.label, isTotal && styles.totalLabel]}>{label}</Text>
            <Text style={[styles.value, isTotal && styles.total]} {...getID(testID)}>
              {value}
            </Text>
          </View>
        );
      })}
    </View>
  );
};

const text = { ...TextSize.row } as const;

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, paddingVertical: 6 },
  last: { borderTopWidth: 1, borderColor: theme.borderTertiary },
  label: { ...Typography.regularText, ...text, flexShrink: 1, color: theme.textMid },
  totalLabel: { color: theme.textHigh },
  value: { ...Typography.boldText, ...text, color: theme.textHigh },
  total: { fontSize: 15, color: theme.accentText },
}));
