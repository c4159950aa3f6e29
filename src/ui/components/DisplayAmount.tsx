import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Text, View } from 'react-native';
import { currencySign } from '@/core/settings/currency';
import { amountRoundedDownWithCommas, type RoundingMode } from '@/core/values/money';
import { Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';

type AmountType = 'debit' | 'credit';
type Signs = Readonly<Record<AmountType, { display: boolean; color: string; value: string }>>;

interface DisplayAmountProps {
  amount: number | string;
  /** A "debit" is money that leaves the wallet. */
  type?: AmountType;
  /**
   * The plus or minus sign before the amount. It is hidden by default. If its `color` is '', the sign is green for
   * "credit" and red for "debit".
   */
  displaySign?: Signs;
  roundingType?: RoundingMode;
  loading?: boolean;
  testID?: string;
  intStyle?: StyleProp<TextStyle>;
  centStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

const noSigns: Signs = {
  debit: { display: false, color: '', value: '-' },
  credit: { display: false, color: '', value: '+' },
};

/** An amount that can show its centavos in another style. */
export const DisplayAmount = ({
  amount,
  type = 'credit',
  displaySign = noSigns,
  roundingType = 'floor',
  loading = false,
  testID = '',
  intStyle,
  centStyle,
  containerStyle,
}: DisplayAmountProps) => {
  const styles = useStyles();
  if (loading) return <View style={[styles.loading, containerStyle]} />;
  const [whole, centavos] = amountRoundedDownWithCommas({ amount, type: roundingType });
  const { display, color, value } = displaySign[type];
  return (
    <View style={containerStyle}>
      <Text {...getID(testID)} style={intStyle ?? styles.whole} maxFontSizeMultiplier={1.3}>
        {display ? <Text style={color ? { color } : styles[type]}>{value}</Text> : null}
        {`${currencySign}${whole}`}
        <Text style={centStyle ?? styles.centavos}>{`.${centavos}`}</Text>
      </Text>
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  loading: { height: 22, backgroundColor: theme.skeletonLoaderBaseColor },
  whole: { ...Typography.boldText, fontSize: 15, lineHeight: 22, color: theme.textHigh },
  centavos: { fontSize: 11 },
  debit: { color: theme.negativeText },
  credit: { color: theme.positiveText },
}));
