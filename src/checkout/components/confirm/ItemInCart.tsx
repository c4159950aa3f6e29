import { memo, useEffect, useRef } from 'react';
import { useHitPromoTarget } from '@/analytics/events/cart';
import { DisplayBundleInclusions } from '@/catalog/components/DisplayBundleInclusions';
import { BonusCoins } from '@/catalog/components/price/BonusCoins';
import { Price } from '@/catalog/components/price/Price';
import { BonusCoinSource } from '@/contract/catalog';
import type { CartProductEntry } from '@/contract/records/cart';
import type { ProductRecord } from '@/contract/records/product';
import { getDiscountedPrice } from '@/core/values/money';
import { computeRebates } from '@/goods/rules/deals/rebates';
import { isZentaroFMCGById } from '@/goods/rules/merchants/merchantHelpers';
import { TextSize, Typography } from '@/ui/styles/typography';
import { createStyles } from '@/ui/theme/createStyles';
import { OrderLine } from './OrderLine';

/** Sends an event when the owner orders enough of a product to earn the coins of its promotion. */
const usePromoTargetReport = (product: ProductRecord) => {
  const { runEventHitPromoTarget } = useHitPromoTarget();
  const isReported = useRef(false);
  const { promoRebate } = computeRebates(product);
  useEffect(() => {
    if (promoRebate === 0) isReported.current = false;
    if (promoRebate <= 0 || isReported.current) return;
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
  }, [promoRebate]);
};

/** One line of an order. */
export const ItemInCart = memo(({ item: { quantity, productInfo } }: { item: CartProductEntry }) => {
  const styles = useStyles();
  const product = { ...productInfo, quantity };
  const { variant_name, trade_name, display_name = '', bundleProducts } = product;
  const isBundle = Boolean(bundleProducts?.length);
  usePromoTargetReport(product);
  return (
    <>
      <OrderLine
        product={product}
        name={variant_name || trade_name || display_name}
        quantity={isBundle ? undefined : quantity}
      >
        <Price
          product={product}
          multiplyQuantity
          priceTextStyle={styles.price}
          slashedPriceTextStyle={styles.slashed}
        />
        {isZentaroFMCGById(product.merchant_id) && (
          <BonusCoins product={product} option={BonusCoinSource.CONFIRM_ORDER} />
        )}
      </OrderLine>
      {isBundle && <DisplayBundleInclusions bundle={product} containerStyles={styles.inclusions} />}
    </>
  );
});

const useStyles = createStyles((theme) => ({
  inclusions: { width: 'auto', marginHorizontal: 14 },
  price: { ...Typography.semiBoldText, fontSize: 13, lineHeight: 19, textAlign: 'right', color: theme.textHigh },
  slashed: {
    ...Typography.regularText,
    ...TextSize.note,
    textAlign: 'right',
    textDecorationLine: 'line-through',
    color: theme.textLow,
  },
}));
