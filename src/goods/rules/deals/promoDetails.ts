import { Metrics } from '@/contract/promotions';
import type { ProductRecord } from '@/contract/records/product';
import type { PromotionData } from '@/contract/records/voucher';
import { getDiscountedPrice } from '@/core/values/money';
import { toNumber } from '@/core/values/numbers';
import { isDiscountVoucher, isRebateVoucher } from './kinds';
import { rebatePromoComputation } from './rebates';

const none = { potentialRebate: 0, actualRebate: 0, potentialDiscount: 0, actualDiscount: 0 };

/** The smallest quantity that earns the reward. */
const potentialQuantity = ({ target_value, metric }: PromotionData, price: number) => {
  const target = toNumber(target_value);
  if (target > 0 && metric === Metrics.ORDER_QUANTITY) return target;
  if (target > 0 && metric === Metrics.ORDER_VALUE && price > 0) return Math.ceil(target / price);
  return 1;
};

/** The reward of a promotion for a product: the reward that is possible, and the reward for the ordered quantity. */
export const getPromoDetails = ({
  promo,
  orderQuantity = 0,
  product,
}: {
  promo: PromotionData;
  orderQuantity?: number;
  product: Partial<ProductRecord>;
}) => {
  const price = toNumber(product.price);
  const discountedPrice = getDiscountedPrice(price, product.discountRate);
  if (isRebateVoucher(promo)) {
    const rebateFor = (quantity: number) =>
      rebatePromoComputation({
        promoType: promo.promo_type,
        rebateType: promo.rebate_type,
        rebateValue: promo.rebate_value,
        metric: promo.metric,
        targetValue: promo.target_value,
        price: discountedPrice,
        quantity,
        pointsRate: 0,
      }).rebate;
    return {
      ...none,
      potentialRebate: rebateFor(potentialQuantity(promo, discountedPrice)),
      // Check the quantity, because a promotion without a target would give coins even if nothing is ordered.
      actualRebate: orderQuantity > 0 ? rebateFor(orderQuantity) : 0,
    };
  }
  if (!isDiscountVoucher(promo)) return none;
  const discount = price - discountedPrice;
  return { ...none, potentialDiscount: discount, actualDiscount: orderQuantity * discount };
};
