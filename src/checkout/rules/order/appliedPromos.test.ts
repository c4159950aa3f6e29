/*
 * Covers what happens when promotions end while a cart still uses them: which ones need a check,
 * which stay valid, and how a product's price and rewards change once they are removed.
 */
import { PromoType, RuleType } from '@/contract/promotions';
import type { VoucherRecord } from '@/contract/records/voucher';
import { removePromoToProduct, revalidatePromosInCart, shouldInitiatePromosInCart } from './appliedPromos';

/**
 * The UUID form is what marks a promotion as a coupon. Short numeric ids such as `7` are the other
 * kind.
 */
const coupon = '3f0c2b1a-1111-4222-8333-444455556666';

test('only promotions of the order service can end before the order without a notice', () => {
  const applied = [{ promotion_id: coupon }, { promotion_id: '7' }, { promotion_id: '8' }];
  expect(shouldInitiatePromosInCart(applied)).toBe(true);
  expect(shouldInitiatePromosInCart([{ promotion_id: coupon }])).toBe(false);
  const { updatedPromos } = revalidatePromosInCart({ appliedVouchersInSKUs: applied, activePromoIDs: ['8'] });
  // The coupon is valid although it isn't among the active ids, `7` is missing there and fails,
  // and `8` is listed.
  expect(updatedPromos.map(({ valid }) => valid)).toEqual([true, false, true]);
});

const rule = (promotion_id: string, rebate_value: number): VoucherRecord => ({
  id: promotion_id,
  promotion_id,
  voucherAppliedStatus: 2,
  applicable_ids: '10',
  reward_metric: 'mother_product',
  promo_type: PromoType.DISCOUNT,
  rebate_type: 'PERCENTAGE',
  rebate_value,
});
/**
 * `mother_product_id` matches `applicable_ids` in the rules above, which is how a cart rule finds
 * this product.
 */
const rice = { id: '1', price: 100, mother_product_id: '10' };
const discount = { promotion_id: '7', promo_type: PromoType.DISCOUNT, rule_type: RuleType.PRODUCT, rebate_value: 10 };

test('a discount that has ended is removed from the price', () => {
  const product = {
    ...rice,
    discountRate: 10,
    discountFromSku: 10,
    modifiedPrice: 90,
    potentialDiscountPromo: discount,
  };
  expect(removePromoToProduct(product, ['7'])).toMatchObject({
    discountRate: 0,
    discountFromSku: 0,
    modifiedPrice: 100,
  });
  // An id that the product doesn't use changes nothing: the price is worked out again as 100 less
  // 10 percent, which is 90.
  expect(removePromoToProduct(product, ['9'])).toMatchObject({ discountRate: 10, modifiedPrice: 90 });
});

test('a cart rule that has ended is removed, too, even from products without a promotion of their own', () => {
  const rules = [rule('7', 5), rule('8', 3)];
  // The 8 is the sum of both rules, 5 and 3. After `7` ends, the discount is computed anew from
  // the remaining rule and not reduced, which gives 3.
  const product = { ...rice, discountFromCRP: 8, appliedCrpPromos: [{ promotion_id: '7' }, { promotion_id: '8' }] };
  expect(removePromoToProduct(product, ['7'], rules)).toMatchObject({
    discountFromCRP: 3,
    appliedCrpPromos: [{ promotion_id: '8' }],
  });
});
