import type { ProductRecord } from '@/contract/records/product';
import type { VoucherRecord } from '@/contract/records/voucher';
import { getAssortedVouchers, groupVouchers, type VoucherLine } from './productVouchers';

const voucher = (promotion_id: string, fields: Partial<VoucherRecord> = {}): VoucherRecord => ({
  id: promotion_id,
  promotion_id,
  motherProductId: 'soap',
  voucher_code: `CODE${promotion_id}`,
  rule_type: 'product',
  promo_type: 'DYNAMIC_REBATE',
  metric: 'order_quantity',
  target_value: 10,
  status: 'ACTIVE',
  is_deleted: '0',
  display_start_time: '2020-01-01 00:00:00',
  display_end_time: '2099-01-01 00:00:00',
  ...fields,
});
const pack = (id: string, quantity: number, fields: Partial<ProductRecord> = {}): ProductRecord => ({
  id,
  quantity,
  price: 100,
  mother_product_id: 'soap',
  is_single: id === 'piece' ? 1 : 0,
  ...fields,
});

const discount = { promo_type: 'DISCOUNT', target_value: 0 };
const ofValue = { metric: 'order_value', target_value: 500 };

test.each<[string, Partial<VoucherRecord>, number[], status: number, shown: string, details: string]>([
  ['all packs reach it', {}, [12, 10], 2, 'piece', ''],
  ['one of them does', {}, [12, 4], 1, 'case', 'Applied for singles/6 left for cases'],
  ['the other one does', ofValue, [4, 5], 1, 'piece', 'Applied for cases/₱100.00 left for singles'],
  ['none does: the nearest is shown', {}, [3, 4], 0, 'case', ''],
  ['a discount asks for one piece', discount, [1, 1], 2, 'piece', ''],
  ['nothing is wanted', discount, [0, 0], 0, 'piece', ''],
])('a voucher for two packs of a product: %s', (_, fields, [pieces = 0, cases = 0], status, shown, details) => {
  const skuAndTocVouchers = [voucher('1', fields)];
  const products = [pack('piece', pieces), pack('case', cases)];
  const lines = getAssortedVouchers({ products, skuAndTocVouchers }) as VoucherLine[];
  const [entry, ...others] = groupVouchers({ products: lines });
  expect([entry?.voucherAppliedStatus, entry?.product?.id, entry?.voucherStatusDetails]).toEqual([
    status,
    shown,
    details,
  ]);
  expect(others).toEqual([]);
});

test('only running vouchers with a code are paired with the products that they name', () => {
  const skuAndTocVouchers = [
    voucher('1'),
    voucher('2', { voucher_code: '' }),
    voucher('3', { display_end_time: '2021-01-01 00:00:00' }),
    voucher('4', { motherProductId: 'rice' }),
    voucher('5', { motherProductId: 'template', merchant_id: '7' }),
    voucher('6', { motherProductId: 'template', merchant_id: '8' }),
  ];
  const products = [pack('piece', 1, { product_template_id: 'template', merchant_id: '7' })];
  const lines = getAssortedVouchers({ products, skuAndTocVouchers }) as VoucherLine[];
  expect(lines.map((line) => line.voucher?.promotion_id)).toEqual(['1', '5']);
});
