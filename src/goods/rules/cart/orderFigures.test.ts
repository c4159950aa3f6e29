/*
 * Checks how one supplier's order is split between coins, credit or a card and the cash paid at
 * the door. Each row changes a base order of 1000 in goods with a delivery fee of 49, and lists
 * only the figures that matter for its case.
 */
import { PAYMENT_OPTIONS } from '@/contract/payments';
import type { MerchantOrderPayload } from '@/contract/records/cart';
import { cartEntry, orderPayload } from './cartSamples';
import { type OrderFigures, orderFigures } from './orderFigures';

const { TOKARA, LEDRA, CREDIT_CARD } = PAYMENT_OPTIONS;
/**
 * `orderFigures` reads only this field of a voucher or payment, so the cast lets one helper stand
 * for both.
 */
const worth = (totalDiscountFromPromo: number) => ({ totalDiscountFromPromo }) as never;
type Paying = Parameters<typeof orderFigures>[1];

// In the installment row, the door gets 1049 - 1000 + 260 = 309, and credit is charged 1049 + 40 -
// 309 = 780. The fee of 40 isn't in the total.
test.each<[string, Partial<MerchantOrderPayload>, Paying, Partial<OrderFigures>]>([
  ['cash pays all at the door', {}, {}, { due: 1000, fees: 49, taken: 0, total: 1049, atTheDoor: 1049 }],
  [
    'deals for the whole order are subtracted only once',
    { selectedTOCVoucher: worth(80), appliedTOCCRPVouchers: [worth(20)] },
    {},
    { goods: 1000, deals: 100, due: 900, total: 949 },
  ],
  ['a deal is worth no more than the goods', { selectedTOCVoucher: worth(1200) }, {}, { due: 0, total: 49 }],
  [
    'a fee for an early date is cash, too',
    { payment_option_id: TOKARA, points_to_use: 1000 },
    { priorityFee: 30 },
    { fees: 79, taken: 1000, total: 1079, atTheDoor: 79 },
  ],
  [
    'coins can pay a part',
    { payment_option_id: TOKARA, points_to_use: 400.5 },
    {},
    { taken: 400.5, total: 1049, atTheDoor: 648.5 },
  ],
  [
    'the promotion of the payment method lowers the coins that are taken',
    { payment_option_id: TOKARA, points_to_use: 1000 },
    { payment: worth(50) },
    { due: 1000, taken: 950, total: 999, atTheDoor: 49 },
  ],
  [
    'a card pays all but the fees',
    { payment_option_id: CREDIT_CARD },
    { payment: worth(50) },
    { taken: 950, total: 999, atTheDoor: 49 },
  ],
  [
    'the first installment may be paid at the door',
    { payment_option_id: LEDRA, credits_to_use: 1000, creditFee: 40, dueOnDelivery: 260 },
    {},
    { taken: 1000, total: 1049, atTheDoor: 309, charged: 780 },
  ],
])('%s', (_, change, paying, expected) => {
  // `change` comes last, so a row can replace any field of the base order.
  const payload = { ...orderPayload([cartEntry('rice', 10)]), deliveryFee: 49, ...change };
  expect(orderFigures(payload, paying)).toMatchObject(expected);
});
