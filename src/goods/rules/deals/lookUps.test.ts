import type { ProductRecord } from '@/contract/records/product';
import type { VoucherRecord } from '@/contract/records/voucher';
import { getRebate, getVoucher, sliceSuperDeals } from './lookUps';

const running = { promotion_id: '7', voucher_code: 'A', status: 'ACTIVE', is_deleted: '0', rule_type: 'x' } as const;
const voucher = (id: string, fields: Partial<VoucherRecord> = {}): VoucherRecord => ({ id, ...running, ...fields });

test('the details of a promotion come from a voucher that is valid now, with all its cart rules', () => {
  const ended = { display_end_time: '2020-01-01 00:00:00' };
  const found = (...vouchers: VoucherRecord[]) => getVoucher(7, { productList: [] }, vouchers);
  expect(found(voucher('1', ended), voucher('2', { voucher_code: '' }), voucher('3'))?.id).toBe('3');
  expect(found(voucher('1', { promotion_id: '8' }))).toBeUndefined();
  const rule = (rule_id: string) => voucher(rule_id, { rule_type: 'criteria_reward_promo', rule_id });
  expect(found(rule('7-0'), rule('7-1'))?.crpRules).toHaveLength(2);
});

test("a supplier's deals start with lower prices, then come new products, then adverts", () => {
  const product = (id: string, fields: Partial<ProductRecord>) =>
    ({ id, merchant_id: '1', ...fields }) as ProductRecord;
  const superDeals = [
    product('advert', { isAdvertisement: '1' }),
    product('new', { is_new: 1, discountRate: 5 }),
    product('cheap', { discountRate: 5, isAdvertisement: '1' }),
    product('plain', {}),
    product('sold out', { discountRate: 5, isTotalOutOfStock: true }),
    product('elsewhere', { discountRate: 5, merchant_id: '2' }),
  ];
  const ids = (maxCount?: number) => sliceSuperDeals({ superDeals, merchantId: '1', maxCount }).map(({ id }) => id);
  expect(ids()).toEqual(['cheap', 'new', 'advert']);
  expect(ids(1)).toEqual(['cheap']);
});

test.each([
  ['', 1234.5, '1,234.50'],
  ['vantiro_recommendation', 1234.5, '1,234'],
  ['vantiro_recommendation', 0.129, '0.12'],
])('coins in a tag %s: %d', (option, value, expected) => {
  expect(getRebate({ option, value })).toBe(expected);
});
