import { Text, View } from 'react-native';
import { voucherTypes } from '@/catalog/rules/bonusLabel';
import { texts } from '@/catalog/texts';
import { BonusCoinSource } from '@/contract/catalog';
import { appStrings } from '@/core/appStrings';
import { getformattedRebate } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { useGetIsSimplifiedOrderingFlow } from '@/goods/state/useGetIsSimplifiedOrderingFlow';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { customStyles } from '@/ui/styles/customStyles';
import { getID } from '@/ui/testIds';
import type { Palette } from '@/ui/theme/palette';
import { useTheme } from '@/ui/theme/themeContext';

interface BonusCoinsViewProps {
  appTheme?: Palette;
  value?: number | string;
  /** One of `voucherTypes`. */
  voucherType?: number;
  disabled?: boolean;
  /** One of `BonusCoinSource`. It decides the size. */
  option?: string;
  customBackgroundColor?: string;
  testId?: string;
  showDecimal?: boolean;
  rebatefontSize?: number;
}

/** A price tag with the coins that a product earns, or with its discount. */
export const BonusCoinsView = ({
  appTheme,
  value = 0,
  voucherType = voucherTypes.REBATE,
  disabled = false,
  option = '',
  customBackgroundColor,
  testId,
  showDecimal = true,
  rebatefontSize,
}: BonusCoinsViewProps) => {
  const activeTheme = useTheme();
  const isSimplified = useGetIsSimplifiedOrderingFlow();
  const isDiscount = voucherType === voucherTypes.DISCOUNT;
  if (isDiscount && option === BonusCoinSource.FLASH_SALE_ITEM) return null;

  const theme = appTheme ?? activeTheme;
  const { rebateContainer, rebateAmount, outerTriangle, pesoIcon } = customStyles.bonusCoins({ option });
  // A percentage can have decimals, because it is computed from a discount in pesos. Show only the whole number.
  const rate = Math.floor(toNumber(value)) || value;
  const color = disabled ? theme.textLow : isDiscount ? theme.accentText : theme.warningText;
  const coin = option === BonusCoinSource.BUY_RECOMMENDATIONS ? 11 : 15;
  return (
    <View style={[row, !!customBackgroundColor && { backgroundColor: customBackgroundColor }]} {...getID(testId)}>
      <View style={[outerTriangle, tip, { borderRightColor: theme.highlight }]} />
      <View
        style={[
          rebateContainer,
          body,
          { backgroundColor: theme.highlight, paddingRight: isDiscount && isSimplified ? 10 : 7 },
        ]}
      >
        {isDiscount ? (
          <Text style={[rebateAmount, { color }]} numberOfLines={1} maxFontSizeMultiplier={1.2}>
            {isSimplified ? `${rate}%` : texts.percentOff(rate)}
          </Text>
        ) : null}
        {voucherType === voucherTypes.REBATE ? (
          <>
            <Text
              style={[rebateAmount, { color, fontSize: rebatefontSize ?? 10 }]}
              numberOfLines={1}
              maxFontSizeMultiplier={1.2}
            >
              <Text style={[pesoIcon, !!rebatefontSize && { fontSize: rebatefontSize }]}>{`+${appStrings.PESOS}`}</Text>
              {showDecimal ? getformattedRebate({ amount: value }) : value}
            </Text>
            <ZTIcons icon={illustrationNames.ZT_COIN} width={coin} height={coin} iconStyle={{ marginBottom: 0 }} />
          </>
        ) : null}
      </View>
    </View>
  );
};

const row = { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' } as const;
const tip = { width: 0, height: 0, borderTopColor: 'transparent', borderBottomColor: 'transparent' } as const;
const body = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 4,
  paddingLeft: 3,
  borderTopRightRadius: 6,
  borderBottomRightRadius: 6,
} as const;
