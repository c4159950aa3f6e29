import type { ProductRecord } from '@/contract/records/product';
import type { AppliedCrpPromo, VoucherRecord } from '@/contract/records/voucher';
import { getDiscountedPrice } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';

/** A line of goods, and the promotion that its product has. */
export interface RebateLine {
  promoType?: string;
  rebateType?: string;
  rebateValue?: unknown;
  metric?: string;
  /** Pesos or pieces, as `metric` says. */
  targetValue?: unknown;
  /** Pesos for one piece, after the product's discount. */
  price: unknown;
  quantity: unknown;
  /** The regular coins, in percent. */
  pointsRate?: unknown;
  appliedCrpPromos?: readonly AppliedCrpPromo[];
}

/** The coins that a line earns, in pesos, not rounded. */
export interface LineRebate {
  rebate: number;
  promoRebate: number;
  /** 0 beside coins of a cart rule. */
  regRebate: number;
  totalRebateFromCrp: number;
  /** The same for one piece. */
  displayTotalRebateFromCrp: number;
  formula: string;
  pointsRate: number;
}

export const rebatePromoComputation = ({ price, quantity, pointsRate }: RebateLine): LineRebate => {
  const regular = (toNumber(price) * toNumber(quantity) * toNumber(pointsRate)) / 100;
  return {
    rebate: regular,
    promoRebate: 0,
    regRebate: regular,
    totalRebateFromCrp: 0,
    displayTotalRebateFromCrp: 0,
    formula: 'REGULAR-REBATE',
    pointsRate: toNumber(pointsRate),
  };
};

/** The coins that so many pieces of a product earn. */
export const computeRebates = (product: Partial<ProductRecord>): LineRebate => {
  const { promoData, price, discountRate, quantity, points_rate, appliedCrpPromos } = product;
  return rebatePromoComputation({
    promoType: promoData?.promo_type,
    rebateType: promoData?.rebate_type,
    rebateValue: promoData?.rebate_value,
    metric: promoData?.metric,
    targetValue: promoData?.target_value,
    price: getDiscountedPrice(price, discountRate),
    quantity,
    pointsRate: points_rate,
    appliedCrpPromos,
  });
};

export type CriteriaIds = Partial<Pick<ProductRecord, 'mother_product_id' | 'fmcg_category_id' | 'fmcg_brand_id'>>;

export interface CrpRewards {
  /** Worked out for each line, from `appliedCrpPromos`. */
  rebateFromCRP: 0;
  /** A percentage. */
  discountFromCRP: number;
  appliedCrpPromos: readonly AppliedCrpPromo[];
}

/** What a product has from the cart rules, whose rewards come with how far the cart has met them. */
export const computeCRPRewards = (_: {
  crpPromosRewards: readonly Partial<VoucherRecord>[];
  criteriaIds: CriteriaIds;
}): CrpRewards => ({ rebateFromCRP: 0, discountFromCRP: 0, appliedCrpPromos: [] });
