import { Text, View } from 'react-native';
import { getBonusLabel, voucherTypes } from '@/catalog/rules/bonusLabel';
import { BonusCoinSource } from '@/contract/catalog';
import type { ProductRecord } from '@/contract/records/product';
import { getformattedRebate } from '@/core/values/money';
import { useGetIsSimplifiedOrderingFlow } from '@/goods/state/useGetIsSimplifiedOrderingFlow';
import { illustrationNames } from '@/ui/illustrations/illustrationNames';
import { ZTIcons } from '@/ui/illustrations/ZTIcons';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { BonusCoinsView } from './BonusCoinsView';

interface BonusCoinsProps {
  /** The part of the app that shows the label. It is one of `BonusCoinSource`. */
  option?: string;
  product?: Partial<ProductRecord>;
  customBackgroundColor?: string;
  tagTestId?: string;
  index?: string;
}

const kindNames = { [voucherTypes.DISCOUNT]: 'discount', [voucherTypes.REBATE]: 'rebate' };

/** The coins or the discount of a product on promotion. Without a promotion, nothing is shown. */
export const BonusCoins = ({
  option = 'product',
  product = {},
  customBackgroundColor,
  tagTestId = '',
  index = '',
}: BonusCoinsProps) => {
  const styles = useStyles();
  const isSimplified = useGetIsSimplifiedOrderingFlow();
  const label = getBonusLabel(product, option);
  if (!label) return null;
  const { voucherType, value, isGrey } = label;

  if (option === BonusCoinSource.CART) {
    if (voucherType === voucherTypes.REBATE) return <BonusCoinsView value={value} disabled={isGrey} />;
    return isSimplified ? (
      <BonusCoinsView value={value} disabled={isGrey} voucherType={voucherType} option={option} />
    ) : null;
  }
  if (option === BonusCoinSource.VANTIRO_RECOMMENDATION) {
    return (
      <View style={styles.row}>
        <Text style={styles.amount}>{`+${getformattedRebate({ amount: value })}`}</Text>
        <ZTIcons icon={illustrationNames.ZT_COIN} width={13} height={13} iconStyle={{ marginBottom: 0 }} />
      </View>
    );
  }
  const testId = tagTestId && `${tagTestId}-${kindNames[voucherType]}-tag${index && `-${index}`}`;
  return (
    <BonusCoinsView
      value={value}
      disabled={isGrey}
      voucherType={voucherType}
      option={option}
      customBackgroundColor={customBackgroundColor}
      testId={testId}
    />
  );
};

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  amount: { ...Typography.boldText, ...TextSize.note, color: theme.textHigh },
}));
