import { memo, useEffect } from 'react';
import { ActivityIndicator, type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import type { ProductRecord } from '@/contract/records/product';
import { getDiscountedPrice, getFormattedPesos, getRoundedPrice } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { sumCRPDiscountAndSKUDiscount } from '@/goods/rules/products/items';
import { FAIcon } from '@/ui/icons/FAIcon';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { PesoText } from './PesoText';
import { DUOTONE_CIRCLE_ARROW_DOWN, DUOTONE_CIRCLE_ARROW_UP, doublePesos } from './priceMovements';

interface PriceProps {
  product: Partial<ProductRecord>;
  isDisable?: boolean;
  priceTextStyle?: StyleProp<TextStyle>;
  centavosStyles?: StyleProp<TextStyle>;
  /** Also shows the price before the discount, struck through. */
  showSlashedPrice?: boolean;
  slashedPriceTextStyle?: StyleProp<TextStyle>;
  slashedPriceCentavosStyles?: StyleProp<TextStyle>;
  /** Keeps the height the same when a discount loads. This is for cards that stand side by side. */
  keepsHeight?: boolean;
  /** A word that follows the struck-through price. */
  slashedPriceNote?: string;
  showPesosForSlashedPrice?: boolean;
  /**
   * Shows the price of the whole quantity, for a line of the cart. Discounts that depend on the whole cart aren't
   * included, because the cart shows them below its total.
   */
  multiplyQuantity?: boolean;
  /** The name of the pack, for example "box of 24". `formatPrefix` is the word before it. */
  format?: string;
  formatPrefix?: string;
  showFormat?: boolean;
  formatStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  showSurgeIcon?: boolean;
  showRollbackIcon?: boolean;
  iconSize?: number;
  /** Shows "₱₱" instead of a price that went up. */
  showDoublePesos?: boolean;
  /** Runs when the product has a discount. */
  handleHasDiscount?: () => void;
}

/** The price of a product after its discounts. */
export const Price = memo(
  ({
    product,
    isDisable = false,
    priceTextStyle,
    centavosStyles,
    showSlashedPrice = true,
    slashedPriceTextStyle,
    slashedPriceCentavosStyles,
    keepsHeight = false,
    slashedPriceNote,
    showPesosForSlashedPrice = true,
    multiplyQuantity = false,
    format = '',
    formatPrefix = '',
    showFormat = true,
    formatStyle,
    containerStyle,
    showSurgeIcon = false,
    showRollbackIcon = false,
    iconSize = 0,
    showDoublePesos = false,
    handleHasDiscount,
  }: PriceProps) => {
    const theme = useTheme();
    const styles = useStyles();
    const price = toNumber(product.price);
    const discount = sumCRPDiscountAndSKUDiscount(
      product.discountFromSku,
      multiplyQuantity ? 0 : product.discountFromCRP,
    );
    const discountedPrice = getDiscountedPrice(price, discount);
    const count = (multiplyQuantity && toNumber(product.quantity)) || 1;
    const hasDiscount = showSlashedPrice && price > discountedPrice;
    const isMasked = showSurgeIcon && showDoublePesos;

    useEffect(() => {
      if (hasDiscount) handleHasDiscount?.();
    }, [hasDiscount, handleHasDiscount]);

    const priceStyle = priceTextStyle ?? styles.price;
    const formatSlashed = showPesosForSlashedPrice ? getFormattedPesos : getRoundedPrice;
    const slashedPrice =
      hasDiscount && !isMasked ? (
        <PesoText
          amount={formatSlashed(price * count)}
          style={slashedPriceTextStyle ?? styles.slashed}
          centavosStyle={slashedPriceCentavosStyles}
        />
      ) : null;
    return (
      <View style={[isDisable && styles.disabled, containerStyle, keepsHeight && styles.clipped]}>
        {showSurgeIcon ? (
          <FAIcon icon={DUOTONE_CIRCLE_ARROW_UP} size={iconSize} color={theme.errorText} style={styles.arrow} />
        ) : null}
        {showRollbackIcon ? (
          <FAIcon icon={DUOTONE_CIRCLE_ARROW_DOWN} size={iconSize} color={theme.accentText} style={styles.arrow} />
        ) : null}
        {discountedPrice && isMasked ? (
          <Text style={priceStyle} numberOfLines={1}>
            {doublePesos}
          </Text>
        ) : null}
        {discountedPrice && !isMasked ? (
          <PesoText
            amount={getFormattedPesos(discountedPrice * count)}
            style={priceStyle}
            centavosStyle={centavosStyles}
          />
        ) : null}
        {keepsHeight ? null : slashedPrice}
        {slashedPrice && slashedPriceNote ? <Text style={styles.format}>{slashedPriceNote}</Text> : null}
        {showFormat && format ? (
          <Text style={formatStyle ?? styles.format} numberOfLines={1}>
            {`${formatPrefix} ${format}`}
          </Text>
        ) : null}
        {keepsHeight ? <View style={styles.heightless}>{slashedPrice}</View> : null}
      </View>
    );
  },
);

export const PriceLoadingLoader = ({ show = false }: { show?: boolean }) => {
  const theme = useTheme();
  const styles = useStyles();
  return show ? (
    <View style={styles.loader}>
      <ActivityIndicator size={18} color={theme.textHigh} />
    </View>
  ) : null;
};

const useStyles = createStyles((theme) => ({
  disabled: { opacity: 0.2 },
  arrow: { marginRight: 4 },
  price: { ...Typography.boldText, fontSize: 16, lineHeight: 24, color: theme.accentText },
  slashed: { ...Typography.regularText, ...TextSize.note, color: theme.textLow, textDecorationLine: 'line-through' },
  clipped: { overflow: 'hidden' },
  heightless: { alignSelf: 'flex-start', height: 0 },
  format: { ...Typography.regularText, ...TextSize.row, color: theme.textLow },
  loader: { flex: 1, alignItems: 'center', justifyContent: 'flex-start' },
}));
