import { cartBonusRecoItems } from '@/contract/catalog';
import type { CartProductEntry } from '@/contract/records/cart';
import type { ProductRecord } from '@/contract/records/product';
import { cartBonusItemsTotalSum, productListTotalAmount, productListTotalPoint } from './totals';

const entry = (quantity: number, amount: number, product: Partial<ProductRecord> = {}): CartProductEntry => ({
  quantity,
  amount,
  productInfo: { id: 'noodles', price: amount / quantity, ...product },
  merchant_id: '1',
  addedAt: '0',
  cart_item_birth: '0',
  fromCashbackBundle: false,
});

test('three lines that add up to 2,000 pesos give exactly 2,000', () => {
  const entries = [1999.3, 0.6, 0.1].map((amount) => entry(1, amount));
  expect(productListTotalAmount(entries).amount).toBe(2000);
  expect(productListTotalAmount([]).amount).toBe(0);
});

test('the ids of a bundle are those of the products and categories in it', () => {
  const bundleProducts = [
    { id: 'soap', fmcg_category_id: 'care' },
    { id: 'shampoo', fmcg_category_id: 'care' },
  ];
  const totals = productListTotalAmount([
    entry(2, 90, { fmcg_category_id: 'food' }),
    entry(1, 60, { id: 'bundle', fmcg_category_id: 'bundles', bundleProducts }),
  ]);
  expect(totals.quantity).toBe(3);
  expect(Object.values(totals.product_id)).toEqual(['noodles', 'bundle']);
  expect(Object.values(totals.productIdsWithBundleItems)).toEqual(['noodles', 'soap', 'shampoo']);
  expect(Object.values(totals.categoryIdsWithBundleItems)).toEqual(['food', 'care']);
});

test.each<[string, CartProductEntry, object]>([
  ['nothing', entry(2, 200), { discountAvailed: 0, crpDiscount: 0, rebate: 0 }],
  ['its own discount', entry(2, 180, { price: 100, discountRate: 10 }), { discountAvailed: 20, crpDiscount: 0 }],
  [
    'a cart rule, which takes its part of the full price',
    entry(2, 180, { price: 100, discountRate: 10, discountFromCRP: 5 }),
    { discountAvailed: 20, crpDiscount: 10 },
  ],
  ['a cart rule to the centavo', entry(1, 9.99, { discountFromCRP: 5 }), { crpDiscount: 0.5 }],
  [
    'more than it costs',
    entry(1, 30, { price: 100, discountRate: 70, discountFromCRP: 50 }),
    { discountAvailed: 70, crpDiscount: 30 },
  ],
  ['regular coins', entry(3, 300, { points_rate: 1 }), { rebate: 3, regRebate: 3, promoRebate: 0 }],
])('a line with %s', (_, line, expected) => {
  expect(productListTotalPoint([line])).toMatchObject(expected);
});

test("the cart bonus counts a supplier's chosen products, and their larger packs", () => {
  const [product_template_id] = cartBonusRecoItems;
  const products: ProductRecord[] = [{ id: 'single', product_template_id, wholesale_items: ['case'] }];
  const entries = [
    entry(1, 10.1, { product_template_id }),
    entry(1, 120.2, { id: 'case' }),
    entry(1, 500),
    { ...entry(1, 70, { product_template_id }), merchant_id: '2' },
  ];
  expect(cartBonusItemsTotalSum(entries, products, '1')).toBe(130.3);
});
