import { Text, View } from 'react-native';
import { dateFormats } from '@/core/dateFormats';
import { formatDate } from '@/core/dates';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { DisplayAmount } from '@/wallet/components/DisplayAmount';
import { isDebit, type ListedCoins, titleOf } from '@/wallet/rules/coinHistory';

const signs = {
  debit: { display: true, color: '', value: '-' },
  credit: { display: true, color: '', value: '+' },
};

/** Coins that came or went, in the history. */
export const CoinEntry = ({ entry, testID }: { entry: ListedCoins; testID: string }) => {
  const styles = useStyles();
  const { debit = 0, credit = 0, uiDetails, createdAtLocal } = entry;
  const isOut = isDebit(entry);
  return (
    <View style={styles.row} {...getID(testID)}>
      <View style={styles.words}>
        <Text style={styles.title} numberOfLines={2}>
          {titleOf(entry)}
        </Text>
        {uiDetails ? (
          <Text style={styles.details} numberOfLines={2}>
            {uiDetails}
          </Text>
        ) : null}
        <Text style={styles.details}>{formatDate(createdAtLocal, dateFormats.hhmmA)}</Text>
      </View>
      <DisplayAmount
        amount={isOut ? debit : credit}
        type={isOut ? 'debit' : 'credit'}
        displaySign={signs}
        intStyle={styles.amount}
        centStyle={styles.amount}
      />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', gap: 12, paddingVertical: 12, paddingHorizontal: 14 },
  words: { flex: 1 },
  title: { ...Typography.titleText, fontSize: 14, lineHeight: 20, color: theme.textHigh },
  details: { ...Typography.regularText, fontSize: 12, lineHeight: 18, color: theme.textMid },
  amount: { ...Typography.boldText, fontSize: 14, lineHeight: 20, color: theme.textHigh },
}));
