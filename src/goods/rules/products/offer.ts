import { Metrics, PromoType, RebateType } from '@/contract/promotions';
import type { PromotionData, VoucherRecord } from '@/contract/records/voucher';
import { SORTING_ORDERS } from '@/contract/requests';
import { toNumber } from '@/core/values/numbers';
import { orderBy, type SortingKey, type SortingOrder } from '@/core/values/orderBy';
import {
  isDiscountVoucher,
  isHideVoucher,
  isProductGone,
  isRebateVoucher,
  isSponsoredVoucher,
} from '@/goods/rules/deals/kinds';
import { getPotentialRebate, rebateFormula } from '@/goods/rules/deals/rebates';

const { ASC, DESC } = SORTING_ORDERS;

/** The reward of a promotion for this amount. */
export const getRebate = (promotion: PromotionData, amount: unknown) => getPotentialRebate(amount, promotion);

const firstOf = <T>(list: readonly T[], keys: readonly SortingKey<T>[], orders: readonly SortingOrder[]) =>
  list.length > 1 ? orderBy(list, keys, orders)[0] : list[0];

/** Turns a discount in pesos into a percentage of this price, because the app lowers prices by percentage. */
const asPercentage = (promotion: VoucherRecord, price: number): VoucherRecord => {
  if (promotion.promo_type !== PromoType.DISCOUNT) return promotion;
  const value = toNumber(promotion.rebate_value);
  const isAmount = promotion.rebate_type === RebateType.ABSOLUTE;
  const wanted = isAmount && price > 0 ? (value / price) * 100 : value;
  const rate = Math.min(100, Math.max(0, wanted));
  return !isAmount && rate === value
    ? promotion
    : { ...promotion, rebate_type: RebateType.PERCENTAGE, rebate_value: rate };
};

const nothing: PromotionData = {};

/** If there are several discounts, the highest one counts. */
const getPotentialDiscountPromo = (discounts: readonly VoucherRecord[]): PromotionData =>
  firstOf(discounts, [({ rebate_value }) => toNumber(rebate_value), 'display_end_time'], [DESC, ASC]) ?? nothing;

/** A promotion with its reward for one piece. `price` is the price after the discount. */
const getPreComputedProductPromo = (promotion: VoucherRecord, price: number, fullPrice: number): PromotionData => {
  const { promo_type: promoType, rebate_type: rebateType, metric } = promotion;
  if (isDiscountVoucher(promotion)) {
    const potentialRebate = getRebate(promotion, price);
    const discountRate = toNumber(promotion.rebate_value);
    const lowered = potentialRebate > 0 ? fullPrice - potentialRebate : price;
    return { ...promotion, promoValue: 0, sort: 0, price: lowered, discountRate, potentialRebate };
  }
  const formula = rebateFormula({ promoType, rebateType, metric });
  if (!formula) return { ...promotion, promoValue: 0, sort: 0, price, formula: '' };
  const target = toNumber(promotion.target_value);
  const hasTargetValue = target > 0;
  const promoValue = getRebate(promotion, hasTargetValue && metric === Metrics.ORDER_VALUE ? target : price);
  return { ...promotion, promoValue, sort: 1, price, formula, hasTargetValue, potentialRebate: promoValue };
};

/** The promotion that a product shows. Coins come before discounts, then the highest reward comes first. */
const getPotentialRebateVoucher = (promotions: readonly PromotionData[]): PromotionData =>
  firstOf(
    promotions,
    ['sort', ({ promoValue }) => toNumber(promoValue), ({ target_value }) => toNumber(target_value), 'created_at'],
    [DESC, DESC, ASC, DESC],
  ) ?? nothing;

const workOut = (promotions: readonly VoucherRecord[], fullPrice: number) => {
  const matching = promotions.map((promotion) => asPercentage(promotion, fullPrice));
  const potentialDiscountPromo = getPotentialDiscountPromo(matching.filter(isDiscountVoucher));
  const discountRate = toNumber(potentialDiscountPromo.rebate_value);
  const modifiedPrice = fullPrice - getRebate(potentialDiscountPromo, fullPrice);
  const shown = matching.filter((one) => isRebateVoucher(one) || isSponsoredVoucher(one) || isDiscountVoucher(one));
  const promoData = getPotentialRebateVoucher(
    shown.map((promotion) => getPreComputedProductPromo(promotion, modifiedPrice, fullPrice)),
  );
  const fields = {
    promoData,
    potentialDiscountPromo,
    discountFromSku: discountRate,
    discountRate,
    modifiedPrice,
    isAdvertisement: shown.some(isSponsoredVoucher) ? '1' : '0',
    isDynamicRebate: shown.some(isRebateVoucher) ? '1' : '0',
    highestTargetValue: toNumber(promoData.target_value),
    highestPotentialRebate: toNumber(promoData.promoValue),
    isDeleteFromHidePromo: matching.some(isProductGone) ? 1 : 0,
  } as const;
  return { fields, isHidden: matching.some(isHideVoucher) };
};

/** The effect of promotions on one product or pack. `fields` has the new values for its `ProductRecord`. */
export type Offer = ReturnType<typeof workOut>;

const known = new WeakMap<readonly VoucherRecord[], Map<number, Offer>>();

/** The offer for a price. Many packs share their promotions and their price, so each offer is calculated only once. */
export const offerForPrice = (promotions: readonly VoucherRecord[], price: number): Offer => {
  const offers = known.get(promotions) ?? new Map<number, Offer>();
  known.set(promotions, offers);
  const offer = offers.get(price) ?? workOut(promotions, price);
  offers.set(price, offer);
  return offer;
};
