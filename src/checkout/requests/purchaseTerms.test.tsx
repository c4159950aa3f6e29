import { PAYMENT_MODES, PaymentOptionTypes } from '@/checkout/rules/payment/orderPaymentConstants';
import { currentPurchase, paymentDetailsSlice, startPurchase } from '@/checkout/state/paymentDetailsSlice';
import type { PaymentInProgress } from '@/contract/records/payment';
import { connectSlices } from '@/core/state/connectSlices';
import { dispatch } from '@/core/state/store';
import { addCreditServices, creditServicesSlice } from '@/credit/state/creditServicesSlice';
import { askPurchaseTerms } from './purchaseTerms';

jest.mock('@/credit/requests/startUpCredit', () => ({ loadCreditStanding: jest.fn() }));
jest.mock('./paymentMethods', () => ({ getPaymentMethods: async () => [{ id: 5 }] }));

const promo = { id: '7' };
const card = { id: 5, fee: { type: 'PESO', value: 10 }, paymentPromoOption: promo };

test.each<[string, PaymentInProgress, PaymentInProgress]>([
  [
    'credit',
    {
      selectedPayment: { type: PaymentOptionTypes.LEDRA },
      selectedCreditOption: { credit_service_option_id: 3, credit_interest: 8, expected_billing_date: '2027-01-05' },
    },
    { selectedCreditOption: { type: 'SERVICE', credit_service_option_id: 3, expected_billing_date: '2027-01-05' } },
  ],
  [
    'a card',
    { selectedPayment: { mode: PAYMENT_MODES.CARD, merchantPaymentProfile: card } },
    { selectedPayment: { mode: PAYMENT_MODES.CARD, merchantPaymentProfile: { id: 5, paymentPromoOption: promo } } },
  ],
])('a fee of %s that has ended is no longer charged', async (_, purchase, now) => {
  connectSlices(paymentDetailsSlice, creditServicesSlice);
  dispatch(addCreditServices({ creditServices: [{ type: 'SERVICE', credit_service_option_id: 3 }] }));
  dispatch(startPurchase(purchase));
  await askPurchaseTerms();
  expect(currentPurchase()).toEqual({ ...purchase, ...now });
});
