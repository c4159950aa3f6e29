import { Text, View } from 'react-native';
import { currencySign } from '@/core/settings/currency';
import { envConfig } from '@/core/settings/envConfig';
import { getRoundedPrice, numberWithCommas, tokaraRoundedDown } from '@/core/values/money';
import { isLedraSource } from '@/credit/rules/sources';
import { FAIcon } from '@/ui/icons/FAIcon';
import { ZTCoin } from '@/ui/illustrations/ZTCoin';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { texts } from '@/wallet/texts';

interface DisplayCoinsProps {
  /** The payment option: coins or store credit. */
  mode?: string;
  availablePoints?: number;
  marginHorizontal?: number;
}

/** One line that shows how many coins, or how much store credit, the owner can spend. */
export const DisplayCoins = ({ mode = '', availablePoints = 0, marginHorizontal = 0 }: DisplayCoinsProps) => {
  const styles = useStyles();
  const isOfCredit = isLedraSource(mode);
  if (!isOfCredit && mode !== envConfig.TOKARA_PAYMENT_OPTION) return null;
  const left = getRoundedPrice(Math.max(0, tokaraRoundedDown(availablePoints)));
  return (
    <View style={[styles.row, { marginHorizontal }]}>
      {isOfCredit ? (
        <FAIcon icon="clipboard-list" size={18} color={styles.icon.color} />
      ) : (
        <ZTCoin width={20} height={20} />
      )}
      <Text style={styles.label}>{isOfCredit ? texts.AVAILABLE_LEDRA : texts.AVAILABLE_TOKARA}</Text>
      <Text style={styles.amount}>{isOfCredit ? `${currencySign} ${left}` : numberWithCommas(left)}</Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: {
    ...Containers.rowStartCenter,
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: theme.highlight,
  },
  icon: { color: theme.accentText },
  label: { ...Typography.regularText, ...TextSize.row, flex: 1, color: theme.textMid },
  amount: { ...Typography.boldText, fontSize: 14, lineHeight: 20, textAlign: 'right', color: theme.textHigh },
}));
