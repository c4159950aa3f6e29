import { Text, View } from 'react-native';
import { dateFormats } from '@/core/values/dateFormats';
import { formatDate } from '@/core/values/dates';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { lineLimit } from '@/ui/styles/dimensions';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import type { ListedCoins } from '@/wallet/coins/rules/coinHistory';
import { CoinAmount } from '@/wallet/components/CoinAmount';
import { titleOf } from '@/wallet/rules/coinEntry';

interface CoinEntryProps {
  entry: ListedCoins;
  onPress?: () => void;
  testID: string;
}

/** A row of the coin history: coins that came in or went out. */
export const CoinEntry = ({ entry, onPress, testID }: CoinEntryProps) => {
  const styles = useStyles();
  const { uiDetails, createdAtLocal } = entry;
  return (
    <TouchableOpacity
      style={styles.row}
      activeOpacity={0.8}
      disabled={!onPress}
      onPress={onPress}
      accessibilityRole={onPress && 'button'}
      {...getID(testID)}
    >
      <View style={styles.words}>
        <Text style={styles.title} numberOfLines={lineLimit(2)}>
          {titleOf(entry)}
        </Text>
        {uiDetails ? (
          <Text style={styles.details} numberOfLines={lineLimit(2)}>
            {uiDetails}
          </Text>
        ) : null}
        <Text style={styles.details}>{formatDate(createdAtLocal, dateFormats.hhmmA)}</Text>
      </View>
      <CoinAmount entry={entry} />
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  row: {
    flexDirection: 'row',
    gap: 12,
    marginHorizontal: 14,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderColor: theme.border,
  },
  words: { flex: 1 },
  title: { ...Typography.titleText, fontSize: 14, lineHeight: 20, color: theme.textHigh },
  details: { ...Typography.regularText, fontSize: 12, lineHeight: 18, color: theme.textMid },
}));
