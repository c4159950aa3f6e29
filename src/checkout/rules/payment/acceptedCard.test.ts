import { acceptedCard } from './acceptedCard';

const session = { payment_session_id: 's', payment_id: 'p', payment_order_id: 'po', order_id: 'o' };

test('only the data that the order needs is kept from an accepted card', () => {
  const card = { payment_request_id: 'r', bankProviderURL: 'https://bank', cardNumber: '5555555555554444', cvv: '123' };
  const payment = { merchantPaymentProfile: { id: 1, fee: { type: 'percentage', value: 2.5 } } };
  expect(acceptedCard({ card, session, payment, totalAmount: 1000 })).toEqual({
    payment_request_id: 'r',
    bankProviderURL: 'https://bank',
    draftOrderID: 'o',
    paymentID: 'p',
    paymentOrderID: 'po',
    cardNumber: '•••• 4444',
    cardProvider: 'Mastercard',
    processingFeeType: 'percentage',
    profileFeeRate: 2.5,
    profileProcessingFee: 25,
    amount: 1000,
    totalPayment: 1025,
  });
});
