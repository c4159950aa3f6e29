import { type StyleProp, Text, type TextStyle, View } from 'react-native';
import type { DetailRow } from '@/checkout/rules/serviceSummary';
import { iconNames } from '@/contract/names/iconNames';
import { currencySign } from '@/core/settings/currency';
import { isEmpty } from '@/core/values/isEmpty';
import { amountRoundedDownWithCommas, getPadEndDecimals, getRoundedPrice } from '@/core/values/money';
import { FAIcon } from '@/ui/icons/FAIcon';
import { ZTCoin } from '@/ui/illustrations/ZTCoin';
import { Containers } from '@/ui/styles/containers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface DisplaySkuTextProps extends DetailRow {
  textStyle?: StyleProp<TextStyle>;
  amountStyle?: StyleProp<TextStyle>;
  customPadding?: number;
  /** True if the value is in coins. */
  amountInTokara?: boolean;
}

type Shown = Pick<
  DisplaySkuTextProps,
  'value' | 'checkAmount' | 'selectedOption' | 'amountInTokara' | 'isDate' | 'amountWithComma'
>;

/** The text for the value of a row. A missing amount is shown as a dash. */
const getSkuText = ({ value, checkAmount, selectedOption, amountInTokara, isDate, amountWithComma }: Shown): string => {
  const isNothingChosen = selectedOption !== undefined && !selectedOption;
  if ((checkAmount || amountInTokara) && (isNothingChosen || isEmpty(value))) return '-';
  if (amountInTokara) return `${value}  `;
  if (isDate) return String(value);
  if (!amountWithComma) return `${currencySign}${getRoundedPrice(value)}`;
  const [pesos, centavos] = amountRoundedDownWithCommas({ amount: value, type: 'round' });
  return `${currencySign}${pesos}.${getPadEndDecimals(centavos)}`;
};

/** A name and its value, in the summary of a payment. */
export const DisplaySkuText = ({
  label,
  hasTagIcon = false,
  textStyle,
  amountStyle,
  customPadding = 4,
  ...shown
}: DisplaySkuTextProps) => {
  const styles = useStyles();
  return (
    <View style={[styles.row, { paddingVertical: customPadding }]}>
      {hasTagIcon && <FAIcon icon={iconNames.TAG} size={16} color={styles.promo.color} />}
      <Text style={[styles.label, textStyle]}>{label}</Text>
      <Text style={[styles.value, amountStyle]}>{getSkuText(shown)}</Text>
      {shown.amountInTokara && <ZTCoin width={16} height={16} />}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  row: { ...Containers.rowStartCenter, gap: 8 },
  label: { ...Typography.regularText, ...TextSize.row, flex: 1, color: theme.textMid },
  value: { ...Typography.semiBoldText, ...TextSize.row, textAlign: 'right', color: theme.textHigh },
  promo: { color: theme.accentText },
}));
