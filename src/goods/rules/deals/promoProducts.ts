import type { ProductRecord } from '@/contract/records/product';
import { isPotentialDiscountPromo } from '@/core/values/money';
import { isPotentialPromoApplied, isRebateVoucher } from './kinds';

type Product = Partial<ProductRecord>;

/** Some promotion gives something for it. */
const hasBenefit = ({ overallMaxPotentailRebate = 0, discountRate, appliedCrpPromos }: Product) =>
  overallMaxPotentailRebate > 0 || isPotentialDiscountPromo(discountRate) || isPotentialPromoApplied(appliedCrpPromos);

/** It belongs among the deals. */
export const isPromoProduct = (product: Product) =>
  hasBenefit(product) || product.isAdvertisementWholeSale === '1' || product.isDynamicRebateWholeSale === '1';

/** Its price is marked as that of a deal. */
export const isPotentialPromoProduct = ({ promoData, appliedCrpPromos }: Product) =>
  isRebateVoucher(promoData) ||
  isPotentialDiscountPromo(promoData?.discountRate) ||
  isPotentialPromoApplied(appliedCrpPromos);
