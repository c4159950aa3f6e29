import { act, renderHook } from '@testing-library/react-native';
import { usePlaceOrders } from '@/checkout/components/confirm/usePlaceOrders';
import { paymentTexts as texts } from '@/checkout/paymentTexts';
import { PaymentOptionTypes } from '@/checkout/rules/payment/orderPaymentConstants';
import { checkoutSlice } from '@/checkout/state/checkoutSlice';
import { paymentDetailsSlice, setSelectedMerchantData } from '@/checkout/state/paymentDetailsSlice';
import { PAYMENT_OPTIONS } from '@/contract/payments';
import type { VoucherRecord } from '@/contract/records/voucher';
import { sessionOperations } from '@/core/session';
import { envConfig } from '@/core/settings/envConfig';
import { connectSlices } from '@/core/state/connectSlices';
import { dispatch } from '@/core/state/store';
import { creditServicesSlice } from '@/credit/state/creditServicesSlice';
import { cartEntry, orderPayload } from '@/goods/rules/cart/cartSamples';
import { DataContext } from '@/goods/state/dataContext';
import { myCartSlice, updateProductCart } from '@/goods/state/myCartSlice';
import { updateVouchersState, vouchersSlice } from '@/goods/state/vouchersSlice';
import { forgetPayment, keepPayment } from '@/services/payments/unsettledPayments';
import { RequestFailure } from '@/services/requests/requestFailure';
import { currentOrder } from './purchaseOrder';
import { useAskAndPlace } from './useAskAndPlace';
import { useCreateNewOrder } from './useCreateNewOrder';

const mockSend = jest.fn();
const mockUseOrder = jest.fn((_: { onNotKnown: (outcome: object) => unknown }) => ({
  createNewOrder: mockSend,
  loading: false,
}));
jest.mock('@/checkout/requests/useCreateOrderMutation', () => ({
  useCreateOrderMutation: (callbacks: Parameters<typeof mockUseOrder>[0]) => mockUseOrder(callbacks),
}));
jest.mock('@/checkout/requests/orderPayments', () => ({ findPlacedOrder: async () => undefined }));
const mockNavigate = jest.fn();
jest.mock('@/core/navigation', () => ({ navigate: (...to: unknown[]) => mockNavigate(...to) }));
const mockToast = jest.fn();
jest.mock('@/ui/overlays/Toast', () => ({ Toast: ({ message }: { message: string }) => mockToast(message) }));
const mockLoadMerchants = jest.fn();
jest.mock('@/catalog/requests/atStart', () => ({ getMerchants: () => mockLoadMerchants() }));
const mockLoadPromotions = jest.fn();
jest.mock('@/vouchers/requests/loadPromotions', () => ({ loadPromotions: () => mockLoadPromotions() }));

const supplier = { id: '1', name: 'Direct', fulfillmentType: envConfig.ZT_DEFAULT_MERCHANT_CODE };
const rule = { promotion_id: '518' } as VoucherRecord;

beforeEach(() => {
  jest.clearAllMocks();
  connectSlices(myCartSlice, vouchersSlice, paymentDetailsSlice, checkoutSlice, creditServicesSlice);
  dispatch(updateProductCart({ soap: cartEntry('soap', 2), rice: cartEntry('rice', 1, { merchant_id: '2' }) }));
  dispatch(updateVouchersState({ allVouchers: [rule], isDoneFetching: true }));
  DataContext.update({ merchants: [supplier] });
});

test.each<[string, load: () => unknown, { sent?: number; told?: string; leadsTo?: string }]>([
  ['are still valid', () => true, { sent: 1 }],
  [
    'have ended',
    () => dispatch(updateVouchersState({ allVouchers: [] })),
    { told: texts.SUM_HAS_CHANGED, leadsTo: 'OrderHome' },
  ],
  ['can not be checked', () => false, { told: texts.PROMOS_NOT_CHECKED }],
])('orders of several suppliers whose promotions %s', async (_, load, { sent = 0, told = '', leadsTo = '' }) => {
  mockLoadPromotions.mockImplementation(async () => Boolean(load()));
  const payloads = [
    orderPayload([cartEntry('soap', 2)], { ...supplier, merchant_id: '1', appliedTOCCRPVouchers: [rule] }),
    orderPayload([cartEntry('rice', 1, { merchant_id: '2' })], { merchant_id: '2' }),
  ];
  const { result } = renderHook(() => usePlaceOrders(payloads));
  await act(async () => result.current.placeOrders());
  expect(mockLoadPromotions).toHaveBeenCalledTimes(1);
  expect(mockSend).toHaveBeenCalledTimes(sent);
  expect(mockToast.mock.calls.join()).toBe(told);
  expect(mockNavigate.mock.calls.join()).toBe(leadsTo);
});

test('an owner who was told that the deals are missing can still order', async () => {
  dispatch(updateVouchersState({ isDoneFetching: false }));
  // The request for the deals never gets an answer, but the order must still be sent.
  mockLoadPromotions.mockImplementation(() => new Promise(() => {}));
  jest.useFakeTimers();
  const { result } = renderHook(() => usePlaceOrders([orderPayload([cartEntry('soap', 2)], { merchant_id: '1' })]));
  await act(async () => {
    result.current.placeOrders();
    await jest.advanceTimersByTimeAsync(5000);
  });
  jest.useRealTimers();
  expect([mockSend.mock.calls.length, mockToast.mock.calls]).toEqual([1, []]);
});

test('an order waits for its missing supplier, and the owner can try again if the supplier does not load', async () => {
  dispatch(setSelectedMerchantData({ selectedMerchantData: { merchantId: '1' } }));
  const { result } = renderHook(() => useCreateNewOrder({ screenName: 'payment' }));
  mockLoadMerchants.mockImplementation(async () => false);
  // After the owner has pressed the button, the app loses its list of suppliers.
  await act(async () => {
    result.current.handleConfirmPaymentPressed({ total: 200, paymentFee: 0 });
    DataContext.update({ merchants: [] });
  });
  expect(mockNavigate.mock.calls).toEqual([
    ['ConnectionIssueScreen', expect.objectContaining({ reason: texts.SUPPLIER_NOT_LOADED, isNotKnown: false })],
  ]);
  expect(mockSend).not.toHaveBeenCalled();
  mockLoadMerchants.mockImplementation(async () => DataContext.update({ merchants: [supplier] }));
  await act(async () => mockNavigate.mock.calls[0][1].connectionIssuePlaceOrderAgain());
  expect(mockSend).toHaveBeenCalledTimes(1);
});

test.each([
  ['one supplier', () => useCreateNewOrder({ screenName: 'payment' })],
  ['several suppliers', () => usePlaceOrders([])],
])('an order of %s that was refused, and may still have been placed, leads to the reason', (_, useOrder) => {
  renderHook<unknown, unknown>(useOrder);
  const payment = { reference: 'a' };
  mockUseOrder.mock.lastCall?.[0].onNotKnown({ standing: 'notKnown', refusal: {}, text: 'Only 6 left', payment });
  const told = { isNotKnown: true, reason: 'Only 6 left', reference: 'a' };
  expect(mockNavigate.mock.calls).toEqual([['ConnectionIssueScreen', expect.objectContaining(told)]]);
});

test.each([
  ['another sum', { amount: 100, goods: '1 soap 2' }, 0],
  ['other goods of the same sum', { amount: 200, goods: '1 oil 2' }, 0],
  ['this very order', { amount: 200, goods: '1 soap 2' }, 1],
])('a card that was accepted for %s, with a fee that depends on the order', async (_, accepted, sent) => {
  const merchantPaymentProfile = { id: 1, fee: { type: 'percentage', value: 2.5 } };
  const selectedPayment = { id: PAYMENT_OPTIONS.CREDIT_CARD, type: PaymentOptionTypes.CC, merchantPaymentProfile };
  const creditCardInfo = { ...accepted, profileProcessingFee: 2.5 };
  dispatch(setSelectedMerchantData({ selectedMerchantData: { merchantId: '1', selectedPayment, creditCardInfo } }));
  expect(currentOrder()?.purchase.creditCardInfo).toMatchObject({ profileProcessingFee: 5, totalPayment: 205 });
  const { result } = renderHook(() => useCreateNewOrder({ screenName: 'payment' }));
  await act(async () => result.current.handleConfirmPaymentPressed({ total: 200, paymentFee: 5 }));
  expect(mockSend).toHaveBeenCalledTimes(sent);
  expect(mockNavigate.mock.calls).toEqual(sent ? [] : [['CreditCardPayment', { from: 'payment' }]]);
});

test('if the chosen deal has ended, the order gets the next one, like the sum on the page', () => {
  const kind = { promo_type: 'DISCOUNT', rebate_type: 'ABSOLUTE', rule_type: 'total_order_cart' };
  const next = { ...kind, promotion_id: '2', rebate_value: 10, status: 'ACTIVE', is_deleted: '0' } as VoucherRecord;
  dispatch(updateVouchersState({ skuAndTocVouchers: [next] }));
  dispatch(setSelectedMerchantData({ selectedMerchantData: { merchantId: '1', selectedTOCId: '1' } }));
  expect([currentOrder(), currentOrder(['1'])].map((order) => order?.figures.total)).toEqual([190, 190]);
});

test.each([
  ['sum', { total: 160, paymentFee: 0 }],
  ['fee', { total: 200, paymentFee: 5 }],
])('an order is not placed if its %s has changed since the owner saw it', async (_, shown) => {
  dispatch(setSelectedMerchantData({ selectedMerchantData: { merchantId: '1' } }));
  const { result } = renderHook(() => useCreateNewOrder({ screenName: 'payment' }));
  await act(async () => result.current.handleConfirmPaymentPressed(shown));
  expect(mockSend).not.toHaveBeenCalled();
  expect(mockToast.mock.calls).toEqual([[texts.SUM_HAS_CHANGED]]);
});

test.each([
  ['is told that the order was not sent', false, 'ConnectionIssueScreen'],
  ['only sees the login, if the sign-in has ended', true, undefined],
])('an owner whose fees could not be loaded %s', async (_, isExpired, screen) => {
  sessionOperations.setTokenExpired(isExpired);
  const ask = () => Promise.reject(new RequestFailure({}));
  const { result } = renderHook(() => useAskAndPlace({ ask, place: mockSend }));
  await act(async () => result.current.askAndPlace());
  sessionOperations.setTokenExpired(false);
  expect(mockNavigate.mock.calls[0]?.[0]).toBe(screen);
});

test('while the result of an earlier order isn’t known, no order counts as unpaid', async () => {
  keepPayment('order', { reference: 'a', startedAt: Date.now() });
  const ask = () => Promise.reject(new RequestFailure({}));
  const { result } = renderHook(() => useAskAndPlace({ ask, place: mockSend }));
  await act(async () => result.current.askAndPlace());
  forgetPayment('a');
  expect(mockNavigate.mock.calls).toEqual([['ConnectionIssueScreen', expect.objectContaining({ isNotKnown: true })]]);
});
