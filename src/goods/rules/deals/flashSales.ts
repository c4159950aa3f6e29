import { PromoType, RuleType } from '@/contract/promotions';
import type { ProductRecord } from '@/contract/records/product';
import type { PromotionData, VoucherRecord } from '@/contract/records/voucher';
import { serviceNow } from '@/core/serviceClock';
import { addTangoZulu, formatUtcDate, getTimeFromDate } from '@/core/values/dates';
import { toNumber } from '@/core/values/numbers';
import { sortFlashSaleProducts } from '@/goods/rules/products/orders';

const day = 24 * 60 * 60 * 1000;

const moment = (time?: string) => getTimeFromDate(addTangoZulu(time));
const clock = (time?: string) => formatUtcDate(time, 'HHmm');

/** The times of a promotion. Reading them is slow, so `spanOf` stores them. */
const readSpan = ({ display_start_time, display_end_time }: PromotionData) => ({
  start: moment(display_start_time),
  end: moment(display_end_time),
  isEarlyMorning: clock(display_start_time) === '2300' && clock(display_end_time) === '0100',
});
const spans = new WeakMap<PromotionData, ReturnType<typeof readSpan>>();
const spanOf = (promo: PromotionData) => {
  const span = spans.get(promo) ?? readSpan(promo);
  spans.set(promo, span);
  return span;
};

/** True for the early-morning deals, which last from 7 to 9 in the stores' time zone. */
export const doesPromoStartAt7amAndEndAt9am = (promo?: PromotionData) =>
  promo !== undefined && spanOf(promo).isEarlyMorning;

/** True if the promotion is shown for one day at most. */
export const isFlashSalePromo = (promo: PromotionData) => {
  const { start, end, isEarlyMorning } = spanOf(promo);
  return isEarlyMorning || end - start <= day;
};

const promosOf = ({ promoData, potentialDiscountPromo }: ProductRecord) =>
  [promoData, potentialDiscountPromo].filter((promo): promo is PromotionData => Boolean(promo?.promotion_id));

const earliest = (times: readonly (string | undefined)[]) =>
  times.filter((time) => time).sort((one, other) => moment(one) - moment(other))[0];

const getProductAppendedWithDetails = (
  product: ProductRecord,
  isMeant: (promo: PromotionData) => boolean,
): ProductRecord => {
  const promos = promosOf(product).filter(isMeant);
  return {
    ...product,
    potentialFlashSaleRebateValue: Math.max(...promos.map(({ rebate_value }) => toNumber(rebate_value))),
    soonerFlashSalePromoEndTime: earliest(promos.map(({ display_end_time }) => display_end_time)),
  };
};

/** The products that have one of these promotions in any pack. Each such pack gets the details of the promotion. */
const getProductsWithPromoIds = (
  products: readonly ProductRecord[],
  promotionIds: ReadonlySet<string>,
  isMeant = isFlashSalePromo,
) => {
  // Stop here if there is no sale, because the search would go through thousands of products.
  if (!promotionIds.size) return [];
  const isUnder = (product: ProductRecord) =>
    promosOf(product).some(({ promotion_id = '' }) => promotionIds.has(promotion_id));
  const mark = (product: ProductRecord) =>
    isUnder(product) ? getProductAppendedWithDetails(product, isMeant) : product;
  const onSale = products
    .filter(({ is_single, isTotalOutOfStock }) => is_single && !isTotalOutOfStock)
    .filter((product) => [product, ...(product.wholesaleItems ?? [])].some(isUnder))
    .map((product) => ({ ...mark(product), wholesaleItems: (product.wholesaleItems ?? []).map(mark) }));
  return sortFlashSaleProducts(onSale);
};

const isRunning = (voucher: VoucherRecord) => {
  const { start, end } = spanOf(voucher);
  return start < serviceNow() && serviceNow() < end;
};

const lowersPrice = ({ rule_type, promo_type }: VoucherRecord) =>
  rule_type === RuleType.PRODUCT && (promo_type === PromoType.DISCOUNT || promo_type === PromoType.DYNAMIC_REBATE);

/** The products in a flash sale now, with the early-morning deals first. Without a limit, it returns all of them. */
export const getFlashSaleProducts = (
  vouchers: readonly VoucherRecord[],
  products: readonly ProductRecord[],
  limit = 0,
) => {
  const running = vouchers.filter((voucher) => lowersPrice(voucher) && isRunning(voucher) && isFlashSalePromo(voucher));
  const under = (isMorningDeal: boolean) => {
    const own = running.filter((voucher) => doesPromoStartAt7amAndEndAt9am(voucher) === isMorningDeal);
    return getProductsWithPromoIds(products, new Set(own.map(({ promotion_id = '' }) => promotion_id)));
  };
  const morningDeals = under(true);
  if (limit > 0 && morningDeals.length >= limit) return morningDeals.slice(0, limit);
  const known = new Set(morningDeals.map(({ id }) => id));
  const all = [...morningDeals, ...under(false).filter(({ id }) => !known.has(id))];
  return limit > 0 ? all.slice(0, limit) : all;
};

/** The products in promotions that last longer than a day, sorted like the products in flash sales. */
export const getNonFlashSalePromoProducts = (products: readonly ProductRecord[]) => {
  const isLonger = (promo: PromotionData) => !isFlashSalePromo(promo);
  const packs = products.flatMap((product) => [product, ...(product.wholesaleItems ?? [])]);
  const longer = packs.flatMap(promosOf).filter(isLonger);
  return getProductsWithPromoIds(products, new Set(longer.map(({ promotion_id = '' }) => promotion_id)), isLonger);
};

/** The pack's promotion that is a flash sale, if it has one. */
export const saleOf = (pack: ProductRecord) => promosOf(pack).find(isFlashSalePromo);

/** A product's first pack that is in a flash sale. */
export const getFlashSaleProductFromAllConfigs = (product: ProductRecord) =>
  [product, ...(product.wholesaleItems ?? [])].find(saleOf);

const flashSaleOf = (product?: ProductRecord) => {
  const pack = product && getFlashSaleProductFromAllConfigs(product);
  return pack && saleOf(pack);
};

const isSevenAmDeal = (product: ProductRecord) => doesPromoStartAt7amAndEndAt9am(flashSaleOf(product));

export const splitSevenAmAndNormalFlashSaleProducts = (products: readonly ProductRecord[]) => ({
  sevenAmFlashSaleProducts: products.filter(isSevenAmDeal),
  normalFlashSaleProducts: products.filter((product) => !isSevenAmDeal(product)),
});

/** True if a list of flash sales starts with early-morning deals. */
export const areSevenAmDeals = ([first]: readonly ProductRecord[]) =>
  doesPromoStartAt7amAndEndAt9am(flashSaleOf(first));

/** The end of a list's countdown: the end of the early-morning deals, or of the sale that ends first. */
export const getFlashSaleTimerEndTime = (products: readonly ProductRecord[] = [], isSevenAmDeals = false) =>
  isSevenAmDeals
    ? (flashSaleOf(products[0])?.display_end_time ?? '')
    : earliest(
        products.flatMap((product) =>
          [product, ...(product.wholesaleItems ?? [])].map((pack) => pack.soonerFlashSalePromoEndTime),
        ),
      );
