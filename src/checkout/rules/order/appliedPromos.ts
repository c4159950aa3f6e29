import type { MerchantOrderPayload } from '@/contract/records/cart';
import type { ProductRecord } from '@/contract/records/product';
import type { VoucherRecord } from '@/contract/records/voucher';
import { getDiscountedPrice } from '@/core/values/money';
import { isDiscountVoucher, isSKUVoucher, isUUID } from '@/goods/rules/deals/kinds';
import { computeCRPRewards, computeRebates } from '@/goods/rules/deals/rebates';

/** A promotion that applies to an order. */
interface AppliedPromo {
  promotion_id: string;
  voucher_code?: string;
  rule_type?: string;
}

/** All promotions that an order uses, for its products and for the whole order. */
export const appliedPromosOf = ({
  productList,
  selectedTOCVoucher,
  appliedTOCCRPVouchers = [],
}: MerchantOrderPayload): AppliedPromo[] => {
  const ofGoods = productList.flatMap(({ productInfo, quantity }) => {
    const { promoData, potentialDiscountPromo, appliedCrpPromos } = productInfo;
    const isEarned = computeRebates({ ...productInfo, quantity }).promoRebate > 0;
    return [potentialDiscountPromo, isEarned ? promoData : undefined, ...(appliedCrpPromos ?? [])];
  });
  const applied = [...ofGoods, selectedTOCVoucher, ...appliedTOCCRPVouchers].flatMap((promo) =>
    promo?.promotion_id
      ? { promotion_id: promo.promotion_id, voucher_code: promo.voucher_code, rule_type: promo.rule_type }
      : [],
  );
  return [...new Map(applied.map((promo) => [promo.promotion_id, promo])).values()];
};

/**
 * True if the app has to check promotions before the order is placed. Coupons don't count, because the service checks
 * them itself.
 */
export const shouldInitiatePromosInCart = (applied: readonly AppliedPromo[]) =>
  applied.some(({ promotion_id }) => !isUUID(promotion_id));

/** Returns for each promotion whether it is still valid. */
export const revalidatePromosInCart = ({
  appliedVouchersInSKUs,
  activePromoIDs,
}: {
  appliedVouchersInSKUs: readonly AppliedPromo[];
  activePromoIDs: readonly string[];
}) => ({
  updatedPromos: appliedVouchersInSKUs.map(({ promotion_id, voucher_code = '' }) => ({
    promotion_id,
    voucher_code,
    valid: isUUID(promotion_id) || activePromoIDs.includes(promotion_id),
  })),
});

/**
 * Returns the product without the promotions in `invalidIds`, and with its new price. `completedRules` are the cart
 * rules that the cart has met.
 */
export const removePromoToProduct = (
  product: ProductRecord,
  invalidIds: readonly string[] = [],
  completedRules: readonly Partial<VoucherRecord>[] = [],
): ProductRecord => {
  const isInvalid = (promo?: { promotion_id?: string }) => invalidIds.includes(promo?.promotion_id ?? '');
  const { promoData, potentialDiscountPromo, price, mother_product_id, fmcg_category_id, fmcg_brand_id } = product;
  const withoutDiscount = { discountRate: 0, discountFromSku: 0 };
  const stripped: ProductRecord = {
    ...product,
    ...(isInvalid(promoData) && {
      ...(isDiscountVoucher(promoData) && withoutDiscount),
      ...(isSKUVoucher(promoData) && { highestPotentialRebate: 0, highestTargetValue: 0 }),
      promoData: {},
    }),
    ...(isInvalid(potentialDiscountPromo) && { ...withoutDiscount, potentialDiscountPromo: {} }),
  };
  const { rebateFromCRP, discountFromCRP } = computeCRPRewards({
    crpPromosRewards: completedRules.filter((rule) => !isInvalid(rule)),
    criteriaIds: { mother_product_id, fmcg_category_id, fmcg_brand_id },
  });
  return {
    ...stripped,
    appliedCrpPromos: product.appliedCrpPromos?.filter((promo) => !isInvalid(promo)) ?? [],
    rebateFromCRP,
    discountFromCRP,
    modifiedPrice: getDiscountedPrice(price, stripped.discountRate),
  };
};
