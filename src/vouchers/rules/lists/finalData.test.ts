import { VoucherSource } from '@/contract/promotions';
import type { VoucherRecord } from '@/contract/records/voucher';
import { cartEntry } from '@/goods/rules/cart/cartSamples';
import type { Mission } from '@/rewards/rules/missions';
import { isHeading } from './entries';
import { getFinalData, type ScreenDeals } from './finalData';

const voucher = (promotion_id: string, fields: Partial<VoucherRecord> = {}): VoucherRecord => ({
  id: promotion_id,
  promotion_id,
  merchant_id: '1',
  rule_type: 'total_order_cart',
  promo_type: 'DISCOUNT',
  rebate_type: 'ABSOLUTE',
  rebate_value: 10,
  metric: 'order_value',
  target_value: 500,
  voucher_code: promotion_id,
  status: 'ACTIVE',
  is_deleted: '0',
  display_start_time: '2020-01-01 00:00:00',
  display_end_time: '2099-01-01 00:00:00',
  ...fields,
});
const mission = (id: string, fields: Partial<Mission> = {}) =>
  ({ id, status: 'ACTIVE', startDate: '2020-01-01 00:00:00', dueDate: '2099-01-01 00:00:00', ...fields }) as Mission;

/** The cart has rice for ₱600 from supplier 1, and goods for ₱300 from another one. */
const rice = { ...cartEntry('rice', 6, { price: 100, fmcg_brand_id: 'A' }), merchant_id: '1', amount: 600 };
const cola = { ...cartEntry('cola', 3, { price: 100, fmcg_brand_id: 'A' }), merchant_id: '4', amount: 300 };
const cartData: ScreenDeals['cartData'] = {
  productList: [rice],
  objProductList: { rice, cola },
  amountNoShippingFee: 600,
  productIdsWithBundleItems: { rice: 'rice' },
  categoryIdsWithBundleItems: {},
};

const rule = (target_value: number) =>
  voucher('rule', {
    rule_type: 'criteria_reward_promo',
    rule_id: 'rule-0',
    criteria: 'brand',
    motherProductId: 'A',
    rule_operator: 'OR',
    rules_operator: 'AND',
    applicable_ids: 'A',
    target_value,
  });
const deals: Omit<ScreenDeals, 'cartData'> = {
  skuAndTocVouchers: [
    voucher('earned'),
    voucher('missed', { target_value: 900 }),
    voucher('elsewhere', { merchant_id: '4', target_value: 400 }),
    voucher('over', { display_end_time: '2021-01-01 00:00:00' }),
    voucher('goods', { rule_type: 'product', motherProductId: 'soap' }),
  ],
  crpVouchers: [rule(900)],
  missions: [
    mission('sell', { classification: 'e_services' }),
    mission('order'),
    mission('wheel', { metric: 'SPIN_THE_WHEEL', meta: '{"spin_popup_trigger":"PLACE_ORDER"}' }),
    mission('list', { isCheckListMission: true }),
  ],
};

const namesOf = (source: string, change: Partial<ScreenDeals> = {}) =>
  getFinalData({ ...deals, ...change, cartData, source }).assortedList.map((entry) =>
    isHeading(entry) ? `# ${entry.key}` : 'promotion_id' in entry ? entry.promotion_id : entry.id,
  );

test('all deals are listed below their headings, and those that the cart has earned come first', () => {
  expect(namesOf(VoucherSource.ALL)).toEqual([
    ...['# my_missions', 'list'],
    ...['# vudarur', 'earned', 'missed', 'elsewhere'],
    ...['# vudarur', 'rule', 'goods', 'order'],
    ...['# duridu', 'sell'],
  ]);
  expect(namesOf(VoucherSource.ALL, { skuAndTocVouchers: [], crpVouchers: [], missions: [] })).toEqual([]);
});

test.each([
  [VoucherSource.NEAREST, ['missed', 'elsewhere', 'goods']],
  [VoucherSource.BUY_LANDING_PAGE, []],
  [VoucherSource.E_SERVICES, ['sell']],
  [VoucherSource.NO_CART, ['earned', 'missed', 'elsewhere']],
  [VoucherSource.BUY_CUSTOM_LIST, ['earned', 'missed', 'elsewhere', 'goods']],
])('the list "%s" has its own deals', (source, expected) => {
  expect(namesOf(source)).toEqual(expected);
});

test("a supplier's voucher counts only the goods of that supplier, but a cart rule counts all goods", () => {
  const { assortedList } = getFinalData({ ...deals, cartData, source: VoucherSource.ALL });
  const found = (id: string) => assortedList.find((entry) => 'promotion_id' in entry && entry.promotion_id === id);
  expect(found('elsewhere')).toMatchObject({ progress: 300, voucherAppliedStatus: 1 });
  expect(found('rule')).toMatchObject({ voucherAppliedStatus: 2 });
  expect(found('earned')).toMatchObject({ totalDiscountFromPromo: 10, isSelected: true });
});
