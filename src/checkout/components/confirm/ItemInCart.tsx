import { memo, useEffect, useRef } from 'react';
import { Text, View } from 'react-native';
import { useHitPromoTarget } from '@/analytics/events/cart';
import { DisplayBundleInclusions } from '@/catalog/components/bundle/DisplayBundleInclusions';
import { ImageThumbnail } from '@/catalog/components/pieces/ImageThumbnail';
import { BonusCoins } from '@/catalog/components/price/BonusCoins';
import { Price } from '@/catalog/components/price/Price';
import { isZentaroFMCGById } from '@/catalog/rules/merchantHelpers';
import { BonusCoinSource } from '@/contract/catalog';
import type { CartProductEntry } from '@/contract/records/cart';
import type { ProductRecord } from '@/contract/records/product';
import { withWholeSizes } from '@/core/textHelpers';
import { getDiscountedPrice } from '@/core/values/money';
import { Containers } from '@/ui/styles/containers';
import { Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { computeRebates } from '@/vouchers/rules/rebates';

/** Reports each time that a line comes to earn more than its regular coins. */
const usePromoTargetReport = (product: ProductRecord) => {
  const { runEventHitPromoTarget } = useHitPromoTarget();
  const isReported = useRef(false);
  const { rebate = 0, regRebate = 0 } = computeRebates(product);
  useEffect(() => {
    const extra = rebate - regRebate;
    if (extra === 0) isReported.current = false;
    if (extra <= 0 || isReported.current) return;
    isReported.current = true;
    const { id, mother_product_id, bundleId, merchant_id, display_name = '', price, discountRate } = product;
    runEventHitPromoTarget({
      parameters: {
        'Product Name': display_name,
        'product ID': bundleId || isZentaroFMCGById(merchant_id) ? mother_product_id : id,
        Price: String(getDiscountedPrice(price, discountRate)),
        current_screen_name: 'KartActivity',
      },
    });
  }, [rebate, regRebate]);
};

/** One line of an order. */
export const ItemInCart = memo(({ item: { quantity, productInfo } }: { item: CartProductEntry }) => {
  const styles = useStyles();
  const product = { ...productInfo, quantity };
  const {
    variant_name,
    trade_name,
    display_name = '',
    size = '',
    format = '',
    image,
    brand_image,
    bundleProducts,
  } = product;
  const isBundle = Boolean(bundleProducts?.length);
  usePromoTargetReport(product);
  return (
    <>
      <View style={styles.line}>
        <ImageThumbnail
          type="products"
          section="cart"
          image={image}
          brand_image={brand_image}
          customStyles={styles.picture}
        />
        <View style={styles.words}>
          <Text style={styles.name} numberOfLines={3}>
            {withWholeSizes(variant_name || trade_name || display_name)}
          </Text>
          {!isBundle && <Text style={styles.note}>{`${quantity} × ${product.is_single ? size : format || size}`}</Text>}
        </View>
        <View style={styles.sums}>
          <Price
            product={product}
            multiplyQuantity
            priceTextStyle={styles.price}
            slashedPriceTextStyle={styles.slashed}
          />
          {isZentaroFMCGById(product.merchant_id) && (
            <BonusCoins product={product} option={BonusCoinSource.CONFIRM_ORDER} />
          )}
        </View>
      </View>
      {isBundle && <DisplayBundleInclusions bundle={product} containerStyles={styles.inclusions} />}
    </>
  );
});

const useStyles = createStyles((theme) => ({
  line: { ...Containers.rowStartStart, gap: 12, paddingVertical: 6, paddingHorizontal: 14 },
  inclusions: { width: 'auto', marginHorizontal: 14 },
  picture: { width: 56, height: 56, borderRadius: 8 },
  words: { flex: 1 },
  name: { ...Typography.titleText, lineHeight: 19, color: theme.textHigh },
  note: { ...Typography.regularText, marginTop: 2, fontSize: 11, lineHeight: 16, color: theme.textLow },
  sums: { alignItems: 'flex-end' },
  price: { ...Typography.semiBoldText, fontSize: 13, lineHeight: 19, textAlign: 'right', color: theme.textHigh },
  slashed: {
    ...Typography.regularText,
    fontSize: 11,
    lineHeight: 16,
    textAlign: 'right',
    textDecorationLine: 'line-through',
    color: theme.textLow,
  },
}));
