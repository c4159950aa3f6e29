import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { connectSlots } from '@/core/slots';
import { holdTransaction } from '@/services/payments/heldTransaction';
import { HeldPayment } from './HeldPayment';
import { store } from './store';

connectSlots({
  TransactionVerification: ({ onTransactionAuthorized, onClosed }) => (
    <>
      <Text onPress={onTransactionAuthorized}>prove</Text>
      <Text onPress={onClosed}>close</Text>
    </>
  ),
});

const hold = async () => {
  const payment = {
    endpoint: 'pay',
    riskId: 'risk-1',
    onAuthorized: jest.fn(),
    onRejected: jest.fn(),
    onUnsettled: jest.fn(),
  };
  await act(async () => holdTransaction(payment));
  return payment;
};
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

test('the owner is asked to prove a held payment after a moment, and then the next one, even if the first was closed', async () => {
  jest.useFakeTimers();
  render(
    <Provider store={store}>
      <HeldPayment />
    </Provider>,
  );
  const left = await hold();
  await wait(1400);
  expect(screen.queryByText('close')).toBeNull();
  await wait(200);
  await act(async () => fireEvent.press(screen.getByText('close')));
  expect(left.onRejected).toHaveBeenCalledTimes(1);

  const proved = await hold();
  const next = await hold();
  await wait(1600);
  await act(async () => fireEvent.press(screen.getByText('prove')));
  expect(proved.onAuthorized).toHaveBeenCalledTimes(1);
  await wait(1400);
  expect(screen.queryByText('prove')).toBeNull();
  await wait(200);
  await act(async () => fireEvent.press(screen.getByText('prove')));
  expect([proved.onAuthorized, next.onAuthorized].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});
