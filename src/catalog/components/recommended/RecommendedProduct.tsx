import type { Dispatch, SetStateAction } from 'react';
import { View } from 'react-native';
import { change_quantity } from '@/analytics/events/cart';
import { MinOrderQuantityNudge } from '@/catalog/components/pieces/MinOrderQuantityNudge';
import { QuantityAddMinus } from '@/catalog/components/quickAdd/QuantityAddMinus';
import { oneLess, oneMore, type Selection, withQuantity } from '@/catalog/rules/chosenQuantity';
import type { ProductRecord } from '@/contract/records/product';
import { read } from '@/core/state/store';
import { getDiscountedPrice } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { productListTotalAmount } from '@/goods/rules/cart/totals';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { cardRow } from '@/ui/styles/cardEdge';
import { createStyles } from '@/ui/theme/createStyles';
import { ProductSummary } from './ProductSummary';

interface RecommendedProductProps {
  product: ProductRecord;
  index: number;
  screenName: string;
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

/** A recommended product. The owner chooses its quantity here, without opening it. */
export const RecommendedProduct = ({
  product,
  index,
  screenName,
  quantity,
  setSelectedProducts,
}: RecommendedProductProps) => {
  const styles = useStyles();
  const choose = (change: (before: number) => number) => {
    tellQuantity(product, screenName);
    setSelectedProducts((selection) =>
      withQuantity(selection, product, change(toNumber(selection[product.id]?.quantity))),
    );
  };
  return (
    <View style={[styles.card, quantity > 0 && styles.chosen]}>
      <ProductSummary product={product} pictureSize={48}>
        {toNumber(product.min_qty) > 1 ? <MinOrderQuantityNudge minQty={product.min_qty} /> : null}
      </ProductSummary>
      <QuantityAddMinus
        productInfo={product}
        quantity={quantity}
        maxLimit={toNumber(product.max_qty) || undefined}
        onMinusQuantity={() => choose((before) => oneLess(product, before))}
        onAddQuantity={() => choose((before) => oneMore(product, before))}
        changeQuantity={(typed) => choose(() => typed)}
        minusButtonId={`recommended-minus-${index}`}
        plusButtonId={`recommended-plus-${index}`}
      />
    </View>
  );
};

const useStyles = createStyles((theme) => ({
  card: {
    ...cardRow(theme),
    gap: 8,
    backgroundColor: theme.surface,
  },
  chosen: { borderColor: theme.primaryBase },
}));
