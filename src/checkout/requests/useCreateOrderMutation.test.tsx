import { act, renderHook } from '@testing-library/react-native';
import { checkoutSlice } from '@/checkout/state/checkoutSlice';
import { sessionOperations } from '@/core/session';
import { connectSlices } from '@/core/state/connectSlices';
import { cartEntry, orderPayload } from '@/goods/rules/cart/cartSamples';
import { myCartSlice } from '@/goods/state/myCartSlice';
import { typedSum } from '@/services/payments/useTerms';
import { fakeBackEnd, whenNoRequestRuns } from '@/services/requests/fakeBackEnd';
import { useCreateOrderMutation } from './useCreateOrderMutation';

const waiting = { id: 'draft', parcels: [{ id: '1', status: 'PAYMENT_PENDING' }] };

test.each([
  ['was refused is sent again as a new order', { errors: [{ message: 'Sold out' }] }, [], 2],
  ['waits for its bank is sent again as the same order', { data: { response: waiting } }, [waiting], 1],
])('a card order that %s', async (_, body, collection, references) => {
  sessionOperations.signIn('token');
  connectSlices(myCartSlice, checkoutSlice);
  const requests = fakeBackEnd(({ name }) => ({
    body: name === 'orderCreate' ? body : { data: { response: { collection } } },
  }));
  const order = { terms: typedSum, payloads: [orderPayload([cartEntry('soap', 2)])], shown: {}, draftOrderID: 'draft' };
  const callbacks = { onPlaced: jest.fn(), onNotPlaced: jest.fn(), onNotKnown: jest.fn() };
  for (let tries = 0; tries < 2; tries += 1) {
    const { result } = renderHook(() => useCreateOrderMutation(callbacks));
    await act(async () => {
      result.current.createNewOrder(order);
      await whenNoRequestRuns();
    });
  }
  const sent = requests.filter(({ name }) => name === 'orderCreate');
  const used = sent.map(({ body: text }) => JSON.parse(JSON.parse(String(text)).variables.meta).reference);
  expect([used.length, new Set(used).size]).toEqual([2, references]);
});
