import { PromoType, RuleType } from '../../src/contract/promotions';
import type { ProductRecord } from '../../src/contract/records/product';
import type { VoucherRecord } from '../../src/contract/records/voucher';
import { getPromosMergedToProducts } from '../../src/goods/rules/products/getPromosMergedToProducts';

const list = <T>(length: number, make: (id: string, index: number) => T) =>
  Array.from({ length }, (_, index) => make(String(index + 1), index));

const products = list(5000, (id, index): ProductRecord => {
  const common = {
    merchant_id: String(index % 12),
    price: 10 + (index % 90),
    is_available: 1 as const,
    isHide: '0' as const,
  };
  const pack: ProductRecord = { ...common, id: `${id}-12`, mother_product_id: id };
  return { ...common, id, mother_product_id: id, wholesale: [pack] };
});

const promotions = list(
  200,
  (id, index): VoucherRecord => ({
    id,
    promotion_id: id,
    motherProductId: String(index * 25 + 1),
    merchant_id: String((index * 25) % 12),
    rule_type: RuleType.PRODUCT,
    promo_type: PromoType.DISCOUNT,
    rebate_type: 'PERCENTAGE',
    rebate_value: '5',
    display_start_time: '2020-01-01 00:00:00',
    display_end_time: '2099-01-01 00:00:00',
  }),
);

/** Measures how many milliseconds this machine needs to apply 200 promotions to 5,000 products. */
export const timeMerge = () => {
  const start = performance.now();
  getPromosMergedToProducts(products, promotions);
  return performance.now() - start;
};
