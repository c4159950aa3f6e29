import type { VoucherRecord } from '@/contract/records/voucher';
import { cartEntry, orderPayload } from '@/goods/rules/cart/cartSamples';
import { coinsAfterDelivery, getTotalByField, getTotalCartPromoDetails } from './payloadTotals';

const deal = (totalDiscountFromPromo: number, totalRebateFromPromo: number) =>
  ({ totalDiscountFromPromo, totalRebateFromPromo }) as VoucherRecord;
const discounted = { ...cartEntry('soap', 2, { discountRate: 10, points_rate: 1 }), amount: 180 };

const payloads = [
  orderPayload([discounted], { selectedTOCVoucher: deal(20, 0), appliedTOCCRPVouchers: [deal(5, 1), deal(0, 2)] }),
  orderPayload([cartEntry('rice', 1)], { merchant_id: '2' }),
  orderPayload([cartEntry('salt', 9)], { merchant_id: '3', isSelected: false, selectedTOCVoucher: deal(9, 9) }),
];

test('only selected payloads count, for one supplier or for all', () => {
  expect(getTotalByField('amount', payloads)).toBe(280);
  expect(getTotalByField('amount', payloads, '2')).toBe(100);
  expect(getTotalByField('amount', payloads, '3')).toBe(0);
});

test('the discounts and coins of deals, cart rules and products', () => {
  expect(getTotalCartPromoDetails(payloads)).toMatchObject({
    totalSKUDiscount: 20,
    tocDiscount: 20,
    totalTOCCRPDiscount: 5,
    totalDiscount: 45,
    totalSKURebate: 1.8,
    tocRebate: 0,
    totalTOCCRPRebate: 3,
    totalRebate: 4.8,
  });
});

test('the coins of an order come from its goods, cart rules and deals, and are rounded down to the centavo', () => {
  const rule = { promo_type: 'DYNAMIC_REBATE', rebate_type: 'PERCENTAGE', rebate_value: 2 };
  const ruled = cartEntry('tea', 1, { price: 100, points_rate: 1, appliedCrpPromos: [rule] });
  const regular = cartEntry('milk', 1, { price: 33.9, points_rate: 1 });
  expect(coinsAfterDelivery([orderPayload([ruled, regular])])).toBe(2.33);
  expect(coinsAfterDelivery(payloads)).toBe(4.8);
});
