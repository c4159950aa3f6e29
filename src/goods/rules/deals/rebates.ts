import { CRPCriterias, Metrics, PromoType, RebateType } from '@/contract/promotions';
import type { CartProductEntry } from '@/contract/records/cart';
import type { ProductRecord } from '@/contract/records/product';
import type { AppliedCrpPromo, VoucherRecord } from '@/contract/records/voucher';
import { isEmpty } from '@/core/values/isEmpty';
import { getDiscountedPrice, getFormattedAmount, roundNumberToTwoDecimals } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { isDiscountVoucher, isRebateVoucher } from './kinds';

/** A line of the cart, and the promotion of its product. */
interface RebateLine {
  promoType?: string;
  rebateType?: string;
  rebateValue?: unknown;
  metric?: string;
  /** In pesos or in pieces, depending on `metric`. */
  targetValue?: unknown;
  /** Pesos for one piece, after the product's discount. */
  price: unknown;
  quantity: unknown;
  /** The rate of the regular coins, in percent. */
  pointsRate?: unknown;
  appliedCrpPromos?: readonly AppliedCrpPromo[];
}

/** The coins that a line earns, in pesos, not rounded. */
interface LineRebate {
  rebate: number;
  promoRebate: number;
  /** The regular coins. A line earns none if a cart rule gives coins. */
  regRebate: number;
  totalRebateFromCrp: number;
  /** The coins that cart rules give for one piece. */
  displayTotalRebateFromCrp: number;
  formula: string;
  pointsRate: number;
}

const hasType = ({ rebate_type }: AppliedCrpPromo, type: string) => rebate_type?.toUpperCase() === type;

/** The reward of a promotion for this amount. Discounts are rounded to centavos, and coins are rounded down. */
export const getPotentialRebate = (amount: unknown = 0, voucher: Partial<VoucherRecord> = {}) => {
  const value = toNumber(voucher.rebate_value);
  if (hasType(voucher, RebateType.ABSOLUTE)) return roundNumberToTwoDecimals(value);
  if (!hasType(voucher, RebateType.PERCENTAGE)) return 0;
  return getFormattedAmount((toNumber(amount) * value) / 100, isDiscountVoucher(voucher) ? 'round' : 'floor');
};

type Applied = readonly AppliedCrpPromo[] | null | undefined;

/** The coins that one cart rule gives for this amount. */
export const calculateCRPRebate = (promo: AppliedCrpPromo, amount: unknown) => {
  if (!isRebateVoucher(promo)) return 0;
  const value = toNumber(promo.rebate_value);
  if (hasType(promo, RebateType.PERCENTAGE)) return roundNumberToTwoDecimals((toNumber(amount) * value) / 100);
  return hasType(promo, RebateType.ABSOLUTE) ? value : 0;
};

const calculateRebateFromCrp = (line: { appliedCrpPromos?: Applied; netAmount: unknown }) =>
  (line.appliedCrpPromos ?? []).reduce((total, promo) => total + calculateCRPRebate(promo, line.netAmount), 0);

/** The percentage by which a cart rule lowers prices. It is 0 for rules that take off a fixed amount. */
const discountOf = ({ promo_type, rebate_type, rebate_value }: AppliedCrpPromo) =>
  promo_type === PromoType.DISCOUNT && rebate_type === RebateType.PERCENTAGE ? toNumber(rebate_value) : 0;

/** The pesos that one cart rule takes off a line of the cart. */
export const calculateCRPDiscount = (entry: CartProductEntry, promo: AppliedCrpPromo) => {
  const full = toNumber(entry.productInfo.price) * entry.quantity;
  return roundNumberToTwoDecimals(full - getDiscountedPrice(full, discountOf(promo)));
};

const paying: readonly unknown[] = [PromoType.SPONSORED_PRODUCT, PromoType.DYNAMIC_REBATE];
const rebateTypes: readonly unknown[] = [RebateType.PERCENTAGE, RebateType.ABSOLUTE];
const metrics: readonly unknown[] = [Metrics.ORDER_VALUE, Metrics.ORDER_QUANTITY];

/**
 * The name of the formula for a promotion's coins, for example "DYNAMIC_REBATE-PERCENTAGE-order_value". It is undefined
 * if the promotion gives no coins.
 */
export const rebateFormula = ({ promoType, rebateType, metric }: Partial<RebateLine>) =>
  paying.includes(promoType) && rebateTypes.includes(rebateType) && metrics.includes(metric)
    ? `${promoType}-${rebateType}-${metric}`
    : undefined;

/** The coins that a promotion gives for a line, and the part of the line's price that still earns regular coins. */
interface Reward {
  promoRebate: number;
  regularBase: number;
}

const targetOf = (value: unknown) => (value === undefined || value === null || value === '' ? -1 : toNumber(value));

/**
 * The reward is a fixed amount or a percentage. The percentage is calculated from the target amount, even if the line
 * costs more. If the target is 0, it is calculated from the price of the whole line.
 */
const rewardOf = (line: RebateLine, amount: number): Reward | undefined => {
  if (!rebateFormula(line)) return undefined;
  const isPercentage = line.rebateType === RebateType.PERCENTAGE;
  const isOfValue = line.metric === Metrics.ORDER_VALUE;
  const target = targetOf(line.targetValue);
  const value = toNumber(line.rebateValue);
  const rewardFor = (pesos: number) => (isPercentage ? (pesos * value) / 100 : value);
  if (target === 0) return { promoRebate: rewardFor(amount), regularBase: 0 };
  const isMet = target > 0 && (isOfValue ? amount : toNumber(line.quantity)) >= target;
  if (!isMet) return { promoRebate: 0, regularBase: amount };
  const targetAmount = isOfValue ? target : target * toNumber(line.price);
  return { promoRebate: rewardFor(targetAmount), regularBase: amount - targetAmount };
};

export const rebatePromoComputation = (line: RebateLine): LineRebate => {
  const { price, appliedCrpPromos } = line;
  const pointsRate = toNumber(line.pointsRate);
  // The amount that the owner pays.
  const amount = roundNumberToTwoDecimals(toNumber(price) * toNumber(line.quantity));
  const totalRebateFromCrp = calculateRebateFromCrp({ appliedCrpPromos, netAmount: amount });
  const displayTotalRebateFromCrp = calculateRebateFromCrp({ appliedCrpPromos, netAmount: price });

  const reward = rewardOf(line, amount);
  const regular = ((reward?.regularBase ?? amount) * pointsRate) / 100;
  const regRebate = totalRebateFromCrp > 0 ? 0 : regular;
  return {
    rebate: reward ? reward.promoRebate + regular : regRebate,
    promoRebate: reward?.promoRebate ?? 0,
    regRebate,
    totalRebateFromCrp,
    displayTotalRebateFromCrp,
    formula: rebateFormula(line) ?? 'REGULAR-REBATE',
    pointsRate,
  };
};

/** The coins for a product in its chosen quantity. */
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

type CriteriaIds = Partial<Pick<ProductRecord, 'mother_product_id' | 'fmcg_category_id' | 'fmcg_brand_id'>>;

export interface CrpRewards {
  /** Always 0, because the coins of cart rules are calculated for each line from `appliedCrpPromos`. */
  rebateFromCRP: 0;
  /** In percent. */
  discountFromCRP: number;
  appliedCrpPromos: AppliedCrpPromo[];
}

/** The discounts and coins that a product gets from cart rules. Rules that the cart doesn't meet give nothing. */
export const computeCRPRewards = ({
  crpPromosRewards,
  criteriaIds,
}: {
  crpPromosRewards: readonly Partial<VoucherRecord>[];
  criteriaIds: CriteriaIds;
}): CrpRewards => {
  const appliedCrpPromos = crpPromosRewards
    .filter(({ voucherAppliedStatus, applicable_ids, reward_metric }) => {
      const field = CRPCriterias[reward_metric ?? ''];
      const id = String((field && criteriaIds[field]) ?? '');
      return voucherAppliedStatus && !isEmpty(applicable_ids) && applicable_ids?.split(',').includes(id);
    })
    .map((reward): AppliedCrpPromo => {
      const { promotion_id, rebate_type, promo_type, rebate_value, voucher_code, rule_type } = reward;
      const discount = discountOf(reward);
      return { promotion_id, discount, rebate_type, promo_type, rebate_value, voucher_code, rule_type };
    });
  const discountFromCRP = appliedCrpPromos.reduce((total, { discount = 0 }) => total + discount, 0);
  return { rebateFromCRP: 0, discountFromCRP, appliedCrpPromos };
};

/** Returns the highest reward of the product's own promotions, in any pack. Despite its name, it ignores cart rules. */
export const getBaseCRPRebate = ({ overallMaxPotentailRebate = 0 }: Partial<ProductRecord>) =>
  overallMaxPotentailRebate;
