import { Text, View } from 'react-native';
import type { RevenueReport } from '@/contract/records/cashManager';
import { dateFormats } from '@/core/values/dateFormats';
import { formatDate } from '@/core/values/dates';
import { toNumber } from '@/core/values/numbers';
import { formatRevenueValue } from '@/storetools/rules/cashManager/amounts';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface CashManagerSalesReportItemProps {
  revenueItem: NonNullable<RevenueReport['report']>[number];
  index: number;
}

/** The store's earnings on one day. */
export const CashManagerSalesReportItem = ({ revenueItem, index }: CashManagerSalesReportItemProps) => {
  const styles = useStyles();
  const revenue = toNumber(revenueItem.revenue);
  return (
    <View style={[styles.row, index % 2 === 1 && styles.odd]}>
      <Text style={styles.day}>{formatDate(revenueItem.date, dateFormats.dddMMMDD)}</Text>
      <Text style={[styles.revenue, revenue > 0 && styles.gain, revenue < 0 && styles.loss]}>
        {formatRevenueValue(revenue)}
      </Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: { ...Containers.rowBetweenCenter, gap: 12, minHeight: 48, paddingHorizontal: 14 },
  odd: { backgroundColor: theme.highlight },
  day: { ...Typography.regularText, ...TextSize.row, color: theme.textHigh },
  revenue: { ...Typography.titleText, lineHeight: 19, color: theme.textLow },
  gain: { color: theme.accentText },
  loss: { color: theme.errorText },
}));
