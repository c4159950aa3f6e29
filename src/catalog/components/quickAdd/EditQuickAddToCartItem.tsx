import { type Dispatch, memo, type SetStateAction } from 'react';
import { Text, View } from 'react-native';
import { PriceDetailsItem } from '@/catalog/components/card/ProductDetails';
import { ConfigContentCard } from '@/catalog/components/pieces/ConfigContentCard';
import { BonusCoins } from '@/catalog/components/price/BonusCoins';
import { least, oneLess, oneMore } from '@/catalog/rules/chosenQuantity';
import { texts as catalogTexts } from '@/catalog/texts';
import { BonusCoinSource } from '@/contract/catalog';
import type { ProductRecord } from '@/contract/records/product';
import { toNumber } from '@/core/values/numbers';
import type { ChosenQuantities } from '@/goods/rules/products/quantities';
import { isSKUConfigOOS } from '@/goods/rules/products/shownStock';
import { cardRow } from '@/ui/styles/cardEdge';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { QuantityAddMinus } from './QuantityAddMinus';

interface EditQuickAddToCartItemProps {
  /** One pack of the product. */
  product: ProductRecord;
  quantity: number;
  /**
   * The quantity in the cart. If it is above 0, the owner can't choose 0 here, but has to remove the product in the
   * cart.
   */
  inCart?: number;
  /** Changes the object with the chosen quantity of each pack. Its keys are the ids of the packs. */
  setQuantities: Dispatch<SetStateAction<ChosenQuantities>>;
  index?: string;
  showPriceMovementUI?: boolean;
  isOpen?: boolean;
}

const mostOfAny = 10_000;

/** A row with one pack and its chosen quantity. */
export const EditQuickAddToCartItem = memo(
  ({
    product,
    quantity,
    inCart = 0,
    setQuantities,
    index = '',
    showPriceMovementUI = false,
    isOpen = false,
  }: EditQuickAddToCartItemProps) => {
    const styles = useStyles();
    const isOutOfStock = isSKUConfigOOS(product) || product.is_available !== 1;
    const fewest = inCart && least(product);
    const most = toNumber(product.max_qty) || mostOfAny;
    const choose = (change: (before: number) => number) =>
      setQuantities((known) => ({ ...known, [product.id]: Math.min(change(known[product.id] ?? quantity), most) }));
    return (
      <View>
        <View style={[styles.card, quantity > 0 && styles.chosen]}>
          <View style={styles.words}>
            <Text style={[styles.format, isOutOfStock && styles.soldOut]}>{product.format || product.size}</Text>
            <PriceDetailsItem
              product={{ ...product, format: '' }}
              orientation="horizontal"
              canShowPriceMovementUI={showPriceMovementUI}
              isPriceShown
            />
            <BonusCoins product={{ ...product, quantity }} option={BonusCoinSource.ORDERING} />
            {isOutOfStock ? <Text style={styles.note}>{catalogTexts.RESTOCKING}</Text> : null}
          </View>
          <View style={isOutOfStock && styles.dimmed}>
            <QuantityAddMinus
              productInfo={product}
              isDisable={isOutOfStock}
              quantity={quantity}
              limit={fewest}
              maxLimit={most}
              onMinusQuantity={() => choose((before) => Math.max(fewest, oneLess(product, before)))}
              onAddQuantity={() => choose((before) => oneMore(product, before))}
              changeQuantity={(typed) => choose(() => typed || inCart)}
              minusButtonId={`quick-add-minus-${index}`}
              plusButtonId={`quick-add-plus-${index}`}
            />
          </View>
        </View>
        <ConfigContentCard product={product} quantity={quantity} shouldTriggerViewEvent={isOpen} showMinQty />
      </View>
    );
  },
);

const useStyles = createStyles((theme) => ({
  card: {
    ...cardRow(theme),
    minHeight: 68,
    backgroundColor: theme.surface,
  },
  chosen: { borderColor: theme.primaryBase },
  // A sold-out pack looks dimmed, but its buttons work. A press shows what the owner can order instead.
  dimmed: { opacity: 0.6 },
  soldOut: { color: theme.textLow },
  words: { flex: 1, alignItems: 'flex-start', gap: 2 },
  format: { ...Typography.semiBoldText, fontSize: 14, lineHeight: 19, color: theme.textHigh },
  note: { ...Typography.regularText, ...TextSize.row, color: theme.textLow },
}));
