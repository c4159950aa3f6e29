import type { ProductRecord } from '@/contract/records/product';
import type { VoucherRecord } from '@/contract/records/voucher';
import { type Circumstances, getPromosMergedToProducts } from './getPromosMergedToProducts';

const now = Date.now();
const time = (hoursFromNow: number) =>
  new Date(now + hoursFromNow * 3_600_000).toISOString().slice(0, 19).replace('T', ' ');

const promotion = (value: number, fields: Partial<VoucherRecord> = {}): VoucherRecord => ({
  id: `${value}`,
  promotion_id: `${value}`,
  motherProductId: 'family',
  rule_type: 'product',
  promo_type: 'DISCOUNT',
  rebate_type: 'PERCENTAGE',
  metric: 'order_value',
  rebate_value: value,
  target_value: 0,
  status: 'ACTIVE',
  is_deleted: '0',
  display_start_time: time(-1),
  display_end_time: time(1),
  ...fields,
});
const coins = (value: number, fields: Partial<VoucherRecord> = {}) =>
  promotion(value, { promo_type: 'DYNAMIC_REBATE', ...fields });
const hide = (fields: Partial<VoucherRecord> = {}) => promotion(0, { promo_type: 'HIDE', ...fields });

const product: ProductRecord = {
  id: '1',
  mother_product_id: 'family',
  product_template_id: 'template',
  merchant_id: '7',
  fmcg_brand_id: 'brand',
  price: 100,
  is_available: 1,
  is_disabled: 0,
};
const priced = (promotions: VoucherRecord[], more: Partial<ProductRecord> = {}, circumstances?: Circumstances) =>
  getPromosMergedToProducts([{ ...product, ...more }], promotions, circumstances)[0];

test.each<[string, VoucherRecord[], Partial<ProductRecord>]>([
  ['none', [], { discountRate: 0, modifiedPrice: 100, promoData: {}, isTotalOutOfStock: false }],
  ['a discount', [promotion(10)], { discountRate: 10, discountFromSku: 10, modifiedPrice: 90 }],
  ['the highest of several', [promotion(5), promotion(12), promotion(7)], { discountRate: 12, modifiedPrice: 88 }],
  ['pesos off', [promotion(50, { rebate_type: 'ABSOLUTE' })], { discountRate: 50, modifiedPrice: 50 }],
  ['more than it costs', [promotion(150, { rebate_type: 'ABSOLUTE' })], { discountRate: 100, modifiedPrice: 0 }],
  ['one without an end', [promotion(10, { display_end_time: undefined })], { discountRate: 0 }],
  ['one that has ended', [promotion(10, { display_end_time: time(-0.1) })], { discountRate: 0 }],
  ['one for its template', [promotion(10, { motherProductId: 'template', merchant_id: '7' })], { discountRate: 10 }],
  ["another supplier's", [promotion(10, { motherProductId: 'template', merchant_id: '8' })], { discountRate: 0 }],
  [
    'coins beside a discount',
    [promotion(10), coins(5)],
    { discountRate: 10, highestPotentialRebate: 4.5, isDynamicRebate: '1', overallMaxPotentailRebate: 4.5 },
  ],
  [
    'coins from a target on',
    [coins(5, { target_value: 500 })],
    { highestPotentialRebate: 25, highestTargetValue: 500 },
  ],
  ['a fixed amount of coins', [coins(5, { rebate_type: 'ABSOLUTE' })], { highestPotentialRebate: 5 }],
  ['hidden, but known', [hide()], { isHide: '1', isTotalOutOfStock: true, isDeleteFromHidePromo: 0 }],
])('a product with %s', (_, promotions, expected) => {
  expect(priced(promotions)).toMatchObject(expected);
});

test("a product that isn't sold any more leaves the list, unless one of its packs is still sold", () => {
  const gone = [hide({ show_sku: false })];
  expect(priced(gone)).toBeUndefined();
  expect(priced([], { is_disabled: 1 })).toBeUndefined();
  expect(priced(gone, {}, { bypassAvailability: true })).toBeUndefined();
  const pack = { ...product, id: '2', mother_product_id: 'other' };
  expect(priced(gone, { wholesale: [pack] })).toMatchObject({
    isTotalOutOfStock: false,
    wholesaleItems: [{ id: '2' }],
  });
  expect(priced([hide()], { is_available: 0 }, { bypassAvailability: true })?.isTotalOutOfStock).toBe(false);
});

test('a bundle is out of stock if one of its products is, even if its packs are in stock', () => {
  const bundleProducts = [{ id: '9' }, { id: '8', mother_product_id: 'family' }];
  const bundle = { bundleProducts, mother_product_id: 'bundle', wholesale: [{ ...product, mother_product_id: 'x' }] };
  expect(priced([hide()], bundle)?.isTotalOutOfStock).toBe(true);
});

test('cart rules lower prices only where the maker delivers', () => {
  const rule = { promo_type: 'DISCOUNT', rebate_type: 'PERCENTAGE', voucherAppliedStatus: 2 } as const;
  const crpPromosRewards = [{ ...rule, reward_metric: 'brand', applicable_ids: 'brand', rebate_value: 20 }];
  const at = (maker: string) => ({ crpPromosRewards, hasCartRules: (id?: string) => id === maker });
  expect(priced([promotion(90)], {}, at('7'))).toMatchObject({ discountRate: 90, discountFromCRP: 20 });
  expect(priced([], {}, at('8'))).toMatchObject({ discountFromCRP: 0, appliedCrpPromos: [] });
});

test('prices follow the promotions, and an unchanged product stays the same record', () => {
  const pack = { ...product, id: '2', price: 900 };
  const first = getPromosMergedToProducts([{ ...product, wholesale: [pack] }], [promotion(10), coins(5)]);
  expect(getPromosMergedToProducts(first, [promotion(10), coins(5)])[0]).toBe(first[0]);
  const [later] = getPromosMergedToProducts(first, []);
  expect(later).toMatchObject({ discountRate: 0, modifiedPrice: 100, promoData: {}, overallMaxPotentailRebate: 0 });
  expect(later?.wholesaleItems?.[0]).toMatchObject({ id: '2', discountRate: 0, modifiedPrice: 900 });
});
