import { View } from 'react-native';
import { BonusCoins } from '@/catalog/components/price/BonusCoins';
import { Price } from '@/catalog/components/price/Price';
import { BonusCoinSource } from '@/contract/catalog';
import type { ProductRecord } from '@/contract/records/product';
import { toNumber } from '@/core/values/numbers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { MinOrderQuantityNudge } from './MinOrderQuantityNudge';
import { ProductName } from './ProductName';

interface SKUDetailsViewProps {
  product: Partial<ProductRecord>;
  /** True if a promotion gives coins for the product. */
  isPromoProduct?: boolean;
}

/** Name and price in the lower half of a small card. */
export const SKUDetailsView = ({ product, isPromoProduct = false }: SKUDetailsViewProps) => {
  const styles = useStyles();
  return (
    <View style={styles.details}>
      <View style={styles.names}>
        <ProductName product={product} style={styles.name} />
      </View>
      <View style={styles.row}>
        <Price
          product={product}
          containerStyle={styles.prices}
          priceTextStyle={styles.price}
          centavosStyles={styles.centavos}
          slashedPriceTextStyle={styles.slashed}
        />
        {isPromoProduct ? <BonusCoins product={product} option={BonusCoinSource.RECOMMENDED} /> : null}
      </View>
      {toNumber(product.min_qty) > 1 ? <MinOrderQuantityNudge minQty={product.min_qty} /> : null}
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  details: { gap: 4 },
  // Keeps the prices of neighbouring cards at the same height, even if one name is longer.
  names: { minHeight: 54 },
  name: { ...Typography.regularText, ...TextSize.row, color: theme.textHigh },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 4 },
  prices: { flexShrink: 1 },
  price: { ...Typography.boldText, fontSize: 15, lineHeight: 20, color: theme.textHigh },
  centavos: { fontSize: 10 },
  slashed: {
    ...Typography.regularText,
    fontSize: 10,
    lineHeight: 14,
    color: theme.textDisabled,
    textDecorationLine: 'line-through',
  },
}));
