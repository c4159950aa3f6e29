import type { CartProductEntry } from '@/contract/records/cart';
import type { ProductRecord } from '@/contract/records/product';
import { toNumber } from '@/core/values/numbers';
import { isDiscountVoucher } from '@/goods/rules/deals/kinds';
import { lineProgressFor } from './productVouchers';

/** True if the quantity of a product is enough for its own promotion. */
const isEarned = (product: Partial<ProductRecord>) => {
  const { promoData, quantity } = product;
  if (isDiscountVoucher(promoData)) return toNumber(quantity) > 0;
  return lineProgressFor(product, promoData?.metric) >= toNumber(promoData?.target_value);
};

const joined = (ids: readonly unknown[]) => [...new Set(ids.filter(Boolean).map(String))].join(',');

interface Question {
  /** The product with its quantity in the cart. */
  sku?: Partial<ProductRecord>;
  isIncludeCRP?: boolean;
  isIncludeSKUDiscount?: boolean;
}

/** For events. `applied` has the ids of a product's earned promotions, and `nonApplied` has the ids of the others. */
export const getVouchersApplied = ({ sku = {}, isIncludeCRP, isIncludeSKUDiscount }: Question) => {
  const { promoData, potentialDiscountPromo, appliedCrpPromos = [] } = sku;
  const own = promoData?.voucher_code ? promoData.promotion_id : undefined;
  const isApplied = isEarned(sku);
  return {
    applied: joined([
      isApplied && own,
      isIncludeSKUDiscount && potentialDiscountPromo?.promotion_id,
      ...(isIncludeCRP ? appliedCrpPromos.map(({ promotion_id }) => promotion_id) : []),
    ]),
    nonApplied: joined([!isApplied && own]),
  };
};

export const getProductVouchersFromCart = ({ sku }: { sku: CartProductEntry }) =>
  getVouchersApplied({ sku: sku.productInfo });
