import { renderHook } from '@testing-library/react-native';
import { cartEntry, orderPayload } from '@/goods/rules/cart/cartSamples';
import { usePayment } from '@/services/payments/usePayment';
import { useCreateOrderMutation } from './useCreateOrderMutation';

jest.mock('@/services/payments/usePayment', () => ({ usePayment: jest.fn(() => ({ pay: jest.fn() })) }));
jest.mock('./orderPayments', () => ({ finishPlacedOrder: jest.fn() }));

test.each([
  ['is the new one', {}, false],
  ['may be an earlier one if the order was sent twice', { isRepeated: true }, true],
])('an order with another price than the requested one %s', (_, sent, isEarlier) => {
  const onPlaced = jest.fn();
  renderHook(() => useCreateOrderMutation({ onPlaced, onNotPlaced: jest.fn(), onNotKnown: jest.fn() }));
  const items = [{ productId: 'soap', quantity: 2, amount: { value: '190.00' } }];
  const details = { payloads: [orderPayload([cartEntry('soap', 2)])], shown: {} };
  jest.mocked(usePayment).mock.lastCall?.[1].onPaid({
    standing: 'paid',
    text: '',
    isEarlier: false,
    payment: { reference: 'a', startedAt: 0, details },
    answer: { response: { id: '1', parcels: [{ parcelId: '1', items }] } },
    ...sent,
  } as never);
  expect(onPlaced).toHaveBeenCalledWith(expect.objectContaining({ isEarlier }));
});
