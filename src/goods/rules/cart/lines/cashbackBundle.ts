import type { CartProductEntry } from '@/contract/records/cart';
import type { BundleItem, ProductRecord } from '@/contract/records/product';
import { getDiscountedPrice, roundNumberToTwoDecimals } from '@/core/values/money';
import { sum, toNumber } from '@/core/values/numbers';
import { toCartEntry } from './cartEntry';
import { ATC_UPTRADE_ITEM_TYPE, uptradeBundleId } from './uptrade';

const name = 'Cashback Bundle';

/** The fields that every bundle has. A bundle counts as one product that can always be ordered. */
export const ATC_UPTRADE_BUNDLE_DEFAULTS = {
  __typename: 'Product',
  itemType: ATC_UPTRADE_ITEM_TYPE,
  brand_name: '#BUNDLE',
  display_name: name,
  trade_name: name,
  variant_name: name,
  format: 'Bundle',
  min_qty: 1,
  max_qty: 1,
  is_available: 1,
  is_single: 1,
  is_new: 1,
  is_disabled: 0,
  isHide: '0',
  IsAvailableFromHidePromo: 1,
  isDeleteFromHidePromo: 0,
  isTotalOutOfStock: false,
  discountRate: 0,
  discountFromSku: 0,
  discountFromCRP: 0,
} as const satisfies Partial<ProductRecord>;

const toItem = (product: ProductRecord): BundleItem => {
  const { id, display_name, image, mother_product_id, product_template_id, merchant_id } = product;
  const { fmcg_category_id, fmcg_brand_id, fmcg_sub_category_id, price, discountFromSku, min_qty } = product;
  const quantity = Math.max(1, toNumber(min_qty));
  return {
    id,
    display_name,
    image,
    mother_product_id,
    product_template_id,
    merchant_id,
    fmcg_category_id,
    fmcg_brand_id,
    fmcg_sub_category_id,
    quantity,
    price: roundNumberToTwoDecimals(getDiscountedPrice(price, discountFromSku) * quantity),
  };
};

export const bundlePrice = (items: readonly BundleItem[]) =>
  roundNumberToTwoDecimals(sum(items.map(({ price }) => toNumber(price))));

/** The cart entry of the bundle that goes with the product `trigger`. Ordering both together earns cashback. */
export const toBundleEntry = (
  { productInfo: trigger }: Pick<CartProductEntry, 'productInfo'>,
  products: readonly ProductRecord[],
): CartProductEntry => {
  const bundleProducts = products.map(toItem);
  const record: ProductRecord = {
    ...ATC_UPTRADE_BUNDLE_DEFAULTS,
    id: uptradeBundleId(trigger),
    merchant_id: trigger.merchant_id,
    price: bundlePrice(bundleProducts),
    image: bundleProducts[0]?.image,
    bundleProducts,
    fromCashbackBundle: true,
  };
  return toCartEntry(record, { quantity: 1, discount: 0 });
};
