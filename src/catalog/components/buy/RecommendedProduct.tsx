import type { Dispatch, SetStateAction } from 'react';
import { Text, View } from 'react-native';
import { change_quantity } from '@/analytics/events/cart';
import { QuantityAddMinus } from '@/cart/components/quickAdd/QuantityAddMinus';
import { productListTotalAmount } from '@/cart/rules/totals';
import { myCartSlice } from '@/cart/state/myCartSlice';
import { ImageThumbnail } from '@/catalog/components/pieces/ImageThumbnail';
import { MinOrderQuantityNudge } from '@/catalog/components/pieces/MinOrderQuantityNudge';
import { Price } from '@/catalog/components/price/Price';
import { oneLess, oneMore, type Selection, withQuantity } from '@/catalog/rules/chosenQuantity';
import { withWholeSize } from '@/catalog/rules/getProductName';
import { texts } from '@/catalog/texts';
import type { ProductRecord } from '@/contract/records/product';
import { read } from '@/core/store';
import { getDiscountedPrice } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';

interface RecommendedProductProps {
  product: ProductRecord;
  index: number;
  screenName: string;
  /** Chosen so far. */
  quantity: number;
  setSelectedProducts: Dispatch<SetStateAction<Selection>>;
}

const tellQuantity = (product: ProductRecord, current_screen_name: string) => {
  const { id, bundleId, mother_product_id, merchant_id, price, discountRate, display_name } = product;
  const own = Object.values(read(myCartSlice.selectors.objProductList)).filter(
    ({ productInfo }) => productInfo.merchant_id === merchant_id,
  );
  change_quantity({
    parameters: {
      Price: String(getDiscountedPrice(price, discountRate)),
      'Product Name': display_name,
      'product ID': bundleId ? mother_product_id : id,
      'Cart Size': productListTotalAmount(own).amount.toFixed(2),
      merchant_id,
      current_screen_name,
    },
  });
};

/** A recommended product, of which a quantity is chosen on the spot. */
export const RecommendedProduct = ({
  product,
  index,
  screenName,
  quantity,
  setSelectedProducts,
}: RecommendedProductProps) => {
  const styles = useStyles();
  const choose = (chosen: number) => {
    tellQuantity(product, screenName);
    setSelectedProducts((selection) => withQuantity(selection, product, chosen));
  };
  return (
    <View style={[styles.card, quantity > 0 && styles.chosen]}>
      <ImageThumbnail
        type="products"
        section="product_list"
        image={product.image}
        brand_image={product.brand_image}
        customStyles={styles.picture}
      />
      <View style={styles.words}>
        <Text style={styles.name} numberOfLines={3}>
          {withWholeSize(product.display_name)}
        </Text>
        <Price
          product={product}
          format={product.format}
          formatPrefix={texts.PER}
          priceTextStyle={styles.price}
          formatStyle={styles.format}
        />
        {toNumber(product.min_qty) > 1 ? <MinOrderQuantityNudge minQty={product.min_qty} /> : null}
      </View>
      <QuantityAddMinus
        productInfo={product}
        quantity={quantity}
        maxLimit={toNumber(product.max_qty) || undefined}
        onMinusQuantity={() => choose(oneLess(product, quantity))}
        onAddQuantity={() => choose(oneMore(product, quantity))}
        changeQuantity={choose}
        minusButtonId={`recommended-minus-${index}`}
        plusButtonId={`recommended-plus-${index}`}
      />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: theme.borderTertiary,
    backgroundColor: theme.surface,
  },
  chosen: { borderColor: theme.primaryBase },
  picture: { width: 48, height: 48 },
  words: { flex: 1, alignItems: 'flex-start', gap: 2 },
  name: { ...Typography.titleText, fontSize: 13, lineHeight: 18, color: theme.textHigh },
  price: { ...Typography.boldText, fontSize: 13, lineHeight: 18, color: theme.primaryBase },
  format: { ...Typography.regularText, fontSize: 11, lineHeight: 16, color: theme.textLow },
}));
