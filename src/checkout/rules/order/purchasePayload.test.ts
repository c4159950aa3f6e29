import { PAYMENT_OPTIONS } from '@/contract/payments';
import { PromoType, RebateType, RuleType } from '@/contract/promotions';
import type { PaymentInProgress } from '@/contract/records/payment';
import type { VoucherRecord } from '@/contract/records/voucher';
import { cartEntry } from '@/goods/rules/cart/cartSamples';
import { paymentNow, purchasePayload } from './purchasePayload';

const paymentPromoOption = {
  promotion_id: 'coins-50',
  rule_type: RuleType.PAYMENT_OPTION,
  promo_type: PromoType.DISCOUNT,
  rebate_type: RebateType.PERCENTAGE,
  rebate_value: 5,
  target_value: 1000,
} as unknown as VoucherRecord;

const purchase = {
  amountInfo: { totalAmount: 1000, modeValue: 1000 },
  selectedPayment: {
    id: PAYMENT_OPTIONS.TOKARA,
    merchantPaymentProfile: { id: 12, paymentPromoOption },
    merchantPaymentProfileID: 12,
    defaultMerchantPaymentProfile: { id: 11 },
    totalDiscountFromPromo: 50,
  },
} as PaymentInProgress;

test.each([
  ['as chosen', 100, { promos: ['coins-50'], coins: 1000, off: 50, profile: 12 }],
  ['cheaper than before', 99, { promos: [], coins: 990, off: 0, profile: 11 }],
])('the promotion of a way to pay depends on the current sum: goods %s', (_, price, expected) => {
  const productList = [cartEntry('rice', 10, { price })];
  const order = purchasePayload({
    purchase,
    merchant: { id: '1' },
    productList,
    vouchers: { skuAndTocVouchers: [] } as never,
  });
  const payment = paymentNow(purchase, price * 10);
  expect({
    promos: order.paymentPromosUsed,
    coins: order.points_to_use,
    off: payment?.totalDiscountFromPromo,
    profile: payment?.merchantPaymentProfileID,
  }).toEqual(expected);
});

test('the part of a plan that the rider collects follows the current goods and fee', () => {
  const selectedCreditOption = {
    credit_service_option_id: 5,
    number_of_installments: 4,
    is_first_payment_on_delivery: true,
    credit_interest: 10,
    interest_type: 'PERCENTAGE',
  };
  const order = purchasePayload({
    purchase: {
      amountInfo: { totalAmount: 1200, modeValue: 1200 },
      selectedPayment: { id: PAYMENT_OPTIONS.LEDRA_INSTALLMENTS },
      selectedCreditOption,
      // This installment is out of date, because the goods and the fee have changed since the owner chose the plan.
      installmentInfo: { isFirstPaymentOnDelivery: true, installmentAmount: 309 },
    },
    merchant: { id: '1' },
    productList: [cartEntry('rice', 10, { price: 100 })],
    vouchers: { skuAndTocVouchers: [] } as never,
  });
  expect(order).toMatchObject({ credits_to_use: 1000, dueOnDelivery: 275 });
});
