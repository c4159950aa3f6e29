import { states } from '@/contract/names/analyticsNames';
import type { CartProductEntry } from '@/contract/records/cart';
import { isItemUptradeBundle } from '@/goods/rules/cart/lines/uptrade';
import { getSponsoredProductsData } from '@/goods/rules/products/packs';

/** The event parameters about the goods in an order. */
export const goodsInEvents = (entries: readonly CartProductEntry[]) => ({
  fb_content: JSON.stringify(
    entries.map(({ quantity, productInfo }) => ({
      quantity: Number(quantity) || 0,
      id: productInfo.mother_product_id || productInfo.id || '',
    })),
  ),
  uptrade_state: entries.some(({ productInfo }) => isItemUptradeBundle(productInfo))
    ? states.ATC_UPTRADE_1
    : states.ATC_UPTRADE_0,
  ...getSponsoredProductsData(entries),
});
