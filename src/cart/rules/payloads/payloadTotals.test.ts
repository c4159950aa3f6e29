import { cartEntry, orderPayload } from '@/cart/rules/cartSamples';
import type { VoucherRecord } from '@/contract/records/voucher';
import { getTotalByField, getTotalCartPromoDetails } from './payloadTotals';

const deal = (totalDiscountFromPromo: number, totalRebateFromPromo: number) =>
  ({ totalDiscountFromPromo, totalRebateFromPromo }) as VoucherRecord;
const discounted = { ...cartEntry('soap', 2, { discountRate: 10, points_rate: 1 }), amount: 180 };

const payloads = [
  orderPayload([discounted], { selectedTOCVoucher: deal(20, 0), appliedTOCCRPVouchers: [deal(5, 1), deal(0, 2)] }),
  orderPayload([cartEntry('rice', 1)], { merchant_id: '2' }),
  orderPayload([cartEntry('salt', 9)], { merchant_id: '3', isSelected: false, selectedTOCVoucher: deal(9, 9) }),
];

test('only what takes part counts, of one supplier or of all', () => {
  expect(getTotalByField('amount', payloads)).toBe(280);
  expect(getTotalByField('amount', payloads, '2')).toBe(100);
  expect(getTotalByField('amount', payloads, '3')).toBe(0);
});

test('what deals, cart rules and products save and earn', () => {
  expect(getTotalCartPromoDetails(payloads)).toMatchObject({
    ...{ totalSKUDiscount: 20, tocDiscount: 20, totalTOCCRPDiscount: 5, totalDiscount: 45 },
    ...{ totalSKURebate: 1.8, tocRebate: 0, totalTOCCRPRebate: 3, totalRebate: 4.8 },
  });
});
