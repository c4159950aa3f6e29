import type { ProductRecord } from '@/contract/records/product';
import { isPotentialDiscountPromo } from '@/core/values/money';
import { isPotentialPromoApplied, isRebateVoucher } from './kinds';

type Product = Partial<ProductRecord>;

/** True if a promotion gives something for the product. */
const hasBenefit = ({ overallMaxPotentailRebate = 0, discountRate, appliedCrpPromos }: Product) =>
  overallMaxPotentailRebate > 0 || isPotentialDiscountPromo(discountRate) || isPotentialPromoApplied(appliedCrpPromos);

/** True if the product is shown among the deals. */
export const isPromoProduct = (product: Product) =>
  hasBenefit(product) || product.isAdvertisementWholeSale === '1' || product.isDynamicRebateWholeSale === '1';

/** True if the price is marked as a deal. */
export const isPotentialPromoProduct = ({ promoData, appliedCrpPromos }: Product) =>
  isRebateVoucher(promoData) ||
  isPotentialDiscountPromo(promoData?.discountRate) ||
  isPotentialPromoApplied(appliedCrpPromos);
