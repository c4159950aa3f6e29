import type { CategoryRecord } from '@/contract/records/category';
import type { ProductRecord } from '@/contract/records/product';
import { appStrings } from '@/core/appStrings';
import { isEmpty } from '@/core/values/isEmpty';
import { getDiscountedPrice, getRoundedPrice } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { isPotentialPromoProduct } from '@/goods/rules/deals/promoProducts';
import { TAG_NAMESPACE } from '@/goods/rules/productConstants';

/** The texts for a product's price on cards, or null if the product isn't sold any more. */
export const computeItemPriceDiscounts = (product: Partial<ProductRecord> = {}) => {
  const { price = '0', is_disabled, discountRate = 0 } = product;
  if (String(is_disabled) === '1') return null;
  const discountedPrice = discountRate ? getDiscountedPrice(price, discountRate) : 0;
  return {
    price,
    discountedPrice,
    priceText: `${appStrings.PESOS} ${getRoundedPrice(price)}`,
    discountedPriceText: discountedPrice > 0 ? `${appStrings.PESOS} ${getRoundedPrice(discountedPrice)}` : '',
    isPromoProduct: isPotentialPromoProduct(product),
  };
};

/** The fields that show if a product, or a line of an order, is a bundle or a part of one. */
interface Bundled {
  bundle_id?: unknown;
  bundleProducts?: unknown;
}

/** True for several products that are sold together. */
export const isBundle = ({ bundleProducts }: Bundled) => !isEmpty(bundleProducts);
export const isItemPartOfBundle = (product: Bundled) => !isEmpty(product.bundle_id) && !isBundle(product);

export const isLowStock = (packs?: readonly Partial<ProductRecord>[] | null) =>
  packs?.some(({ is_low_stock }) => is_low_stock) ?? false;

export const generateMinimumQuantityLabel = (quantity: unknown = 1) =>
  `${appStrings.MIN_DOT} ${quantity} ${appStrings.TO_ORDER}`;
export const getMOQText = ({ quantity = 0 }: { quantity?: number }) =>
  `${appStrings.EXCLAMATION_MIN} ${generateMinimumQuantityLabel(quantity)}`;

/** The total discount, in percent. It is never more than 100. */
export const sumCRPDiscountAndSKUDiscount = (discountFromSku?: unknown, discountFromCRP?: unknown) =>
  Math.min(100, toNumber(discountFromSku) + toNumber(discountFromCRP));

/** The category and the sub-category of a product, for events. */
export const getProductCategorySubCategory = (
  product: Partial<ProductRecord>,
  categories: readonly CategoryRecord[] = [],
) => {
  const own = (product.tags ?? []).map((tag) => categories.find(({ id }) => id === tag));
  const first = (wanted: string) => own.find((category) => category?.namespace === wanted);
  const [category, subCategory] = [first(TAG_NAMESPACE.category), first(TAG_NAMESPACE.subCategory)];
  return {
    categoryName: category?.name ?? '',
    categoryId: category?.id ?? '',
    subcategoryName: subCategory?.name ?? '',
    subcategoryId: subCategory?.id ?? '',
  };
};
