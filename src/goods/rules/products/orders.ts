import { CustomList } from '@/contract/catalog';
import { screenNames } from '@/contract/names/screenNames';
import { AVAILABLE } from '@/contract/orders';
import type { CartProductEntry } from '@/contract/records/cart';
import type { ProductRecord } from '@/contract/records/product';
import { SORTING_ORDERS } from '@/contract/requests';
import { getDiscountedPrice } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { orderBy, type SortingKey, type SortingOrder } from '@/core/values/orderBy';
import { ATC_UPTRADE_ITEM_TYPE } from '@/goods/rules/cart/lines/uptrade';
import { isBundle } from './items';
import { isTotalSKUOOS } from './stock';

const { ASC, DESC } = SORTING_ORDERS;

type Order<T> = readonly [key: SortingKey<T>, order: SortingOrder];

const sorter =
  <T>(...order: readonly Order<T>[]) =>
  <E extends T>(list?: readonly E[] | null): E[] =>
    orderBy(
      list,
      order.map(([key]) => key as SortingKey<E>),
      order.map(([, direction]) => direction),
    );

type ProductOrder = Order<ProductRecord>;

const inStock: ProductOrder = ['isTotalOutOfStock', ASC];
const sponsored: ProductOrder = ['isAdvertisementWholeSale', DESC];
const newFirst: ProductOrder = ['is_new', DESC];
const highestRebate: ProductOrder = ['overallMaxPotentailRebate', DESC];
const withRebate: ProductOrder = ['isDynamicRebateWholeSale', DESC];
const highestTarget: ProductOrder = ['overallMaxTargetValue', DESC];
const deals = [inStock, sponsored, highestRebate, withRebate, highestTarget] as const;
const byName: ProductOrder = ['display_name', ASC];
const byBrand: ProductOrder = [({ brand_name = '' }) => brand_name?.toLowerCase(), ASC];

/** Sorts products in the default order. */
export const sortProducts = sorter(...deals, byBrand, byName);
export const sortPromoProducts = sorter(...deals, newFirst);
/** @public */
export const sortSuperDeals = sortPromoProducts;
export const sortingOrderAgainProducts = sorter<ProductRecord>(...deals, ['discountRate', DESC], byBrand, byName);
/** Products in stock come first, then adverts, then the products with the most orders. @public */
export const sortProduct = sorter<ProductRecord>(
  inStock,
  sponsored,
  ['order_count', DESC],
  highestRebate,
  withRebate,
  highestTarget,
  ['order_count_total', DESC],
  newFirst,
  ['brand_name', ASC],
  byName,
);
/** Sorts the products of a list, such as the best sellers, in the order that the app's maker has set. */
export const sortCustomList = sorter<ProductRecord>(inStock, ['customListPriority', ASC]);
export const sortCustomListProducts = sortCustomList;
export const sortFlashSaleProducts = sorter<ProductRecord>(
  ['potentialFlashSaleRebateValue', DESC],
  ['soonerFlashSalePromoEndTime', ASC],
  byName,
);
export const sortProductsByOOS = sorter<ProductRecord>([isTotalSKUOOS, ASC]);
export const sortProductsByPrice = sorter<ProductRecord>(
  [isTotalSKUOOS, ASC],
  [({ price, discountRate }) => getDiscountedPrice(price, discountRate), ASC],
);

/** Sorts products in the order of `ids`. Products that aren't in `ids` follow. */
export const sortRecommendedProducts = (products: readonly ProductRecord[], ids: readonly string[]) => {
  const places = new Map(ids.map((id, place) => [id, place]));
  return orderBy(products, [({ id }) => places.get(id) ?? ids.length]);
};

const mostExpensive = sorter<ProductRecord>(['modifiedPrice', DESC]);
/** The pack with the highest price, or an empty record. @public */
export const getPotentialProduct = (packs: readonly ProductRecord[]): Partial<ProductRecord> =>
  mostExpensive(packs)[0] ?? {};

// The next functions sort the lines of the cart.

const newest: Order<CartProductEntry> = [({ addedAt }) => toNumber(addedAt), DESC];
/** @public */
export const sortByAddedAt = sorter(newest);
/** First comes the cashback bundle, then other bundles, and then the newest lines. */
export const sortEditCartProducts = sorter<CartProductEntry>(
  [({ productInfo }) => productInfo.itemType === ATC_UPTRADE_ITEM_TYPE, DESC],
  [({ productInfo }) => isBundle(productInfo), DESC],
  newest,
);

// `isOneOf` makes functions that take a name and return true if the name is in the list.

const isOneOf = (names: readonly string[]) => (name?: string) => names.includes(name ?? '');

export const isAvailable = isOneOf([AVAILABLE]);
export const isDefaultCustomList = isOneOf([CustomList.Pinakamabenta, CustomList.SuperDeals]);
export const isProductBlockCustomList = isOneOf([CustomList.FlashSale, CustomList.SevenAmDeals, CustomList.OnSale]);
export const isSuggestionBlockScreen = isOneOf([
  screenNames.SuggestionBlockRecoForYouActivity,
  screenNames.SuggestionBlockCustomListActivity,
  screenNames.SuggestionBlockOrderAgainActivity,
]);
