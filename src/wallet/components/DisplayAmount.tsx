import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Text, View } from 'react-native';
import { currencySign } from '@/core/settings/currency';
import { amountRoundedDownWithCommas, type RoundingMode } from '@/core/values/money';
import { getID } from '@/ui/testIds';

type AmountType = 'debit' | 'credit';

interface DisplayAmountProps {
  amount: number | string;
  /** Debits leave the wallet. */
  type?: AmountType;
  displaySign?: Readonly<Record<AmountType, { display: boolean; color: string; value: string }>>;
  roundingType?: RoundingMode;
  loading?: boolean;
  testID?: string;
  intStyle?: StyleProp<TextStyle>;
  centStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** An amount whose centavos have a look of their own. */
export const DisplayAmount = ({
  amount,
  roundingType = 'floor',
  testID = '',
  intStyle,
  centStyle,
  containerStyle,
}: DisplayAmountProps) => {
  const [whole, centavos] = amountRoundedDownWithCommas({ amount, type: roundingType });
  return (
    <View style={containerStyle}>
      <Text {...getID(testID)} style={intStyle}>
        {`${currencySign}${whole}`}
        <Text style={centStyle}>{`.${centavos}`}</Text>
      </Text>
    </View>
  );
};
