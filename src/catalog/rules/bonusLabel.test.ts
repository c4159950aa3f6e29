import { BonusCoinSource } from '@/contract/catalog';
import type { ProductRecord } from '@/contract/records/product';
import { getBonusLabel } from './bonusLabel';

const rebate = { promo_type: 'DYNAMIC_REBATE', rebate_type: 'ABSOLUTE', metric: 'order_value' } as const;
const discount = { discountFromSku: 6, discountFromCRP: 2.126 };
const potential = { promoData: { promoValue: 4 } };
const earned = { price: 100, quantity: 1, promoData: { ...rebate, rebate_value: 5, target_value: 0, promoValue: 4 } };
const withRule = { ...earned, appliedCrpPromos: [{ ...rebate, rebate_value: 3 }] };

test.each<[string, string, Partial<ProductRecord>, object | undefined]>([
  ['the discount in the catalog', 'CATALOG', { ...discount, ...potential }, { voucherType: 0, value: 8.13 }],
  ['the coins in the cart', 'CART', { ...discount, ...earned }, { voucherType: 1, value: 5, isGrey: false }],
  ['coins that are still to be earned in grey', 'CONFIRM_ORDER', potential, { value: 4, isGrey: true }],
  ['such coins in colour in the catalog', 'CATALOG', potential, { value: 4, isGrey: false }],
  ['promotion and cart rule together in an order', 'CONFIRM_ORDER', withRule, { value: 8, isGrey: false }],
  ['only coins among earlier orders', 'ORDER_AGAIN_ITEM', discount, undefined],
  ['nothing without a promotion', 'CATALOG', { price: 100 }, undefined],
])('a label shows %s', (_, place, product, expected) => {
  const stock: Partial<ProductRecord> = { is_available: 1, isHide: '0', IsAvailableFromHidePromo: 1 };
  const label = getBonusLabel({ ...stock, ...product }, BonusCoinSource[place as keyof typeof BonusCoinSource]);
  if (expected) expect(label).toMatchObject(expected);
  else expect(label).toBeUndefined();
});
