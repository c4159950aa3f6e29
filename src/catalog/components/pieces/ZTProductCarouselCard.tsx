import { type ImageStyle, type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useMerchant } from '@/catalog/components/merchants/useMerchant';
import { BonusCoins } from '@/catalog/components/price/BonusCoins';
import { PesoText } from '@/catalog/components/price/PesoText';
import { BonusCoinSource } from '@/contract/catalog';
import type { ProductRecord } from '@/contract/records/product';
import { toNumber } from '@/core/values/numbers';
import { computeRebates } from '@/goods/rules/deals/rebates';
import { isZentaroFMCGById } from '@/goods/rules/merchants/merchantHelpers';
import { mapPricesDiscount } from '@/goods/rules/products/mapPricesDiscount';
import { TouchableOpacity } from '@/ui/buttons/pressables';
import { fetchedAfterPaint } from '@/ui/components/afterFirstPaint';
import { cardEdge } from '@/ui/styles/cardEdge';
import { scaledWithText } from '@/ui/styles/dimensions';
import { TextSize, Typography } from '@/ui/styles/typography';
import { getID } from '@/ui/testIds';
import { createStyles } from '@/ui/theme/createStyles';
import { useTheme } from '@/ui/theme/themeContext';
import { InViewport } from '@/ui/viewport/InViewport';
import { ImageThumbnail } from './ImageThumbnail';
import { MerchantLine } from './MerchantLine';
import { OrderingMerchant } from './OrderingMerchant';
import { ProductName } from './ProductName';
import { TokaraIcon } from './TokaraIcon';

/** Loads after the first screen, because the home screen and most rows don't show this tag. */
const SKUTag = fetchedAfterPaint(async () => (await import('./SKUTag')).SKUTag);

export const carouselCardWidth = 148;
const pictureHeight = 96;
/** The height of a card with coins below the price. One such card makes its whole row this high. */
export const carouselCardHeight = pictureHeight + 24 + scaledWithText(103);

interface ZTProductCarouselCardProps {
  product: ProductRecord;
  onPress?: (product: ProductRecord, index?: number) => void;
  index?: number;
  onViewportEnter?: () => void;
  /** Despite its name, this is the test id of the card. */
  productID?: string;
  showOrderingMerchant?: boolean;
  maxLinesOfMerchantName?: number;
  /** Shows the name of the supplier. By default, it is shown for all suppliers except the app's maker. */
  showMerchant?: boolean;
  showSkuTag?: boolean;
  /** If true, a product on promotion shows only the coin icon, not the number of coins. */
  showTokaraIconForRebate?: boolean;
  customContainerStyles?: StyleProp<ViewStyle>;
  customImageStyles?: StyleProp<ImageStyle>;
  /** The style of the part below the picture. */
  customDetailsStyles?: StyleProp<ViewStyle>;
  customDisplayTextStyles?: StyleProp<TextStyle>;
  customPromosContanierStyles?: StyleProp<ViewStyle>;
  customPriceTextStyles?: StyleProp<TextStyle>;
  customDiscountTextStyles?: StyleProp<TextStyle>;
}

const OrderingMerchantOf = ({ merchantId, numOfLines }: { merchantId?: string; numOfLines?: number }) => {
  const { merchant } = useMerchant({ merchant_id: merchantId });
  return <OrderingMerchant merchant={merchant} numOfLines={numOfLines} merchantNameNumOfLines={numOfLines} />;
};

/** A product in a row that scrolls sideways. The row decides what a press does. */
export const ZTProductCarouselCard = ({
  product,
  onPress,
  index,
  onViewportEnter,
  productID = '',
  showOrderingMerchant = false,
  maxLinesOfMerchantName,
  showMerchant = !showOrderingMerchant && !isZentaroFMCGById(product.merchant_id),
  showSkuTag = false,
  showTokaraIconForRebate = false,
  customContainerStyles,
  customImageStyles,
  customDetailsStyles,
  customDisplayTextStyles,
  customPromosContanierStyles,
  customPriceTextStyles,
  customDiscountTextStyles,
}: ZTProductCarouselCardProps) => {
  const theme = useTheme();
  const styles = useStyles();
  const chosen = mapPricesDiscount({ variants: [product, ...(product.wholesaleItems ?? [])] });
  const { priceText = '', discountedPrice = 0, discountedPriceText = '' } = chosen ?? {};
  const hasDiscount = discountedPrice > 0 && toNumber(chosen?.price) > discountedPrice;
  // Show the coins of the pack whose price is shown, even if another pack gives more coins.
  const coinsOfOne = computeRebates({ ...chosen?.pack, quantity: 1 }).promoRebate;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={1}
      disabled={!onPress}
      onPress={() => onPress?.(product, index)}
      {...getID(productID)}
    >
      <InViewport onEnter={() => onViewportEnter?.()} style={[styles.card, customContainerStyles]}>
        <ImageThumbnail
          type="products"
          section="horizontal_list"
          image={product.image}
          brand_image={product.brand_image}
          isSKUOutOfStock={product.isTotalOutOfStock}
          customStyles={[styles.picture, customImageStyles]}
        />
        <View style={[styles.details, customDetailsStyles]}>
          <View style={styles.names}>
            <ProductName product={product} style={[styles.name, customDisplayTextStyles]} />
          </View>
          <View style={[styles.prices, customPromosContanierStyles]}>
            <View>
              {chosen ? (
                <PesoText
                  amount={hasDiscount ? discountedPriceText : priceText}
                  style={[styles.price, customPriceTextStyles]}
                  centavosStyle={[styles.centavos, customPriceTextStyles]}
                />
              ) : null}
              {hasDiscount ? <Text style={[styles.slashed, customDiscountTextStyles]}>{priceText}</Text> : null}
            </View>
            {chosen?.isPotentialPromoProduct ? (
              <View style={styles.badge}>
                {showTokaraIconForRebate ? (
                  <TokaraIcon
                    size={16}
                    fontSize={8}
                    padding={0}
                    enabledColor={theme.warningBase}
                    iconColor={theme.lightBGHigh}
                  />
                ) : (
                  <BonusCoins
                    product={{ ...product, overallMaxPotentailRebate: coinsOfOne }}
                    option={BonusCoinSource.ORDER_AGAIN_ITEM}
                  />
                )}
              </View>
            ) : null}
          </View>
          {showOrderingMerchant ? (
            <OrderingMerchantOf merchantId={product.merchant_id} numOfLines={maxLinesOfMerchantName} />
          ) : null}
          {showMerchant ? <MerchantLine merchantId={product.merchant_id} /> : null}
        </View>
      </InViewport>
      {showSkuTag ? <SKUTag product={product} /> : null}
    </TouchableOpacity>
  );
};

const useStyles = createStyles((theme) => ({
  card: {
    ...cardEdge(theme),
    flexGrow: 1,
    width: carouselCardWidth,
    backgroundColor: theme.surface,
    overflow: 'hidden',
  },
  picture: { height: pictureHeight },
  details: { gap: 4, padding: 10, paddingTop: 8 },
  // Keeps the prices of neighbouring cards at the same height, even if one name is longer.
  names: { minHeight: 54 },
  name: { ...Typography.regularText, ...TextSize.row, color: theme.textHigh },
  prices: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 4 },
  price: { ...Typography.boldText, fontSize: 16, lineHeight: 22, color: theme.textHigh },
  centavos: { fontSize: 11 },
  slashed: { ...Typography.regularText, ...TextSize.note, color: theme.textLow, textDecorationLine: 'line-through' },
  badge: { flexShrink: 0, justifyContent: 'flex-start' },
}));
