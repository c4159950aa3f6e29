import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { getPriceTextColor } from '@/catalog/components/price/getPriceTextColor';
import { Price, PriceLoadingLoader } from '@/catalog/components/price/Price';
import { texts } from '@/catalog/texts';
import { PRICE_DETAILS_ORIENTATION } from '@/contract/catalog';
import type { ContentCardRecord } from '@/contract/records/marketingTool';
import type { ProductRecord } from '@/contract/records/product';
import { isEmpty } from '@/core/values/isEmpty';
import { getFormattedPesos } from '@/core/values/money';
import { isSKUConfigOOS } from '@/goods/rules/products/shownStock';
import { isDeletedProduct } from '@/goods/rules/products/stock';
import { isPriceDownCard, isPriceUpCard } from '@/marketing/rules/contentCardKinds';
import { getPriceMovmentContentCardForProduct } from '@/marketing/rules/priceMovements';
import { contentCardsSlice } from '@/marketing/state/contentCardsSlice';
import { scaledWithText } from '@/ui/styles/dimensions';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';

interface PriceDetailsItemProps {
  product: ProductRecord;
  orientation?: string;
  /** Marks a price that went up or down. */
  canShowPriceMovementUI?: boolean;
  /** If false, the card shows "₱₱" instead of a price that has gone up. */
  isPriceShown?: boolean;
  keepsHeight?: boolean;
  /** The minimum width of the price. */
  priceWidth?: number;
}

/** The price of one pack, with the name of the pack. */
export const PriceDetailsItem = ({
  product,
  orientation = PRICE_DETAILS_ORIENTATION.VERTICAL,
  canShowPriceMovementUI = false,
  isPriceShown = false,
  keepsHeight,
  priceWidth,
}: PriceDetailsItemProps) => {
  const theme = useTheme();
  const styles = useStyles();
  const isOutOfStock = isSKUConfigOOS(product);
  const canMove = canShowPriceMovementUI && !isOutOfStock;
  const contentCards = useSelector(contentCardsSlice.selectors.contentCards);
  if (isDeletedProduct(product)) return null;
  if (product.is_preloaded === 1) return <PriceLoadingLoader show />;

  const { priceMovementCard } = canMove
    ? getPriceMovmentContentCardForProduct(contentCards, product)
    : { priceMovementCard: {} };
  const isSurge = isPriceUpCard(priceMovementCard);
  const isRollback = isPriceDownCard(priceMovementCard);
  const color = getPriceTextColor({
    outOfStockColor: theme.textDisabledNew,
    idealStateColor: theme.primaryBase,
    hasPriceMovement: isSurge || isRollback,
    isOutOfStock,
    appTheme: theme,
    isSurge,
    isRollback,
  });
  return (
    <Price
      product={product}
      format={product.format && isOutOfStock ? `${product.format} · ${texts.SOLD_OUT}` : product.format}
      formatPrefix={texts.PER}
      priceTextStyle={[styles.price, { color, minWidth: priceWidth }]}
      slashedPriceTextStyle={styles.slashed}
      keepsHeight={keepsHeight}
      slashedPriceNote={isPriceShown ? texts.BEFORE : undefined}
      formatStyle={[styles.format, isOutOfStock && { color: theme.textDisabledNew }]}
      showSurgeIcon={isSurge}
      showRollbackIcon={isRollback}
      iconSize={12}
      showDoublePesos={!isPriceShown}
      containerStyle={orientation === PRICE_DETAILS_ORIENTATION.HORIZONTAL && styles.row}
    />
  );
};

interface ProductDetailsProps {
  product: ProductRecord;
  variants?: readonly ProductRecord[];
  priceMovementCard?: Partial<ContentCardRecord>;
  keepsHeight?: boolean;
}

/** The width that a price needs, in points. A digit is at most 9 wide, and a comma or a dot at most 4. */
const roomFor = ({ price }: ProductRecord) =>
  scaledWithText([...getFormattedPesos(price)].reduce((width, sign) => width + (/[.,]/.test(sign) ? 4 : 9), 0));

/** The prices of a product, a row for each pack. */
export const ProductDetails = ({ product, variants = [], priceMovementCard, keepsHeight }: ProductDetailsProps) => {
  // All prices get the same width, so a discount that loads later doesn't move the names of the packs next to them.
  const priceWidth = Math.max(...variants.map(roomFor));
  return product.id ? (
    <View style={{ gap: 4 }}>
      {variants.map((pack) => (
        <PriceDetailsItem
          key={pack.id}
          product={pack}
          orientation={PRICE_DETAILS_ORIENTATION.HORIZONTAL}
          canShowPriceMovementUI={!isEmpty(priceMovementCard)}
          keepsHeight={keepsHeight}
          priceWidth={priceWidth}
        />
      ))}
    </View>
  ) : null;
};

const useStyles = createStyles((theme) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 },
  price: { ...Typography.boldText, fontSize: 13, lineHeight: 19 },
  slashed: {
    ...Typography.regularText,
    fontSize: 10,
    lineHeight: 19,
    color: theme.textLow,
    textDecorationLine: 'line-through',
  },
  format: { ...Typography.regularText, flexShrink: 1, fontSize: 11, lineHeight: 19, color: theme.textLow },
}));
