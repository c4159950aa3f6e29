import type { CartProductEntry } from '@/contract/records/cart';
import type { BundleItem } from '@/contract/records/product';
import type { VoucherRecord } from '@/contract/records/voucher';
import { groupCRPVouchers } from './cartRules';

const line = (brand: string, price: number, quantity = 1, bundleProducts?: BundleItem[]) =>
  ({
    quantity,
    productInfo: {
      id: brand,
      mother_product_id: brand.toLowerCase(),
      fmcg_brand_id: brand,
      price,
      discountRate: 0,
      bundleProducts,
    },
  }) as CartProductEntry;

/** "0:A500" means that the first rule has a target of 500 pesos of the brand A. */
const voucher = (rules: string, fields: Partial<VoucherRecord> = {}) =>
  rules.split(' ').map((rule): VoucherRecord => {
    const [, index, brand, target] = /^(\d):(\w)(\d+)$/.exec(rule) ?? [];
    return {
      id: rule,
      promotion_id: '1',
      rule_type: 'criteria_reward_promo',
      rule_id: `1-${index}`,
      criteria: 'brand',
      motherProductId: brand,
      target_value: Number(target),
      metric: 'order_value',
      rule_operator: 'AND',
      rules_operator: 'AND',
      applicable_ids: 'A',
      status: 'ACTIVE',
      is_deleted: '0',
      ...fields,
    };
  });
const either = { rule_operator: 'OR' };
const bundle = [line('C', 1000, 2, [{ id: 'a', fmcg_brand_id: 'A', price: 100, quantity: 3 }])];
const cashbackBundle = bundle.map(
  (entry): CartProductEntry => ({
    ...entry,
    quantity: 1,
    productInfo: { ...entry.productInfo, itemType: 'uptrade_bundle' },
  }),
);

test.each<[string, VoucherRecord[], CartProductEntry[], progress: number[], status: number]>([
  ['several together', voucher('0:A1000 0:B1000', either), [line('A', 600), line('B', 250, 2)], [100], 2],
  ['several together, half', voucher('0:A1000 0:B1000', either), [line('A', 300), line('B', 200)], [50], 0],
  ['each its own target', voucher('0:A500 0:B500'), [line('A', 900)], [50], 0],
  ['all rules', voucher('0:A500 1:B500'), [line('A', 500), line('B', 400)], [100, 80], 0],
  ['any rule', voucher('0:A500 1:B500', { rules_operator: 'OR' }), [line('A', 500), line('B', 400)], [100, 80], 2],
  ['one product', voucher('0:a500', { criteria: 'product' }), [line('A', 500)], [100], 2],
  ['pieces', voucher('0:A4', { metric: 'order_quantity' }), [line('A', 1, 3)], [75], 0],
  ['no target', voucher('0:A0'), [line('A', 1)], [100], 2],
  ['no target, nothing in the cart', voucher('0:A0'), [line('B', 1)], [0], 0],
  ['a bundle, for some products', voucher('0:A600'), bundle, [0], 0],
  ['what is in a bundle, for the order', voucher('0:A600', { applicable_ids: '' }), bundle, [100], 2],
  ['what is in a cashback bundle', voucher('0:A200', { applicable_ids: '' }), cashbackBundle, [50], 0],
])('a cart rule that asks for %s', (_, vouchers, productList, progress, status) => {
  const [entry] = groupCRPVouchers(vouchers, { productList });
  expect(entry?.crpRules?.map((rule) => rule.progress)).toEqual(progress);
  expect(entry?.voucherAppliedStatus).toBe(status);
});

test('a cart rule that has ended is left out', () => {
  const ended = voucher('0:A1', { display_end_time: '2020-01-01 00:00:00' });
  expect(groupCRPVouchers(ended, { productList: [line('A', 5)] })).toEqual([]);
});
