import { Text, View } from 'react-native';
import type { ProcessedActivity } from '@/orders/rules/activities/activityDetails';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

type Summary = Pick<ProcessedActivity, 'activityHeader' | 'netAmount' | 'acitivityHeaderAddInfo'>;

/** The name of an activity, and its amount. */
export const ActivityDetailsHeader = ({ testID, ...summary }: Summary & { testID: string }) => {
  const styles = useStyles();
  const { activityHeader, netAmount, acitivityHeaderAddInfo } = summary;
  if (!activityHeader) return null;
  return (
    <View style={styles.band} {...getID(testID)}>
      <View style={styles.row}>
        <Text style={styles.header}>{activityHeader}</Text>
        {netAmount ? <Text style={styles.amount}>{netAmount}</Text> : null}
      </View>
      {acitivityHeaderAddInfo?.filter(Boolean).map((line) => (
        <Text key={line} style={styles.line}>
          {line}
        </Text>
      ))}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  band: { paddingVertical: 12, paddingHorizontal: 14, backgroundColor: theme.highlight },
  row: { flexDirection: 'row', gap: 12 },
  header: { ...Typography.boldText, flex: 1, fontSize: 16, lineHeight: 22, color: theme.textHigh },
  amount: { ...Typography.boldText, fontSize: 16, lineHeight: 22, color: theme.accentText },
  line: { ...Typography.regularText, marginTop: 2, fontSize: 12, lineHeight: 16, color: theme.textMid },
}));
