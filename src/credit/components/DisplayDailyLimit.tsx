import { Text, View } from 'react-native';
import { isEmpty } from '@/core/values/isEmpty';
import { toNumber } from '@/core/values/numbers';
import { DailyLimitTexts } from '@/credit/rules/content/dashboard';
import { DisplayAmount } from '@/ui/components/DisplayAmount';
import { SkeletonLoader } from '@/ui/loaders/SkeletonLoader';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface DisplayDailyLimitProps {
  dailyLimit?: number | null;
  overallLimit?: number;
  loading?: boolean;
}

/** How much credit the store can still use today. */
export const DisplayDailyLimit = ({ dailyLimit = null, overallLimit = 0, loading = false }: DisplayDailyLimitProps) => {
  const styles = useStyles();
  if (!loading && isEmpty(toNumber(overallLimit))) return null;
  const isUsedUp = !loading && isEmpty(toNumber(dailyLimit));
  const { title, label, label2 } = DailyLimitTexts[isUsedUp ? 'dailyLimitMaxed' : 'regular'];
  const trouble = isUsedUp && styles.usedUp;
  return (
    <View style={styles.row}>
      <View style={styles.words}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.note}>{label}</Text>
      </View>
      {loading ? (
        <SkeletonLoader width={80} />
      ) : (
        <View style={styles.amounts}>
          <DisplayAmount
            amount={dailyLimit ?? 0}
            roundingType="round"
            intStyle={[styles.amount, trouble]}
            centStyle={trouble || undefined}
          />
          {label2 ? <Text style={[styles.note, trouble]}>{label2}</Text> : null}
        </View>
      )}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: { ...Containers.rowBetweenCenter, gap: 12, paddingVertical: 10 },
  words: { flex: 1 },
  title: { ...Typography.titleText, lineHeight: 19, color: theme.textHigh },
  note: { ...Typography.regularText, ...TextSize.note, color: theme.textLow },
  amounts: { flexShrink: 1, alignItems: 'flex-end' },
  amount: { ...Typography.boldText, fontSize: 14, lineHeight: 20, color: theme.textHigh },
  usedUp: { textAlign: 'right', color: theme.negativeText },
}));
