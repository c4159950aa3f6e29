import { Metrics } from '@/contract/promotions';
import type { ProductRecord } from '@/contract/records/product';
import type { AppliedCrpPromo, PromotionData, VoucherRecord } from '@/contract/records/voucher';
import { SORTING_ORDERS } from '@/contract/requests';
import { withFields } from '@/core/values/isSame';
import { toNumber } from '@/core/values/numbers';
import { orderBy, type SortingKey, type SortingOrder } from '@/core/values/orderBy';
import {
  isDiscountVoucher,
  isHideVoucher,
  isProductGone,
  isRebateVoucher,
  isSponsoredVoucher,
} from '@/vouchers/rules/kinds';
import { computeCRPRewards, getPotentialRebate, rebateFormula } from '@/vouchers/rules/rebates';
import { groupConfigurations } from './groupConfigurations';
import { isBundle } from './items';
import { asPercentage, byTarget, getProductPromos, type PromotionsByTarget } from './matchingPromotions';

const { ASC, DESC } = SORTING_ORDERS;

/** What else a price hangs on. */
export interface Circumstances {
  /** The cart rules that the cart has met. */
  crpPromosRewards?: readonly Partial<VoucherRecord>[];
  /** Cart rules hold only where the maker delivers. */
  hasCartRules?: (merchantId?: string) => boolean;
  /** Everything that is sold at all counts as in stock. */
  bypassAvailability?: boolean;
}

/** What a promotion is worth for so many pesos. */
export const getRebate = (promotion: PromotionData, amount: unknown) => getPotentialRebate(amount, promotion);

const firstOf = <T>(list: readonly T[], keys: readonly SortingKey<T>[], orders: readonly SortingOrder[]) =>
  list.length > 1 ? orderBy(list, keys, orders)[0] : list[0];

const nothing: PromotionData = {};

/** Of several discounts the highest one holds. */
export const getPotentialDiscountPromo = (discounts: readonly VoucherRecord[]): PromotionData =>
  firstOf(discounts, [({ rebate_value }) => toNumber(rebate_value), 'display_end_time'], [DESC, ASC]) ?? nothing;

/** What a promotion is worth for one piece, at a price already lowered by the discount. */
const getPreComputedProductPromo = (promotion: VoucherRecord, price: number, fullPrice: number) => {
  const { promo_type: promoType, rebate_type: rebateType, metric } = promotion;
  if (isDiscountVoucher(promotion)) {
    const potentialRebate = getRebate(promotion, price);
    const discountRate = toNumber(promotion.rebate_value);
    const lowered = potentialRebate > 0 ? fullPrice - potentialRebate : price;
    return { promotion, worth: { promoValue: 0, sort: 0, price: lowered, discountRate, potentialRebate } };
  }
  const formula = rebateFormula({ promoType, rebateType, metric });
  if (!formula) return { promotion, worth: { promoValue: 0, sort: 0, price, formula: '' } };
  const target = toNumber(promotion.target_value);
  const promoValue = getRebate(promotion, target > 0 && metric === Metrics.ORDER_VALUE ? target : price);
  const worth = { promoValue, sort: 1, price, formula, hasTargetValue: target > 0, potentialRebate: promoValue };
  return { promotion, worth };
};

/** The promotion that a product shows: coins before a discount, then what gives most, then what is reached soonest. */
const getPotentialRebateVoucher = (promotions: readonly ReturnType<typeof getPreComputedProductPromo>[]) => {
  const chosen = firstOf(
    promotions,
    [
      ({ worth }) => worth.sort,
      ({ worth }) => worth.promoValue,
      ({ promotion }) => toNumber(promotion.target_value),
      ({ promotion }) => promotion.created_at,
    ],
    [DESC, DESC, ASC, DESC],
  );
  return chosen && { ...chosen.promotion, ...chosen.worth };
};

const noRules: AppliedCrpPromo[] = [];

/** What the promotions make of one product or pack. */
const getMergedData = (product: ProductRecord, promotions: PromotionsByTarget, circumstances: Circumstances) => {
  const { crpPromosRewards = [], hasCartRules, bypassAvailability } = circumstances;
  const fullPrice = toNumber(product.price);
  const matching = getProductPromos(promotions, product).map((promotion) => asPercentage(promotion, fullPrice));
  const potentialDiscountPromo = getPotentialDiscountPromo(matching.filter(isDiscountVoucher));
  const discountRate = toNumber(potentialDiscountPromo.rebate_value);
  const modifiedPrice = fullPrice - getRebate(potentialDiscountPromo, fullPrice);

  const shown = matching.filter((one) => isRebateVoucher(one) || isSponsoredVoucher(one) || isDiscountVoucher(one));
  const promoData = getPotentialRebateVoucher(
    shown.map((promotion) => getPreComputedProductPromo(promotion, modifiedPrice, fullPrice)),
  );
  const rules =
    crpPromosRewards.length && hasCartRules?.(product.merchant_id)
      ? computeCRPRewards({ crpPromosRewards, criteriaIds: product })
      : undefined;
  const isHidden = isBundle(product)
    ? product.bundleProducts?.some((item) => getProductPromos(promotions, item).some(isHideVoucher))
    : matching.some(isHideVoucher);

  return {
    promoData: promoData ?? nothing,
    potentialDiscountPromo,
    isAdvertisement: shown.some(isSponsoredVoucher) ? '1' : '0',
    isDynamicRebate: shown.some(isRebateVoucher) ? '1' : '0',
    highestTargetValue: toNumber(promoData?.target_value),
    highestPotentialRebate: promoData?.promoValue ?? 0,
    discountFromSku: discountRate,
    discountRate,
    modifiedPrice,
    // Both together never take off more than the price.
    discountFromCRP: Math.min(rules?.discountFromCRP ?? 0, 100 - discountRate),
    rebateFromCRP: rules?.rebateFromCRP ?? 0,
    appliedCrpPromos: rules?.appliedCrpPromos ?? noRules,
    isHide: isHidden && !bypassAvailability ? '1' : '0',
    IsAvailableFromHidePromo: isHidden && !bypassAvailability ? 0 : 1,
    isDeleteFromHidePromo: matching.some(isProductGone) ? 1 : 0,
    ...(bypassAvailability && { is_available: 1 as const }),
  } as const;
};

/** Products and their packs with what holds for each of them. Whatever earlier promotions have left there goes. */
export const getPromosMergedToProducts = (
  products: readonly ProductRecord[],
  promos: readonly VoucherRecord[] = [],
  circumstances: Circumstances = {},
): ProductRecord[] => {
  const promotions = byTarget(promos);
  const merge = (product: ProductRecord): ProductRecord =>
    withFields(product, getMergedData(product, promotions, circumstances));
  return products.map((product) => {
    const packs = product.wholesaleItems ?? product.wholesale ?? [];
    return withFields(merge(product), { wholesaleItems: packs.map(merge) });
  });
};

/**
 * Products with what the promotions of this moment make of them, whatever earlier ones made. The given ones stay as
 * they are, and are handed back themselves where nothing has changed.
 */
export const withPromotions = (
  products: readonly ProductRecord[],
  promotions: readonly VoucherRecord[],
  circumstances?: Circumstances,
): ProductRecord[] => groupConfigurations(getPromosMergedToProducts(products, promotions, circumstances));
